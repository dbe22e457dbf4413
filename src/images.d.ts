// A packaged picture is a number on every platform; a remote one is text or a record with `uri`.
declare module '*.png' {
  const picture: number;
  export default picture;
}
declare module '*.gif' {
  const picture: number;
  export default picture;
}

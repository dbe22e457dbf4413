/* Texts by pattern, for other packages. The operations that dates and texts have of their own stay as they are. */

/** Fills a time into a pattern such as "yyyy-MM-dd hh:mm:ss.S". One letter gives the plain number, more give two digits. */
export function format(date: Date, pattern: string): string {
  const year = String(date.getFullYear()).padStart(4, '0');
  const month = date.getMonth() + 1;
  const fields: readonly (readonly [string, number])[] = [
    ['M+', month],
    ['d+', date.getDate()],
    ['h+', date.getHours()],
    ['m+', date.getMinutes()],
    ['s+', date.getSeconds()],
    ['q+', Math.floor((month + 2) / 3)],
    ['S', date.getMilliseconds()],
  ];
  return fields.reduce(
    (text, [field, value]) =>
      text.replace(new RegExp(field), (run) => String(value).padStart(run.length > 1 ? 2 : 1, '0')),
    pattern.replace(/y+/, (run) => year.slice(-run.length)),
  );
}

/** Replaces each match of a regular expression. The replacement may refer to what was found. */
export function replaceAll(text: string, pattern: string, replacement: string): string {
  return text.replace(new RegExp(pattern, 'gm'), replacement);
}

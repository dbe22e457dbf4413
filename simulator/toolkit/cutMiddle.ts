/** A browser shortens a line at its end only. Phones can leave out its middle: so does this, for a line too long. */
export function cutMiddle(line: HTMLElement, text: string) {
  const signs = [...text];
  const fits = (count: number) => {
    const start = signs.slice(0, Math.ceil(count / 2));
    const end = signs.slice(signs.length - Math.floor(count / 2));
    line.textContent = count < signs.length ? [...start, '…', ...end].join('') : text;
    return line.scrollWidth <= line.clientWidth;
  };
  if (fits(signs.length)) return;
  let [least, most] = [0, signs.length - 1];
  while (least < most) {
    const count = Math.ceil((least + most) / 2);
    if (fits(count)) least = count;
    else most = count - 1;
  }
  fits(least);
}

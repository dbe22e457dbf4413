import * as FontSize from '#/skin/FontSize';

const bold = (fontSize: number) => ({ fontSize, fontWeight: 'bold' }) as const;
const normal = (fontSize: number) => ({ fontSize, fontWeight: 'normal' }) as const;

/** The header's text styles; there is no third. */
export const Font = {
  font1: bold(FontSize.CHARACTER1),
  font2: bold(FontSize.CHARACTER2),
  font4: normal(FontSize.CHARACTER4),
  font5: normal(FontSize.CHARACTER5),
  font6: normal(FontSize.CHARACTER6),
  font7: normal(FontSize.CHARACTER7),
  font8: normal(FontSize.CHARACTER8),
  font9: normal(FontSize.CHARACTER9),
  font10: normal(FontSize.CHARACTER10),
  font11: bold(FontSize.CHARACTER11),
  font12: bold(FontSize.CHARACTER12),
  font13: normal(FontSize.CHARACTER13),
  font14: normal(FontSize.CHARACTER14),
};

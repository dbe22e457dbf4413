import { Base64 } from './Base64';

test.each(['', 'a', 'MAC id="1",mac="x+/=%41"', '学习频道 😀'])('%p encodes as its UTF-8 bytes', (text) => {
  expect(Base64.encode(text)).toBe(Buffer.from(text).toString('base64'));
});

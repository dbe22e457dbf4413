import { mask } from './mask';

test.each([
  ['cmp://a/b?app_key=k1&title=x', 'cmp://a/b?app_key=•••&title=x'],
  [
    'cmp://router/x?page=cmp%3A%2F%2Fa%3FsecretKey%3Dk1%26id%3D2',
    'cmp://router/x?page=cmp%3A%2F%2Fa%3FsecretKey%3D•••%26id%3D2',
  ],
  ['{"secret_key":"k1","title":"x"}', '{"secret_key":"•••","title":"x"}'],
  [String.raw`{"a":"{\"auth\":\"k1\"}"}`, String.raw`{"a":"{\"auth\":\"•••\"}"}`],
  ['{"headers":"ORUNA id=\\"k1\\""}', '{"headers":"ORUNA •••}'],
  ['https://rank/x?id=1&__mac=TUFD', 'https://rank/x?id=1&__mac=•••'],
  [
    'https://a/b?token=MAC%20id=%22u%22,nonce=%221%22,mac=%22k/1%22&auth=%7Bauth%7D&x=1',
    'https://a/b?token=MAC •••&auth=•••&x=1',
  ],
  [
    'cmp://a/b?url=https%3A%2F%2Fa%3Ft%3DMAC%2520id%253D%2522k1%26x%3D1',
    'cmp://a/b?url=https%3A%2F%2Fa%3Ft%3DMAC •••%26x%3D1',
  ],
  ['https://a/b?token=TUFDIGlkPSJ1Ii+/a==&x=1', 'https://a/b?token=•••&x=1'],
  ['cmp://a/b?author=li&machine=m1', 'cmp://a/b?author=li&machine=m1'],
])('secrets leave the line, the rest stays: %s', (line, masked) => {
  expect(mask(line)).toBe(masked);
});

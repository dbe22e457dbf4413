import { parseAddress } from './address';

test('a component gets its parameters undecoded, each split at its first "="', () => {
  expect(parseAddress('cmp://com.qz.x/detail?id=7&next=a%3D1=b&flag&q=a?b')).toEqual({
    kind: 'component',
    id: 'com.qz.x',
    request: {
      _jol_page_name: 'detail',
      _jol_page_param: { id: '7', next: 'a%3D1=b', flag: '', q: 'a?b' },
      _jol_component_id: 'com.qz.x',
    },
  });
});

test.each(['javascript:alert(1)', 'JavaScript://%0aalert(1)', 'file:///etc/hosts', 'data:text/html,x', ''])(
  'refuses %s',
  (address) => expect(parseAddress(address)).toEqual({ kind: 'refused' }),
);

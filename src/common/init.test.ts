import { AppRegistry } from 'react-native';
import { init } from './init';

test('a root that starts without a host says what is missing', () => {
  const host = globalThis.qzHost;
  Reflect.deleteProperty(globalThis, 'qzHost');
  init(() => () => null);
  jest.spyOn(console, 'log').mockImplementation();
  const start = () => AppRegistry.runApplication('QzReactProject', { rootTag: 1, initialProps: {} });
  expect(start).toThrow('as qzHost');
  globalThis.qzHost = host;
});

module.exports = {
  presets: ['module:@react-native/babel-preset'],
  overrides: [{ test: /\.script\.ts$/, plugins: ['./tools/pageScript.cjs'] }],
};

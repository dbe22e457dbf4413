const preset = require('@react-native/jest-preset');

module.exports = {
  ...preset,
  roots: ['<rootDir>/src', '<rootDir>/simulator', '<rootDir>/service'],
  moduleNameMapper: { ...preset.moduleNameMapper, '^#/(.*)$': '<rootDir>/src/$1' },
  transform: { '\\.(js|ts|tsx)$': 'babel-jest', '\\.(gif|png)$': '<rootDir>/tools/jest/pictures.cjs' },
  setupFiles: [
    ...preset.setupFiles,
    '<rootDir>/tools/jest/storage.cjs',
    '<rootDir>/tools/jest/modal.cjs',
    '<rootDir>/tools/jest/webView.cjs',
  ],
  setupFilesAfterEnv: ['<rootDir>/src/common/testing/setUp.ts'],
  // The toolkit loads its parts on first use, so the first test of a file also pays for translating them: many
  // seconds on a busy machine that has not done so before.
  testTimeout: 60_000,
  transformIgnorePatterns: [
    'node_modules/(?!(jest-)?@?(react-native|react-redux|redux|idb|character-entities))',
  ],
};

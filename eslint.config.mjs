import importX from 'eslint-plugin-import-x';
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

const SHELL = ['common', 'navigator', 'skin', 'tabview', 'host'];
const FEATURES = [
  'channel',
  'learningcard',
  'tag',
  'showwindow',
  'news',
  'subscription',
  'rank',
  'appmarket',
  'groupstick',
  'socialshop',
];

// Which folders of src a folder may import from, itself aside.
const ARROWS = {
  components: [...FEATURES, ...SHELL],
  // For other packages: no page of ours uses it.
  library: SHELL,
  ...Object.fromEntries(FEATURES.map((folder) => [folder, SHELL])),
  channel: ['learningcard', 'tag', 'showwindow', ...SHELL],
  showwindow: ['learningcard', ...SHELL],
  subscription: ['learningcard', 'showwindow', ...SHELL],
  ...Object.fromEntries(SHELL.map((folder) => [folder, SHELL])),
  host: [],
};

const zones = [
  ...Object.entries(ARROWS).map(([folder, allowed]) => ({
    target: `./src/${folder}`,
    from: './src',
    except: [...new Set([folder, ...allowed])].map((name) => `./${name}`),
    message: `src/${folder} may import from: ${allowed.join(', ') || 'the toolkit only'}.`,
  })),
  { target: './src', from: './simulator', message: 'The simulator stands on src, not the other way round.' },
  { target: './src', from: './service', message: 'Sources know services by their addresses only.' },
];

export default tseslint.config(
  { ignores: ['build', 'node_modules', 'simulator/page/frame.js'] },
  ...tseslint.configs.recommendedTypeChecked,
  {
    files: ['**/*.{ts,tsx}'],
    plugins: { 'import-x': importX, 'react-hooks': reactHooks },
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: import.meta.dirname } },
    settings: { 'import-x/resolver-next': [createTypeScriptImportResolver()] },
    rules: {
      'import-x/no-restricted-paths': ['error', { zones }],
      'import-x/no-cycle': ['error', { ignoreExternal: true }],
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: { attributes: false } }],
      '@typescript-eslint/consistent-type-imports': 'error',
    },
  },
  {
    files: ['**/*.test.{ts,tsx}', 'src/*/testing/**'],
    // What tests look into (elements, mocks) has loose types.
    rules: Object.fromEntries(
      ['argument', 'assignment', 'call', 'member-access', 'return']
        .map((use) => `no-unsafe-${use}`)
        .concat('no-base-to-string', 'unbound-method', 'require-await')
        .map((rule) => [`@typescript-eslint/${rule}`, 'off']),
    ),
  },
  {
    files: ['src/**/*.tsx'],
    ignores: ['src/common/views/widget/ModalWindow.tsx', '**/*.test.tsx'],
    rules: {
      'no-restricted-imports': [
        'error',
        { name: 'react-native', importNames: ['Modal'], message: 'A window is a ModalWindow.' },
      ],
    },
  },
  // The browser tests' `use` is no hook.
  { files: ['e2e/**'], rules: { 'react-hooks/rules-of-hooks': 'off' } },
  {
    files: ['**/*.{js,mjs,cjs}'],
    extends: [tseslint.configs.disableTypeChecked],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
);

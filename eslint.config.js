const { existsSync, readdirSync } = require('node:fs');
const { join } = require('node:path');
const expo = require('eslint-config-expo/flat');

const PHONE_PACKAGES = [
  'expo-*',
  '!expo-image',
  '!expo-linear-gradient',
  '!expo-status-bar',
  '!expo-font',
  '@react-native-firebase/*',
  '@react-native-async-storage/*',
  '@sbaiahmed1/*',
  '@react-native-google-signin/*',
  'react-native-webview',
  'react-native-pdf',
  'react-native-view-shot',
];

const textOnlyFromKit = {
  name: 'react-native',
  importNames: ['Text', 'TextInput'],
  message: 'Use Typography or Inputs of the kit: they keep the type scale.',
};

const backgroundOnlyFromKit = {
  name: 'react-native',
  importNames: ['ImageBackground'],
  message: 'Use the one of the kit: a browser draws this one too large.',
};

const ONE_LANGUAGE = {
  selector: 'MemberExpression[computed=true] > TemplateLiteral.property > Identifier[name="language"]',
  message: 'The record may have its text in the other language only: use textOf or pictureOf.',
};

/** Each floor uses those that stand before it, and none that comes later. Types may be named upwards. */
const FLOORS = [
  ['constants', 'lang', 'utils', 'platform'],
  ['services'],
  ['store'],
  ['hooks'],
  ['components'],
  ['screens'],
  ['app'],
];

const AREAS = readdirSync(join(__dirname, 'src/screens'), { withFileTypes: true })
  .filter((entry) => entry.isDirectory() && entry.name !== 'shared')
  .map(({ name }) => name);

const border = (files, regex, message) => ({
  files,
  ignores: ['**/*.test.*'],
  rules: {
    '@typescript-eslint/no-restricted-imports': ['error', { patterns: [{ regex, message, allowTypeImports: true }] }],
  },
});

const borders = [
  ...FLOORS.slice(0, -1).map((floor, at) =>
    border(
      floor.map((folder) => `src/${folder}/**`),
      `^@/(${FLOORS.slice(at + 1)
        .flat()
        // The kit asks no server by itself.
        .concat(floor.includes('components') ? 'services' : [])
        .join('|')})(/|$)`,
      'A floor knows nothing of those above it: see ARCHITECTURE.md.',
    ),
  ),
  ...[...AREAS, 'shared'].map((area) => {
    const others = AREAS.filter((name) => name !== area && !existsSync(join(__dirname, 'src/screens', area, name)));
    return border(
      [`src/screens/${area}/**`],
      `^(@/app(/|$)|(@/screens|(\\.\\./)+)/?(${others.join('|')})(/|$))`,
      'What several areas use lies in src/screens/shared.',
    );
  }),
];

module.exports = [
  ...expo,
  { ignores: ['dist/', '.cache/', 'android/', 'ios/', 'src/assets/'] },
  // The compiler resolves imports, for each platform.
  { rules: { 'import/no-unresolved': 'off', 'import/no-cycle': 'error', 'react-hooks/exhaustive-deps': 'error' } },
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: __dirname } },
    rules: {
      '@typescript-eslint/no-unused-vars': ['error', { args: 'none', ignoreRestSiblings: true }],
      // A failure that nobody hears is a screen that waits for ever.
      '@typescript-eslint/no-floating-promises': 'error',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: {
      'no-console': ['error', { allow: ['warn', 'error'] }],
      'no-restricted-imports': [
        'error',
        {
          paths: [textOnlyFromKit, backgroundOnlyFromKit],
          patterns: [{ group: PHONE_PACKAGES, message: 'Only src/platform knows the device.' }],
        },
      ],
    },
  },
  {
    files: ['src/platform/**', 'src/components/**'],
    rules: { 'no-restricted-imports': 'off', 'no-restricted-syntax': ['error', ONE_LANGUAGE] },
  },
  {
    files: ['src/screens/**', 'src/services/**', 'src/utils/**', 'src/store/**', 'src/hooks/**'],
    // A sheet's height may differ from phone to phone.
    ignores: ['src/screens/shared/modals/**'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: "MemberExpression[object.name='Platform'][property.name='OS']",
          message: 'Only src/platform and the UI kit tell the platforms apart.',
        },
        {
          selector:
            'CallExpression[callee.name=/^use(Load|PagedList)$/] > ArrowFunctionExpression.arguments:first-child',
          message: 'A request stands outside of the component: what it takes from there goes into its arguments.',
        },
        ONE_LANGUAGE,
      ],
    },
  },
  ...borders,
  {
    files: ['scripts/**', 'sandbox/**', 'journeys/**', '*.js'],
    languageOptions: { globals: { jest: 'readonly', __dirname: 'readonly' } },
  },
];

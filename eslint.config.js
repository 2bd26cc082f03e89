const expo = require('eslint-config-expo/flat');

const rawParts = {
  name: 'react-native',
  importNames: [
    'Button',
    'Image',
    'Pressable',
    'Text',
    'TextInput',
    'TouchableHighlight',
    'TouchableOpacity',
    'TouchableWithoutFeedback',
    'Linking',
  ],
  message: 'Use the pieces of app/ui and app/platform.',
};

const rawOverlays = {
  name: 'react-native',
  importNames: ['ActionSheetIOS', 'Alert', 'Modal'],
  message: 'It would stay above the lock. Use the overlays of app/ui/kit, or app/platform/alert.',
};

const rawLists = {
  name: 'react-native',
  importNames: ['FlatList', 'SectionList', 'VirtualizedList'],
  message: 'In those of app/ui/kit/lists one odd item costs its own row, not the screen.',
};

const wholeLibraries = {
  name: 'date-fns',
  allowTypeImports: true,
  message: "Import each function from its own file ('date-fns/format'): the bundler keeps whole modules.",
};

const deviceSdks = {
  regex:
    '^(expo-(?!image$|linear-gradient$|font$|splash-screen$|status-bar$)|@sentry/|@appmetrica/|@react-native-community/netinfo|react-native-(appsflyer|mmkv|keychain|webview|yamap|compressor)|maplibre-gl|lottie-)',
  message: 'Device services and SDKs are reached through app/platform.',
};

module.exports = [
  { ignores: ['**/*.json', 'dist/', '.cache/', '.expo/', 'node_modules/', 'app/assets/'] },
  ...expo,
  {
    rules: {
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', ['parent', 'sibling', 'index']],
          pathGroups: [{ pattern: '@{,sandbox}/**', group: 'internal' }],
          pathGroupsExcludedImportTypes: [],
          'newlines-between': 'always',
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'no-console': 'error',
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-explicit-any': 'error',
      // The compiler finds real ones; a constant and its type may share a name.
      '@typescript-eslint/no-redeclare': 'off',
      'no-redeclare': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
  {
    files: ['app/**/*.{ts,tsx}'],
    ignores: ['app/ui/**', 'app/platform/**', '**/*.test.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        { paths: [rawParts, rawOverlays, rawLists, wholeLibraries], patterns: [deviceSdks] },
      ],
    },
  },
  {
    // A platform service shows its one face in its index.
    files: ['app/**/*.{ts,tsx}', 'sandbox/**/*.ts', 'e2e/**/*.ts'],
    ignores: ['app/platform/*/index*'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: ':matches(ExportAllDeclaration, ExportNamedDeclaration[source])',
          message: 'Import from the file that defines the thing.',
        },
        {
          selector:
            "CallExpression[callee.property.name='dispatchEvent'] > Literal[value='click'], Property[key.name='force']",
          message: 'Press like a finger (`click`, `tap`), which meets whatever lies on top.',
        },
      ],
    },
  },
  {
    files: ['app/ui/**/*.{ts,tsx}'],
    ignores: ['**/*.test.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        { paths: [rawOverlays, rawLists, wholeLibraries], patterns: [deviceSdks] },
      ],
    },
  },
  {
    files: ['sandbox/**', 'scripts/**', 'e2e/**'],
    rules: { 'no-console': 'off' },
  },
];

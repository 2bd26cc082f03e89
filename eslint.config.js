/**
 * Exports the ESLint flat config, which turns the layers of the app into import rules. Later
 * entries override earlier ones for the files they match, so the Expo preset comes first and the
 * exception for `no-console` last. The constants hold the import limits: feature code gets all
 * five, `app/ui` gets them without the one on raw components, and `app/platform` gets none,
 * because the SDKs are wrapped there. Test files are exempt from these limits as well.
 */
const expo = require('eslint-config-expo/flat');

/**
 * Kept apart from the other two `react-native` lists, so that each has its own message and
 * `app/ui` can leave out this one.
 */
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
  message: 'Use the components of app/ui and the services of app/platform.',
};

const rawOverlays = {
  name: 'react-native',
  importNames: ['ActionSheetIOS', 'Alert', 'Modal'],
  message: 'It would stay above the lock screen. Use the overlays of app/ui/kit, or app/platform/alert.',
};

const rawLists = {
  name: 'react-native',
  importNames: ['FlatList', 'SectionList', 'VirtualizedList'],
  message: 'Use the lists of app/ui/kit/lists: there an item that throws loses its own row, not the screen.',
};

/**
 * Only the exact name 'date-fns' matches, so 'date-fns/format' passes. Type imports are allowed,
 * as they add nothing to the bundle.
 */
const wholeLibraries = {
  name: 'date-fns',
  allowTypeImports: true,
  message:
    "Import each function from its own file ('date-fns/format'): the bundler does not remove unused functions.",
};

const deviceSdks = {
  regex:
    '^(expo-(?!image$|linear-gradient$|font$|splash-screen$|status-bar$)|@sentry/|@appmetrica/|@react-native-community/netinfo|react-native-(appsflyer|mmkv|keychain|webview|yamap|compressor)|maplibre-gl|lottie-)',
  message: 'Use device services and SDKs through app/platform.',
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
      // TypeScript reports real redeclarations. A constant and its type may have the same name.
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
    // Only the index file of a platform service may re-export.
    files: ['app/**/*.{ts,tsx}', 'sandbox/**/*.ts', 'e2e/**/*.ts'],
    ignores: ['app/platform/*/index*'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: ':matches(ExportAllDeclaration, ExportNamedDeclaration[source])',
          message: 'Do not re-export. Import from the file that defines it.',
        },
        {
          selector:
            "CallExpression[callee.property.name='dispatchEvent'] > Literal[value='click'], Property[key.name='force']",
          message: 'Use `click` or `tap`, which fail when something covers the element.',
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

/**
 * Exports the lint rules as a list in which a later entry overrides an earlier one for the files
 * that both match. That's why the exceptions for tests and for lazy loading follow the general
 * rules. The limits on imports between folders are computed from `layers` and `areas`.
 */
const expo = require('eslint-config-expo/flat');

// Imports run one way: each folder uses only those before it in this list.
const layers = ['platform', 'base', 'navigation', 'state', 'links', 'ui', 'blocks', 'features', 'app'];
/**
 * Folders of `src/features`. One that isn't listed here gets no zone of its own, so it could
 * import from the others unnoticed.
 */
const areas = [
  'home',
  'catalogue',
  'signin',
  'checkout',
  'orders',
  'selling',
  'account',
  'support',
  'partner',
];

/**
 * In a zone, files of `target` may not import from `from`, apart from `except`. For "state" the
 * first rule forbids links, ui, blocks, features and app, and its message names platform, base and
 * navigation. "app" is left out because nothing comes after it. The kit needs an extra zone, since
 * state and links stand before ui and would otherwise be allowed.
 */
const zones = [
  ...layers.slice(0, -1).map((layer, i) => ({
    target: `./src/${layer}`,
    from: layers.slice(i + 1).map((later) => `./src/${later}`),
    message: `src/${layer} uses only the folders before it: ${layers.slice(0, i).join(', ') || 'none'}.`,
  })),
  {
    target: './src/ui',
    from: ['./src/state', './src/links'],
    message:
      'The kit knows neither the store nor the links. Components that need them belong into src/blocks.',
  },
  ...areas.map((area) => ({
    target: `./src/features/${area}`,
    from: './src/features',
    except: [`./${area}`],
    message: 'A feature never uses the insides of another.',
  })),
  {
    target: './src/!(testing)/**/!(*.test).@(ts|tsx)',
    from: ['./sandbox', './journeys', './bench', './src/testing'],
    message: 'The app never imports tests, their helpers or the sandbox.',
  },
  {
    target: './sandbox',
    from: './src',
    except: ['./base'],
    message: 'The sandbox uses only src/base of the app.',
  },
];

// Components of React Native that screens take from the kit instead.
const fromTheKit = [
  'Text',
  'TextInput',
  'Button',
  'Switch',
  'Modal',
  'Alert',
  'FlatList',
  'ScrollView',
  'RefreshControl',
];

// `import/no-restricted-paths` is set for everything first and switched off for `src/testing`
// further down, so these two entries can't change places.
module.exports = [
  ...expo,
  { ignores: ['.build', 'dist', 'android', 'ios', '.expo'] },
  {
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      // TypeScript reports the same errors.
      'import/namespace': 'off',
    },
  },
  {
    files: ['src/features/**'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: 'CallExpression[callee.object.name="navigation"][callee.property.name="isFocused"]',
          message: 'Wait for the request with useWhileInView, or ask useStillInView.',
        },
      ],
    },
  },
  // These files use `require` to load code only when it is needed.
  {
    files: ['src/**/{screens,laterScreens}.ts', 'src/app/loadMain.ts'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  // The helpers for tests start a sandbox, so they have to import it.
  { files: ['src/testing/**'], rules: { 'import/no-restricted-paths': 'off' } },
  {
    files: ['src/features/**', 'src/app/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react-native',
              importNames: fromTheKit,
              message: 'Take it from src/ui, or from its twin in src/platform.',
            },
            {
              name: '@react-navigation/native',
              importNames: ['useIsFocused'],
              message: 'Use useInView of src/platform.',
            },
            {
              name: 'react-redux',
              importNames: ['useSelector', 'useDispatch'],
              message: 'Take it from src/state.',
            },
          ],
        },
      ],
    },
  },
];

const expo = require('eslint-config-expo/flat');

// Imports run one way: each folder uses only those before it in this list.
const layers = ['platform', 'base', 'navigation', 'state', 'links', 'ui', 'blocks', 'features', 'app'];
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

const zones = [
  ...layers.slice(0, -1).map((layer, i) => ({
    target: `./src/${layer}`,
    from: layers.slice(i + 1).map((later) => `./src/${later}`),
    message: `src/${layer} uses only the folders before it: ${layers.slice(0, i).join(', ') || 'none'}.`,
  })),
  {
    target: './src/ui',
    from: ['./src/state', './src/links'],
    message: 'The kit only draws. What knows the store lives in src/blocks.',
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
    message: 'The app knows nothing of what tries it.',
  },
  {
    target: './sandbox',
    from: './src',
    except: ['./base'],
    message: 'The sandbox shares only the record types.',
  },
];

// What the kit gives in a form of its own.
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

module.exports = [
  ...expo,
  { ignores: ['.build', 'dist', 'android', 'ios', '.expo'] },
  {
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      // The types tell it, and sooner.
      'import/namespace': 'off',
    },
  },
  // A screen's code runs when it is first opened, that of all pages once the first request is on its way.
  {
    files: ['src/**/screens.ts', 'src/app/start.ts'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  // Tests of the app talk to a sandbox of their own.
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

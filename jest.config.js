const preset = require('jest-expo/jest-preset');

// The users' time zone, so that a day begins at the same moment on every machine.
process.env.TZ = 'America/Argentina/Buenos_Aires';

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,sandbox}/**/*.test.{ts,tsx}'],
  // Some tests tell long stories with a real server, which takes time on a slow machine.
  testTimeout: 120_000,
  resolver: '<rootDir>/jest.resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/jest.setup.js'],
  setupFilesAfterEnv: ['<rootDir>/jest.screens.js'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(.pnpm|', '(.pnpm|uuid|immer|react-redux|@reduxjs|reselect|redux|hono|@hono|'),
  ),
  moduleNameMapper: {
    // jest-expo replaces the network by a stub that never responds. With axios's build for Node.js the tests
    // reach a real sandbox.
    '^axios$': require.resolve('axios/dist/node/axios.cjs'),
  },
};

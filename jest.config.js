const preset = require('jest-expo/jest-preset');

// A day begins when it does for the users, also on a machine whose clock is that of the servers.
process.env.TZ = 'America/Argentina/Buenos_Aires';

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,sandbox}/**/*.test.{ts,tsx}'],
  // Whole stories in front of a server, on a slow machine.
  testTimeout: 120_000,
  resolver: '<rootDir>/jest.resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/jest.setup.js'],
  setupFilesAfterEnv: ['<rootDir>/jest.screens.js'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(.pnpm|', '(.pnpm|uuid|immer|react-redux|@reduxjs|reselect|redux|hono|@hono|'),
  ),
  moduleNameMapper: {
    // jest-expo's stand-in for the network answers nothing: tests talk to a real sandbox over Node's own.
    '^axios$': require.resolve('axios/dist/node/axios.cjs'),
  },
};

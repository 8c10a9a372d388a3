const preset = require('jest-expo/jest-preset');

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,sandbox}/**/*.test.{ts,tsx}'],
  resolver: '<rootDir>/jest.resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/jest.setup.js'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(.pnpm|', '(.pnpm|uuid|immer|react-redux|@reduxjs|reselect|redux|hono|@hono|'),
  ),
  moduleNameMapper: {
    // jest-expo's stand-in for the network answers nothing: tests talk to a real sandbox over Node's own.
    '^axios$': require.resolve('axios/dist/node/axios.cjs'),
  },
};

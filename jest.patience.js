/* global expect */
// Screens wait for the answers of a real server, also on a busy machine. Only a test that fails waits that long.
if (expect.getState().testPath.endsWith('.tsx')) {
  require('@testing-library/react-native').configure({ asyncUtilTimeout: 5000 });
}

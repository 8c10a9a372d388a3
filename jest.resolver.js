const { existsSync } = require('node:fs');
const resolve = require('react-native-worklets/jest/resolver');

/** In tests, each module of src/platform is replaced by its twin for the browser, if it has one. */
module.exports = (request, options) => {
  const found = resolve(request, options);
  if (!/[\\/]src[\\/]platform[\\/][^.]+\.tsx?$/.test(found)) return found;
  const twin = found.replace(/(\.tsx?)$/, '.web$1');
  return existsSync(twin) ? twin : found;
};

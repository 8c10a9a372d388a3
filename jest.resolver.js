const { existsSync } = require('node:fs');
const resolve = require('react-native-worklets/jest/resolver');

/** Tests use the browser's twin of each facility of the phone. */
module.exports = (request, options) => {
  const found = resolve(request, options);
  if (!/[\\/]src[\\/]platform[\\/][^.]+\.tsx?$/.test(found)) return found;
  const twin = found.replace(/(\.tsx?)$/, '.web$1');
  return existsSync(twin) ? twin : found;
};

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// In a release build the settings are part of the compiled code, which Metro caches. So other settings need
// another cache.
if (process.env.NODE_ENV === 'production') {
  const settings = Object.entries(process.env).filter(
    ([name]) => name.startsWith('EXPO_PUBLIC_') && name !== 'EXPO_PUBLIC_PROJECT_ROOT',
  );
  config.cacheVersion = JSON.stringify(settings.sort());
}

module.exports = config;

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A release build has its settings written into the code, and Metro keeps that code: other settings, other code.
if (process.env.NODE_ENV === 'production') {
  const settings = Object.entries(process.env).filter(
    ([name]) => name.startsWith('EXPO_PUBLIC_') && name !== 'EXPO_PUBLIC_PROJECT_ROOT',
  );
  config.cacheVersion = JSON.stringify(settings.sort());
}

module.exports = config;

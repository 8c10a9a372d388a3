const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// In a release build the settings are part of the compiled code, which Metro caches. So other settings need
// another cache.
if (process.env.NODE_ENV === 'production') {
  const settings = Object.entries(process.env).filter(
    ([name]) => name.startsWith('EXPO_PUBLIC_') && name !== 'EXPO_PUBLIC_PROJECT_ROOT',
  );
  config.cacheVersion = JSON.stringify(settings.sort());

  // Xcode and Gradle bundle the app for the stores with this command.
  const isForStore = process.argv.includes('export:embed') && !process.argv.includes('web');
  if (isForStore && (!process.env.EXPO_PUBLIC_API || process.env.EXPO_PUBLIC_SANDBOX))
    throw new Error(
      'A build for the stores needs EXPO_PUBLIC_API, and no EXPO_PUBLIC_SANDBOX: see docs/release.md.',
    );
}

module.exports = config;

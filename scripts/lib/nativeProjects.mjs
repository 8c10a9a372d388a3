/*
 * Checks what Expo's prebuild generates for Android and iOS. Two tables list the wanted settings,
 * each with a file and a pattern that has to match its text. `generateNativeProjects` copies the
 * needed sources into a folder under `.build`, runs prebuild there with fixed settings, and then
 * tests the patterns against the generated files. What doesn't match becomes a line of the output.
 */
import { cpSync, existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expo } from './run.mjs';
import { root } from './setUp.mjs';

const manifest = 'android/app/src/main/AndroidManifest.xml';
const info = 'ios/zof/Info.plist';
const code = 'android/app/src/main/java/ar/zof/app';

/**
 * Each row holds the text for the report, the file within the copy, and the pattern. A pattern
 * that starts with `^(?!` demands that something is absent: it matches only if the text occurs
 * nowhere in the file. These patterns have no `m` flag, so `^` stands just for the start of the
 * file.
 */
const always = [
  [
    'Android opens the pages of the site that the app has',
    manifest,
    /android:pathPattern="\/producto\/id\/\.\*"/,
  ],
  ['Android opens no other pages of the site', manifest, /^(?![^]*android:host="zof\.test"\s*\/>)/],
  ['Android asks for no drawing over other apps', manifest, /SYSTEM_ALERT_WINDOW" tools:node="remove"/],
  ['Android has the number of the build', 'android/app/build.gradle', /versionCode 7\b/],
  ['iOS has the number of the build', info, /CFBundleVersion<\/key>\s*<string>7</],
  ['Android opens duziza links', manifest, /android:scheme="duziza"/],
  ['Android opens zizore links', manifest, /android:scheme="zizore"/],
  ['Android may ask for the photos', manifest, /android\.permission\.READ_MEDIA_IMAGES/],
  [
    'Android accepts access to only some photos',
    manifest,
    /READ_MEDIA_VISUAL_USER_SELECTED" tools:node="remove"/,
  ],
  ['Android has the class that keeps payments from being sent twice', `${code}/SendOnce.java`, /isOneShot/],
  ['Android uses that class', `${code}/MainApplication.kt`, /^ +SendOnce\.install\(\)$/m],
  ['Android has a key for its map', manifest, /com\.google\.android\.geo\.API_KEY/],
  ['iOS opens duziza links', info, /<string>duziza<\/string>/],
  ['iOS opens the app in a scene', info, /<key>UIApplicationSceneManifest<\/key>/],
  [
    'iOS lets each page colour the status bar',
    info,
    /UIViewControllerBasedStatusBarAppearance<\/key>\s*<true\/>/,
  ],
  ['iOS opens zizore links', info, /<string>zizore<\/string>/],
  [
    'iOS says in Spanish why it asks for photos',
    info,
    /NSPhotoLibraryUsageDescription<\/key>\s*<string>Para /,
  ],
  [
    'iOS says in Spanish why it keeps photos',
    info,
    /NSPhotoLibraryAddUsageDescription<\/key>\s*<string>Para /,
  ],
  ['iOS says in Spanish why it asks for the camera', info, /NSCameraUsageDescription<\/key>\s*<string>Para /],
  ['iOS says in Spanish why it asks to track', info, /NSUserTrackingUsageDescription<\/key>\s*<string>Para /],
  ['no reason is left in English', info, /^(?![^]*<string>Allow )/],
];
/**
 * Checked only with Firebase. The icon is read as text like the other files, which is enough to
 * find the letters PNG in its signature.
 */
const firebase = [
  ['Android has the Firebase plugin', 'android/app/build.gradle', /com\.google\.gms\.google-services/],
  [
    'Android knows the icon of push messages',
    manifest,
    /default_notification_icon" android:resource="@drawable\/notif/,
  ],
  [
    'Android has the icon of push messages',
    'android/app/src/main/res/drawable-xxxhdpi/notification_icon.png',
    /PNG/,
  ],
  ['iOS starts Firebase', 'ios/zof/AppDelegate.swift', /FirebaseApp\.configure\(\)/],
  ['iOS takes pushes', info, /remote-notification/],
];

/**
 * The package name is the same as in the folder path `code`.
 */
const googleServices = JSON.stringify({
  project_info: { project_number: '1', project_id: 'test' },
  client: [
    {
      client_info: {
        mobilesdk_app_id: '1:1:android:1',
        android_client_info: { package_name: 'ar.zof.app' },
      },
      api_key: [{ current_key: 'test' }],
    },
  ],
});
const googleServiceInfo = `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0"><dict>
  <key>REVERSED_CLIENT_ID</key><string>com.googleusercontent.apps.1-test</string>
  <key>BUNDLE_ID</key><string>ar.zof.app</string>
</dict></plist>
`;

/**
 * Generates the projects for Android and iOS in a copy of this one, and checks that they have all settings that
 * the app needs.
 */
export async function generateNativeProjects({ withFirebase }) {
  const copy = join(root, '.build', withFirebase ? 'native-firebase' : 'native');
  // Files of an earlier run could otherwise satisfy a pattern although prebuild no longer
  // generates them.
  rmSync(copy, { recursive: true, force: true });
  for (const path of [
    'package.json',
    'app.config.ts',
    'src/assets/app',
    'src/assets/fonts',
    // The table of links, which app.config.ts reads, and the folders from which it imports.
    'src/base',
    'src/links',
    'src/navigation',
    'src/platform',
  ]) {
    // The installed packages aren't copied. The copy lies inside the project, so Node's search
    // through the parent folders can still find them.
    cpSync(join(root, path), join(copy, path), { recursive: true });
  }
  // The patterns in `always` look for these values: the build number 7 in both projects, and the
  // host zof.test in the manifest. Change them together.
  const env = {
    GOOGLE_SERVICES_ANDROID: '',
    GOOGLE_SERVICES_IOS: '',
    EXPO_PUBLIC_BASE_URL: 'https://zof.test/',
    BUILD_NUMBER: '7',
  };
  if (withFirebase) {
    // The paths are relative to the copy. Prebuild runs with the copy as its working folder, so
    // they lead to the files written here.
    env.GOOGLE_SERVICES_ANDROID = './google-services.json';
    env.GOOGLE_SERVICES_IOS = './GoogleService-Info.plist';
    writeFileSync(join(copy, env.GOOGLE_SERVICES_ANDROID), googleServices);
    writeFileSync(join(copy, env.GOOGLE_SERVICES_IOS), googleServiceInfo);
  }
  const result = await expo(['prebuild', '--no-install'], { cwd: copy, env });
  // Without generated projects, every setting would be reported as missing and hide the error of
  // prebuild itself.
  if (!result.ok) return result;

  // A file that wasn't generated counts as empty, so a pattern that looks for text in it reports
  // the setting as missing instead of the read throwing an error.
  const read = (file) => (existsSync(join(copy, file)) ? readFileSync(join(copy, file), 'utf8') : '');
  const missing = [...always, ...(withFirebase ? firebase : [])]
    .filter(([, file, sign]) => !sign.test(read(file)))
    .map(([wanted, file]) => `Missing: ${wanted} (${file})`);
  // Prebuild succeeded, but the result is only ok if no setting is missing. The list replaces
  // prebuild's own output.
  return { ...result, ok: missing.length === 0, output: missing.join('\n') };
}

import 'tsx/cjs';
import { copyFileSync, mkdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { CodeGenerator, withDangerousMod, withMainApplication } from 'expo/config-plugins';
import { sitePaths } from './src/links/sitePaths';
import { version } from './src/platform/version.json';

const GOOGLE_SERVICES_ANDROID = process.env.GOOGLE_SERVICES_ANDROID;
const GOOGLE_SERVICES_IOS = process.env.GOOGLE_SERVICES_IOS;
// After the sign-in, Google opens the app by the client id in reverse: "com.googleusercontent.apps.1-x" for the
// id "1-x.apps.googleusercontent.com".
const GOOGLE_IOS_URL_SCHEME = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID?.split('.').reverse().join('.');
const GOOGLE_MAPS_KEY_ANDROID = process.env.GOOGLE_MAPS_KEY_ANDROID;

// Push messages, analytics and crash reports need the two files of the Firebase project. Without them they do
// nothing.
const firebase = Boolean(GOOGLE_SERVICES_ANDROID && GOOGLE_SERVICES_IOS);

const face = (fontFamily: string, weight: number, file: string, style?: 'italic') => ({
  fontFamily,
  fontDefinitions: [{ path: `@expo-google-fonts/montserrat/${file}.ttf`, weight, style }],
});
const faces = [
  face('Montserrat-Light', 300, '300Light/Montserrat_300Light'),
  face('Montserrat-LightItalic', 300, '300Light_Italic/Montserrat_300Light_Italic', 'italic'),
  face('Montserrat-Regular', 400, '400Regular/Montserrat_400Regular'),
  face('Montserrat-Medium', 500, '500Medium/Montserrat_500Medium'),
  face('Montserrat-Bold', 700, '700Bold/Montserrat_700Bold'),
  face('Montserrat-Black', 900, '900Black/Montserrat_900Black'),
  {
    fontFamily: 'DancingScript-Regular',
    fontDefinitions: [{ path: './src/assets/fonts/DancingScript-Regular.ttf', weight: 400 }],
  },
];

// The host of the web site, whose links open the app if the site allows it (see scripts/siteFiles.mjs).
// In small letters, because Android compares it letter by letter with the host of a link.
const site = /^https:\/\/([^/]+)/.exec(process.env.EXPO_PUBLIC_BASE_URL ?? '')?.[1]?.toLowerCase();

// An app store accepts each number only once, so each build for a store needs a higher one.
const buildNumber = process.env.BUILD_NUMBER || '1';

/**
 * Beside a push message, Android shows only the outline of this picture. The app's own icon would be a grey
 * square.
 */
const notificationIcon = './src/assets/app/notification.png';
const withNotificationIcon = (config: ExpoConfig) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      const folder = join(platformProjectRoot, 'app/src/main/res/drawable-xxxhdpi');
      mkdirSync(folder, { recursive: true });
      copyFileSync(join(projectRoot, notificationIcon), join(folder, 'notification_icon.png'));
      return project;
    },
  ]);

/** Otherwise Android could send a payment twice by itself: see SendOnce.java. */
const withSendOnce = (config: ExpoConfig) =>
  withMainApplication(config, (project) => {
    const { path, contents } = project.modResults;
    const file = 'SendOnce.java';
    copyFileSync(join(project.modRequest.projectRoot, 'src/platform', file), join(dirname(path), file));
    project.modResults.contents = CodeGenerator.mergeContents({
      tag: 'send-once',
      src: contents,
      anchor: /loadReactNative\(this\)/,
      offset: 1,
      newSrc: '    SendOnce.install()',
      comment: '//',
    }).contents;
    return project;
  });

const plugins: ExpoConfig['plugins'] = [
  [
    'expo-build-properties',
    {
      ios: {
        useFrameworks: 'static',
        // From iOS 27 on, an app without scenes stops when it starts.
        enableSceneSupport: true,
        ...(firebase && {
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBMessaging'],
        }),
      },
    },
  ],
  ...(firebase
    ? ([
        ['@react-native-firebase/app', { ios: { disableSPM: true } }],
        ['@react-native-firebase/messaging', { android: { notificationIcon } }],
        '@react-native-firebase/crashlytics',
        '@react-native-firebase/analytics',
      ] as const)
    : []),
  '@config-plugins/react-native-adjust',
  ...(GOOGLE_IOS_URL_SCHEME
    ? ([['@react-native-google-signin/google-signin', { iosUrlScheme: GOOGLE_IOS_URL_SCHEME }]] as const)
    : firebase
      ? ['@react-native-google-signin/google-signin']
      : []),
  'expo-apple-authentication',
  // With a wrong key the map stays empty behind its pins. Without any key the app would crash when it opens a map.
  ['react-native-maps', { androidGoogleMapsApiKey: GOOGLE_MAPS_KEY_ANDROID || 'none' }],
  [
    'expo-image-picker',
    {
      photosPermission: 'Para que elijas las fotos de tus prendas y de tu perfil.',
      cameraPermission: 'Para que saques fotos de tus prendas y de tu perfil.',
      microphonePermission: false,
    },
  ],
  [
    'expo-media-library',
    {
      photosPermission: 'Para que elijas las fotos de tus prendas y de tu perfil.',
      savePhotosPermission: 'Para que las fotos que saques queden también en tu galería.',
      granularPermissions: ['photo'],
    },
  ],
  ['expo-secure-store', { faceIDPermission: false }],
  // iOS reads the name of the font from the file itself.
  [
    'expo-font',
    {
      android: { fonts: faces },
      ios: { fonts: faces.flatMap((each) => each.fontDefinitions.map(({ path }) => path)) },
    },
  ],
  '@react-native-vector-icons/feather',
  [
    'expo-splash-screen',
    { image: './src/assets/app/splash.png', imageWidth: 288, backgroundColor: '#FFFFFF' },
  ],
  'expo-sharing',
  '@react-native-community/datetimepicker',
  'expo-web-browser',
  'expo-document-picker',
  'expo-image',
] as NonNullable<ExpoConfig['plugins']>;

const config: ExpoConfig = {
  name: 'zof',
  slug: 'zof',
  version,
  scheme: ['duziza', 'zizore'],
  orientation: 'portrait',
  icon: './src/assets/app/icon.png',
  platforms: ['android', 'ios', 'web'],
  android: {
    package: 'ar.zof.app',
    versionCode: Number(buildNumber),
    blockedPermissions: [
      // With this permission, a user who allows the app only some of her photos would count as refusing.
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      // Some packages ask for the permission to draw over other apps, which this app never does.
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    adaptiveIcon: {
      foregroundImage: './src/assets/app/adaptive.png',
      monochromeImage: './src/assets/app/adaptive.png',
      backgroundColor: '#FFFFFF',
    },
    ...(site && {
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          data: sitePaths.map((path) => ({
            scheme: 'https',
            host: site,
            pathPattern: path.replace(/\*/g, '.*'),
          })),
          category: ['BROWSABLE', 'DEFAULT'],
        },
      ],
    }),
    ...(firebase && { googleServicesFile: GOOGLE_SERVICES_ANDROID }),
  },
  ios: {
    bundleIdentifier: 'ar.zof.app',
    buildNumber,
    // The app uses no encryption other than HTTPS. Without this line the App Store asks about it at each upload.
    config: { usesNonExemptEncryption: false },
    usesAppleSignIn: true,
    ...(site && { associatedDomains: [`applinks:${site}`] }),
    infoPlist: {
      // Otherwise an app with scenes can't colour the signs of the status bar: they would be black on black.
      UIViewControllerBasedStatusBarAppearance: true,
      NSUserTrackingUsageDescription: 'Para saber qué avisos te trajeron a la app.',
      ...(firebase && { UIBackgroundModes: ['remote-notification'] }),
    },
    ...(firebase && {
      googleServicesFile: GOOGLE_SERVICES_IOS,
      // For the App Store, Xcode changes this to "production". With "production" here, Xcode couldn't sign the
      // app for a developer's phone.
      entitlements: { 'aps-environment': 'development' },
    }),
  },
  web: {
    bundler: 'metro',
    output: 'single',
    lang: 'es-AR',
    themeColor: '#000000',
    favicon: './src/assets/app/favicon.png',
  },
  plugins,
  // Without this line, Expo prints at every build that it uses src/app as the folder of routes.
  extra: { router: { root: 'src/app' } },
};

export default withSendOnce(firebase ? withNotificationIcon(config) : config);

import { spawnSync } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';

const adb = process.env.ANDROID_HOME ? join(process.env.ANDROID_HOME, 'platform-tools/adb') : 'adb';
const java = process.env.JAVA_HOME ? join(process.env.JAVA_HOME, 'bin/java') : 'java';
const works = (command, ...args) => spawnSync(command, args).status === 0;

/** Says which tool this machine lacks to build for the platform. An empty text if it has all. */
export function missingTools(platform) {
  if (platform === 'ios') {
    if (process.platform !== 'darwin') return 'Apps for iOS can only be built on a Mac.';
    return works('xcodebuild', '-version') ? '' : 'Xcode is missing: install it from the App Store.';
  }
  if (!works(adb, 'version')) {
    return 'The Android SDK is missing: install Android Studio and set ANDROID_HOME to the folder of its SDK.';
  }
  return works(java, '-version') ? '' : 'Java is missing: install JDK 17 and set JAVA_HOME to its folder.';
}

/**
 * Makes these ports of this machine available as local ports on all connected Android phones and emulators,
 * also on those that are connected later.
 */
export function forwardPorts(...ports) {
  const known = new Set();
  const look = () => {
    const listed = spawnSync(adb, ['devices'], { encoding: 'utf8' }).stdout ?? '';
    const connected = [...listed.matchAll(/^(\S+)\tdevice$/gm)].map(([, serial]) => serial);
    for (const serial of known) if (!connected.includes(serial)) known.delete(serial);
    for (const serial of connected) {
      const forward = (port) => works(adb, '-s', serial, 'reverse', `tcp:${port}`, `tcp:${port}`);
      if (!known.has(serial) && ports.every(forward)) known.add(serial);
    }
  };
  look();
  setInterval(look, 3000).unref();
}

/** This machine's address in the local network. */
export const networkAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address;

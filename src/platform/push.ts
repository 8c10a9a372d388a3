/*
 * Connects the app to Firebase messaging, which is loaded on demand. Single questions go through
 * `ask`, which answers with a fallback when there is no library, and lasting subscriptions through
 * `listen`, which can be cancelled before loading ends. Permissions take a separate path on
 * Android. Messages that the user opened pass through `addressIn`, whose memory of the last
 * message is shared by `launchedBy` and `onOpened`.
 */
import type { RemoteMessage } from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';
import { devToolClient } from './devTool';
import { firebase } from './firebase';
import type { Push } from './push.types';

type Library = typeof import('@react-native-firebase/messaging');
type Question<Answer> = (library: Library, service: ReturnType<Library['getMessaging']>) => Answer;

const messaging = firebase(() => import('@react-native-firebase/messaging'));

/** Calls the push service. Resolves to `instead` in a build without it. */
async function ask<Answer>(question: Question<Answer | Promise<Answer>>, instead: Answer): Promise<Answer> {
  const library = await messaging();
  return library ? question(library, library.getMessaging()) : instead;
}
/**
 * Returns undefined, so a promise that ends in `catch(failed)` resolves to undefined after an
 * error.
 */
const failed = (error: unknown) => void devToolClient.error('push messages:', error);

/** Subscribes as soon as the library is loaded, unless the caller has unsubscribed by then. */
function listen(start: Question<() => void>): () => void {
  let left = false;
  // Until the library is loaded, stopping only sets the flag. Afterwards `stop` is the library's
  // own function.
  let stop = () => {
    left = true;
  };
  ask<void>((library, service) => {
    if (!left) stop = start(library, service);
  }, undefined).catch(failed);
  // Looks up `stop` at the time of the call. Returning `stop` itself would hand out the early
  // version, which could no longer end a started subscription.
  return () => stop();
}

// On Android the library always says "authorized". Since Android 13 (API level 33) the app has to ask the
// system itself; older versions need no permission.
const onAndroid = Platform.OS === 'android';
/**
 * Version 32 needs no question, version 33 does.
 */
const needsNoPermission = onAndroid && Number(Platform.Version) < 33;
const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS;

/**
 * PROVISIONAL is the state in which iOS delivers messages quietly without having asked the user.
 */
const allows = ({ AuthorizationStatus: { AUTHORIZED, PROVISIONAL } }: Library, status: number) =>
  status === AUTHORIZED || status === PROVISIONAL;

// iOS reports the message that started the app twice.
let lastOpened: string | undefined;
/**
 * Gives the link of a message once: the same ID directly afterwards yields undefined. A message
 * without an ID is never taken for a repetition. The ID is remembered even if the message has no
 * link.
 */
function addressIn(message: RemoteMessage | null): string | undefined {
  if (!message || (message.messageId && message.messageId === lastOpened)) return undefined;
  lastOpened = message.messageId;
  const address = message.data?.click_action;
  return typeof address === 'string' && address ? address : undefined;
}

export const push: Push = {
  permitted: () =>
    ask(async (library, service) => {
      if (onAndroid) return needsNoPermission || PermissionsAndroid.check(POST_NOTIFICATIONS);
      return allows(library, await library.hasPermission(service));
    }, true),
  askPermission: () =>
    ask(async (library, service) => {
      if (onAndroid)
        return needsNoPermission || (await PermissionsAndroid.request(POST_NOTIFICATIONS)) === 'granted';
      return allows(library, await library.requestPermission(service));
    }, true),
  token: () => ask((library, service) => library.getToken(service), ''),
  giveUpToken: () => ask((library, service) => library.deleteToken(service), undefined),
  onToken: (listener) => listen((library, service) => library.onTokenRefresh(service, listener)),
  // The caller gets no promise, so an error has to be caught and logged here.
  subscribe: (topic) =>
    void ask((library, service) => library.subscribeToTopic(service, topic), undefined).catch(failed),
  unsubscribe: (topic) =>
    void ask((library, service) => library.unsubscribeFromTopic(service, topic), undefined).catch(failed),
  launchedBy: () =>
    ask(
      async (library, service) => addressIn(await library.getInitialNotification(service)),
      undefined,
    ).catch(failed),
  onOpened: (listener) =>
    listen((library, service) =>
      library.onNotificationOpenedApp(service, (message) => {
        const address = addressIn(message);
        // Repeated messages and those without a link don't reach the listener.
        if (address) listener(address);
      }),
    ),
};

/*
 * Shows the system's alerts and choice lists on phones. Both are handed to `inTurn` as a function
 * whose promise settles when the dialog is answered. A choice uses the action sheet on iOS and the
 * native dialog module elsewhere.
 */
import { ActionSheetIOS, Alert, Platform, TurboModuleRegistry, type TurboModule } from 'react-native';
import type { SystemDialogs } from './alert.types';
import { inTurn } from './modalTurn';

export const showAlert: SystemDialogs['showAlert'] = (title, message, buttons = [{ text: 'OK' }]) => {
  void inTurn(
    () =>
      new Promise<void>((closed) => {
        const closing = buttons.map(({ onPress, ...button }) => ({
          ...button,
          onPress: () => {
            // Settles the promise first, so an error thrown by the button's own handler can't
            // leave it pending.
            closed();
            onPress?.();
          },
        }));
        Alert.alert(title, message, closing);
      }),
  );
};

/** The native module behind `Alert` on Android. It can also show a list, which `Alert` doesn't offer. */
interface AndroidDialogs extends TurboModule {
  showAlert(
    dialog: { items: string[]; cancelable: boolean },
    onError: (error: string) => void,
    onAction: (action: string, index?: number) => void,
  ): void;
}

const open: SystemDialogs['choose'] = (options) =>
  new Promise((resolve) => {
    if (Platform.OS === 'ios') {
      ActionSheetIOS.showActionSheetWithOptions(
        { options: [...options, 'Cancelar'], cancelButtonIndex: options.length },
        (index) => resolve(options[index]),
      );
    } else {
      TurboModuleRegistry.getEnforcing<AndroidDialogs>('DialogManagerAndroid').showAlert(
        { items: options, cancelable: true },
        () => resolve(undefined),
        (_, index) => resolve(index === undefined ? undefined : options[index]),
      );
    }
  });

export const choose: SystemDialogs['choose'] = (options) => inTurn(() => open(options), true);

import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { onIOS } from '~/platform/device';

/** Fills the rest of a page and ends above the keyboard. For a text field below a list, as in a chat. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView
    // On Android the keyboard shrinks the window, so nothing has to move here.
    behavior={onIOS ? 'padding' : undefined}
    keyboardVerticalOffset={useHeaderHeight()}
    style={{ flex: 1 }}
  >
    {children}
  </KeyboardAvoidingView>
);

import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { onIOS } from '~/platform/device';

/** The rest of a page. Its lower edge rises with the keyboard: for a field that stands there, below a list. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView
    // Android makes the whole window smaller.
    behavior={onIOS ? 'padding' : undefined}
    keyboardVerticalOffset={useHeaderHeight()}
    style={{ flex: 1 }}
  >
    {children}
  </KeyboardAvoidingView>
);

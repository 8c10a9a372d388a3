import { KeyboardAvoidingView, Modal as SystemModal, Platform } from 'react-native';
import type { ModalProps } from './modal.types';

/** A transparent layer over the whole window. Whoever opens it closes it. */
export const Modal = ({ fades = false, avoidsKeyboard = false, children, ...rest }: ModalProps) => (
  <SystemModal
    {...rest}
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    animationType={fades ? 'fade' : 'none'}
  >
    <KeyboardAvoidingView
      behavior="padding"
      enabled={avoidsKeyboard && Platform.OS === 'ios'}
      style={{ flex: 1 }}
    >
      {children}
    </KeyboardAvoidingView>
  </SystemModal>
);

import { KeyboardAvoidingView, Modal as SystemModal, Platform } from 'react-native';
import { KeepLast } from './KeepLast';
import type { ModalProps } from './modal.types';

/** A transparent layer over the whole window, which fades in and out. Whoever opens it closes it. */
export const Modal = ({ avoidsKeyboard, children, ...rest }: ModalProps) => (
  <SystemModal {...rest} transparent statusBarTranslucent navigationBarTranslucent animationType="fade">
    <KeyboardAvoidingView
      behavior="padding"
      enabled={avoidsKeyboard === 'all' || avoidsKeyboard === Platform.OS}
      style={{ flex: 1 }}
    >
      <KeepLast visible={rest.visible}>{children}</KeepLast>
    </KeyboardAvoidingView>
  </SystemModal>
);

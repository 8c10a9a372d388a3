import { KeyboardAvoidingView, Modal as SystemModal, Platform } from 'react-native';
import { KeepLast } from './KeepLast';
import type { ModalProps } from './modal.types';
import { ModalPlace, useModalTurn } from './modalTurn';

/** A transparent layer over the whole window, which fades in and out. Whoever opens it closes it. */
export function Modal({ visible, moving, children, ...rest }: ModalProps) {
  const turn = useModalTurn(visible);
  return (
    <SystemModal
      {...rest}
      visible={Platform.OS === 'ios' ? turn.visible : visible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={moving ? 'none' : 'fade'}
    >
      <ModalPlace value={turn.inner}>
        <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
          <KeepLast visible={visible}>{children}</KeepLast>
        </KeyboardAvoidingView>
      </ModalPlace>
    </SystemModal>
  );
}

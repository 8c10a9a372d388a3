import { KeyboardAvoidingView, Modal as SystemModal, Platform } from 'react-native';
import { useInView } from './inView';
import { KeepLast } from './KeepLast';
import type { ModalProps } from './modal.types';
import { ModalPlace, useModalTurn } from './modalTurn';

/**
 * A transparent layer over the whole window, which fades in and out. Whoever opens it closes it. It goes with its page
 * when that is covered by another one, and comes back with it.
 */
export function Modal({ moving, children, ...rest }: ModalProps) {
  const inView = useInView();
  const visible = rest.visible && inView;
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

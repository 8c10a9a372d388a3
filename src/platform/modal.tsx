import { useEffect, useRef } from 'react';
import { KeyboardAvoidingView, Modal as SystemModal } from 'react-native';
import { firstMoment } from './firstMoment';
import { useInView } from './inView';
import { KeepLast } from './KeepLast';
import { KeyboardRoom } from './keyboardRoom';
import type { ModalProps } from './modal.types';
import { ModalPlace, useModalTurn } from './modalTurn';

/**
 * A transparent layer over the whole window, which fades in and out. Whoever opens it closes it. It goes with its page
 * when that is covered by another one, and comes back with it.
 */
export function Modal({ moving, label, children, ...rest }: ModalProps) {
  const inView = useInView();
  const visible = rest.visible && inView;
  const turn = useModalTurn(visible);
  const wasVisible = useRef(false);
  useEffect(() => {
    if (visible !== wasVisible.current) firstMoment.begin();
    wasVisible.current = visible;
  }, [visible]);
  return (
    <SystemModal
      {...rest}
      visible={turn.visible}
      onShow={() => {
        turn.onShow();
        rest.onShow?.();
      }}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={moving ? 'none' : 'fade'}
    >
      <ModalPlace value={turn.inner}>
        <KeyboardAvoidingView behavior="padding" aria-label={label} style={{ flex: 1 }}>
          <KeyboardRoom value>
            <KeepLast visible={visible}>{children}</KeepLast>
          </KeyboardRoom>
        </KeyboardAvoidingView>
      </ModalPlace>
    </SystemModal>
  );
}

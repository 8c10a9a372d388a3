import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, Modal as SystemModal } from 'react-native';
import { firstMoment } from './firstMoment';
import { useInView } from './inView';
import { KeepLast } from './KeepLast';
import { KeyboardRoom } from './keyboardRoom';
import type { ModalProps } from './modal.types';
import { FADE, inTurns, ModalPlace, useModalTurn } from './modalTurn';

/** Fades in as it is drawn, and out when it is no longer wanted. */
function Fading({ visible, children }: { visible: boolean; children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Not by the system: whatever is drawn anew meanwhile, an open dialog must end up in sight.
    const fade = Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration: FADE,
      useNativeDriver: false,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, visible]);
  return (
    <Animated.View style={{ flex: 1, opacity, pointerEvents: visible ? 'auto' : 'none' }}>
      {children}
    </Animated.View>
  );
}

/**
 * A transparent layer over the whole window, which fades in and out. Whoever opens it closes it. It goes with its page
 * when that is covered by another one, and comes back with it.
 */
export function Modal({ moving, label, children, ...rest }: ModalProps) {
  const inView = useInView();
  const visible = rest.visible && inView;
  const turn = useModalTurn(visible, moving ? 0 : FADE);
  const wasVisible = useRef(false);
  useEffect(() => {
    if (visible !== wasVisible.current) firstMoment.begin();
    wasVisible.current = visible;
  }, [visible]);
  const content = (
    <KeyboardAvoidingView behavior="padding" aria-label={label} style={{ flex: 1 }}>
      <KeyboardRoom value>
        <KeepLast visible={visible}>{children}</KeepLast>
      </KeyboardRoom>
    </KeyboardAvoidingView>
  );
  return (
    <SystemModal
      {...rest}
      visible={turn.visible}
      onShow={() => {
        turn.onShow();
        // It may have waited for its turn.
        firstMoment.begin();
        rest.onShow?.();
      }}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={moving || inTurns ? 'none' : 'fade'}
    >
      <ModalPlace value={turn.inner}>
        {moving || !inTurns ? content : <Fading visible={turn.isWanted}>{content}</Fading>}
      </ModalPlace>
    </SystemModal>
  );
}

import { useEffect, useLayoutEffect, useRef, useState, type ReactNode, type RefObject } from 'react';
import { Animated, KeyboardAvoidingView, Modal as SystemModal } from 'react-native';
import { firstMoment } from './firstMoment';
import { useInView } from './inView';
import { KeepLast } from './KeepLast';
import { KeyboardRoom } from './keyboardRoom';
import type { ModalProps } from './modal.types';
import { Guests, useGuest } from './modalGuests';
import { FADE, inTurns, ModalPlace, useModalTurn, type Dialog } from './modalTurn';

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
export function Modal(props: ModalProps) {
  const visible = useInView() && props.visible;
  const dialogRef = useRef<Dialog>(null);
  return useGuest(visible, dialogRef, <Window {...props} visible={visible} dialogRef={dialogRef} />);
}

function Window({
  moving,
  label,
  visible,
  dialogRef,
  children,
  ...rest
}: ModalProps & { dialogRef: RefObject<Dialog | null> }) {
  const turn = useModalTurn(visible, moving ? 0 : FADE);
  useLayoutEffect(() => {
    dialogRef.current = turn.dialog;
  }, [dialogRef, turn.dialog]);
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
        turn.dialog.shown();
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
        {inTurns && <Guests dialog={turn.dialog} />}
      </ModalPlace>
    </SystemModal>
  );
}

import { useEffect, useLayoutEffect, useRef, useState, type ReactNode, type RefObject } from 'react';
import { Animated, KeyboardAvoidingView, Modal as SystemModal } from 'react-native';
import { firstMoment } from './firstMoment';
import { useInView } from './inView';
import { KeepLast } from './KeepLast';
import { KeyboardRoom } from './keyboardRoom';
import type { ModalProps } from './modal.types';
import { Guests, useGuest } from './modalGuests';
import { DIALOG_FADE, inTurns, ModalPlace, useModalTurn, type Dialog } from './modalTurn';

/** Fades its children in when it mounts, and out when `visible` becomes false. */
function Fading({ visible, children }: { visible: boolean; children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Without the native driver: if something re-renders during the animation, an open dialog could stay invisible.
    const fade = Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration: DIALOG_FADE,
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
 * A transparent layer over the whole window, which fades in and out. It never closes by itself: the caller has to set
 * `visible` to false. While another page covers its own page, the layer is hidden.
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
  const turn = useModalTurn(visible, moving ? 0 : DIALOG_FADE);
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
        // Once more, because the window may have waited for another one to close.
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

import { useRef, type Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';
import { useStillInView } from '~/platform/inView';
import { TouchRoom } from '~/platform/TouchRoom';

interface PressProps extends Omit<TouchableOpacityProps, 'onPress' | 'hitSlop'> {
  onPress?: () => unknown;
  /** How far touches count beyond the edges. */
  hitSlop?: number;
  /** The accessible name, where the text inside doesn't say what a press does. */
  label?: string;
  ref?: Ref<View>;
}

/** The base of everything that can be pressed: tabs, cards, links, rows, buttons. */
export function Press({ label, onPress, hitSlop, children, ...rest }: PressProps) {
  const isStillInView = useStillInView();
  const press = () => {
    // While the next page slides in, this one can still be touched: the second tap of a double tap must do nothing.
    if (isStillInView()) void onPress?.();
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress && press}
      hitSlop={hitSlop}
      {...rest}
    >
      {children}
      {hitSlop !== undefined && <TouchRoom by={hitSlop} />}
    </TouchableOpacity>
  );
}

interface ButtonPressProps extends PressProps {
  /** Presses do nothing. Not done with `disabled`, because a disabled button loses the keyboard's focus. */
  loading?: boolean;
}

/** For buttons that send something: while `loading`, and until the promise of `onPress` settles, presses do nothing. */
export function ButtonPress({ onPress, loading, ...rest }: ButtonPressProps) {
  const sending = useRef(false);
  const press = () => {
    if (sending.current || loading) return;
    const sent = onPress?.();
    sending.current = true;
    void Promise.resolve(sent).finally(() => {
      sending.current = false;
    });
  };
  return <Press aria-busy={loading} activeOpacity={loading ? 1 : undefined} onPress={press} {...rest} />;
}

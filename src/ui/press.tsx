import { NavigationContext } from '@react-navigation/native';
import { use, useRef, type Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';
import { TouchRoom } from '~/platform/TouchRoom';

export interface PressProps extends Omit<TouchableOpacityProps, 'onPress' | 'hitSlop'> {
  onPress?: () => unknown;
  /** Touches so far around it count too. */
  hitSlop?: number;
  /** The spoken name, where the text inside doesn't say it. */
  label?: string;
  ref?: Ref<View>;
}

/** What everything that can be pressed is made of: tabs, cards, links, rows. */
export function Press({ label, onPress, hitSlop, children, ...rest }: PressProps) {
  const page = use(NavigationContext);
  const press = () => {
    // The second half of a double tap: while a page slides in, the one below it can still be touched.
    if (page?.isFocused() !== false) void onPress?.();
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
  /** Turned off for that time it would lose the keyboard's focus. */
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

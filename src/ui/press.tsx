import { useRef, type Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';

export interface PressProps extends Omit<TouchableOpacityProps, 'onPress'> {
  onPress?: () => unknown;
  /** The spoken name, where the text inside doesn't say it. */
  label?: string;
  ref?: Ref<View>;
}

/** What everything that can be pressed is made of: tabs, cards, links, rows. */
export const Press = ({ label, onPress, ...rest }: PressProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress && (() => void onPress())}
    {...rest}
  />
);

/** For buttons that send something: until the promise of `onPress` settles, further presses do nothing. */
export function ButtonPress({ onPress, ...rest }: PressProps) {
  const sending = useRef(false);
  const press = () => {
    if (sending.current) return;
    const sent = onPress?.();
    sending.current = true;
    void Promise.resolve(sent).finally(() => {
      sending.current = false;
    });
  };
  return <Press onPress={press} {...rest} />;
}

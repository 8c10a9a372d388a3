/*
 * Draws an icon and an optional number as one button, the common base of the comment, favourite
 * and share buttons. The accessible label joins both, as in "Preguntas, 3".
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Picture, type PictureProps } from '~/ui/Picture';
import { ButtonPress } from '~/ui/press';
import { ZofText } from '~/ui/text';

interface CountButtonProps {
  label: string;
  icon: PictureProps['name'];
  size?: number;
  /**
   * When left out, no number is drawn or spoken. 0 is a count like the others and is shown.
   */
  count?: number;
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** A small icon below a product, with a count. */
export const CountButton = ({ label, icon, size = 20, count, onPress, style }: CountButtonProps) => (
  <ButtonPress
    label={count === undefined ? label : `${label}, ${count}`}
    onPress={onPress}
    style={[styles.button, style]}
  >
    <Picture name={icon} size={size} />
    {count !== undefined && <ZofText fontSize={13}>{count}</ZofText>}
  </ButtonPress>
);

const styles = StyleSheet.create({
  button: {
    height: 45,
    minWidth: 45,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
});

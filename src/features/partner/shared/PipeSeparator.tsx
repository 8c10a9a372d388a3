import type { StyleProp, TextStyle } from 'react-native';
import { ZofText } from '~/ui/text';

/** The line between two tabs of a panel. */
export const PipeSeparator = ({ styles }: { styles?: StyleProp<TextStyle> }) => (
  <ZofText aria-hidden style={styles}>
    |
  </ZofText>
);

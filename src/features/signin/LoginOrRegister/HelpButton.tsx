/*
 * Draws a white, rounded box with an icon and a single line of text, which calls `onPress` when
 * touched. Because of `flex: 1` the boxes in one row share its width equally, and a box that
 * stands alone fills the row. The caller gives the font size, since longer text has to fit into
 * that one line.
 */
import { StyleSheet } from 'react-native';
import { softShadow } from '~/ui/layout/shadow';
import { Picture, type PictureProps } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface HelpButtonProps {
  icon: PictureProps['name'];
  text: string;
  fontSize: number;
  onPress: () => void;
}

export const HelpButton = ({ icon, text, fontSize, onPress }: HelpButtonProps) => (
  <Press onPress={onPress} style={styles.box}>
    <Picture name={icon} size={20} tint={ThemeColors.darkGrey} />
    <ZofText fontSize={fontSize} numberOfLines={1}>
      {text}
    </ZofText>
  </Press>
);

const styles = StyleSheet.create({
  box: {
    flex: 1,
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    borderRadius: 11,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
});

import { StyleSheet } from 'react-native';
import { ThemeColors } from '~/ui/theme';

/** What the pieces of a closet share, on its card and on its page. */
export const closetCardStyles = StyleSheet.create({
  closetImage: { width: 24, height: 24, alignSelf: 'center' },
  followersCount: { marginRight: '5%', fontSize: 13, color: ThemeColors.darkGrey },
});

const buttons = StyleSheet.create({
  box: {
    flex: 1,
    borderWidth: 1,
    borderColor: ThemeColors.zofRed,
    backgroundColor: ThemeColors.white,
  },
  text: { color: ThemeColors.black },
});
/** The buttons under a closet's header, side by side. */
export const outlined = { buttonStyle: buttons.box, textStyle: buttons.text };

import { StyleSheet } from 'react-native';
import { ThemeColors } from '~/ui/theme';

/** The styles that a closet's card and its page share. */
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
/** The style of the buttons below a closet's header, which are side by side. */
export const outlined = { buttonStyle: buttons.box, textStyle: buttons.text };

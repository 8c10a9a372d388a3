/*
 * Draws an info icon by itself, or a note that begins with one. In the note the icon is positioned
 * absolutely and the text is indented with spaces to clear it, so the icon's size and position,
 * the indent and the font size have to fit each other.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Picture, type PictureProps } from '../Picture';
import { ZofText } from '../text';
import { fitFontSize, ThemeColors } from '../theme';

interface InfoIconProps {
  gray?: boolean;
  style?: PictureProps['style'];
}

export const InfoIcon = ({ gray, style }: InfoIconProps) => (
  <Picture name={gray ? 'info' : 'info_red'} size={20} style={style} />
);

interface InfoNoteProps {
  text: string;
  type?: string;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: PictureProps['style'];
}

/** Leaves space for the icon at the beginning of the first line. */
const indent = ' '.repeat(7);

/**
 * Only the type `'warning'`, which is the default, adds the rounded background. Any other string
 * leaves the note without one, but with the same red icon.
 */
export const InfoNote = ({ text, type = 'warning', textStyle, iconStyle }: InfoNoteProps) => (
  <View style={[styles.note, type === 'warning' && styles.warning]}>
    <Picture name="info_red" size={fitFontSize(18)} style={[styles.icon, iconStyle]} />
    <ZofText style={[styles.text, textStyle]}>{indent + text}</ZofText>
  </View>
);

const styles = StyleSheet.create({
  note: { width: '100%', padding: 10 },
  warning: { borderRadius: 10, backgroundColor: ThemeColors.primaryLightV2 },
  icon: { position: 'absolute', top: 12, left: 10 },
  text: { fontSize: 12.5, lineHeight: 22, color: ThemeColors.black },
});

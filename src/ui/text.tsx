import { StyleSheet, Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { fontFamily } from '../platform/fonts';
import { fitFontSize, ThemeColors } from './theme';

export interface ZofTextProps extends TextProps {
  /** Counts where `style` names no size. */
  fontSize?: number;
}

/** In a list the last size that is not zero wins. */
const sizeIn = (style: StyleProp<TextStyle>): number | undefined =>
  Array.isArray(style)
    ? (style as StyleProp<TextStyle>[]).map(sizeIn).findLast(Boolean)
    : StyleSheet.flatten(style as TextStyle | undefined)?.fontSize;

/** The size of a text: what its style says, else `fontSize`, else the system's own. */
export const textSize = (style: StyleProp<TextStyle>, fontSize?: number): TextStyle | undefined => {
  const size = sizeIn(style) || fontSize;
  return size === undefined ? undefined : { fontSize: fitFontSize(size) };
};

const face = (name: string, extra?: TextStyle) => {
  // In a browser a long word would push what stands beside it off the page.
  const base: TextStyle = {
    minWidth: 0,
    fontFamily: fontFamily(name),
    color: ThemeColors.darkGrey,
    ...extra,
  };
  const Face = ({ style, fontSize, ...rest }: ZofTextProps) => (
    <Text allowFontScaling={false} {...rest} style={[base, style, textSize(style, fontSize)]} />
  );
  Face.displayName = name;
  return Face;
};

// Every text of the app is drawn by one of these.
export const ZofText = face('Montserrat-Regular');
export const ZofMediumText = face('Montserrat-Medium');
export const ZofLightText = face('Montserrat-Light');
export const ZofItalicText = face('Montserrat-LightItalic', { fontWeight: '500' });
export const ZofBlackText = face('Montserrat-Black');
export const ZofBoldText = face('Montserrat-Bold');
/** As if written by hand. */
export const ZofScriptText = face('DancingScript-Regular');

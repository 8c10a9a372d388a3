import { StyleSheet, Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { fontFamily } from '../platform/fonts';
import { fitFontSize, ThemeColors } from './theme';

interface ZofTextProps extends TextProps {
  /** Used if `style` has no font size. */
  fontSize?: number;
}

/** In an array of styles the last size that isn't zero counts. */
const sizeIn = (style: StyleProp<TextStyle>): number | undefined =>
  Array.isArray(style)
    ? (style as StyleProp<TextStyle>[]).map(sizeIn).findLast(Boolean)
    : StyleSheet.flatten(style as TextStyle | undefined)?.fontSize;

/** The size of a text: the one in its style, otherwise `fontSize`, otherwise the system's default. */
export const textSize = (style: StyleProp<TextStyle>, fontSize?: number): TextStyle | undefined => {
  const size = sizeIn(style) || fontSize;
  return size === undefined ? undefined : { fontSize: fitFontSize(size) };
};

const face = (name: string, extra?: TextStyle) => {
  // Without `minWidth: 0` a long word would push the elements beside it off the page in a browser.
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

// Every text of the app uses one of these components.
export const ZofText = face('Montserrat-Regular');
export const ZofMediumText = face('Montserrat-Medium');
export const ZofLightText = face('Montserrat-Light');
export const ZofItalicText = face('Montserrat-LightItalic', { fontWeight: '500' });
export const ZofBlackText = face('Montserrat-Black');
export const ZofBoldText = face('Montserrat-Bold');
/** A font that looks like handwriting. */
export const ZofScriptText = face('DancingScript-Regular');

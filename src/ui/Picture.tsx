import { Image } from 'expo-image';
import { StyleSheet, Text, type ImageStyle, type StyleProp, type TextStyle } from 'react-native';
import { glyphOf, isGlyph, type GlyphName } from './glyphs';
import { pictures, type DrawingName } from './pictures';

export type PictureName = DrawingName | GlyphName;

export interface PictureProps {
  name: PictureName;
  /** Width and height. If they differ, set both in `style` instead. */
  size?: number;
  /** One colour for the whole drawing. */
  tint?: string;
  /** The accessible name. Screen readers skip a picture without one. */
  label?: string;
  /** Fills the whole frame, so that the edges may be cut off, as backgrounds do. */
  cover?: boolean;
  style?: StyleProp<ImageStyle>;
}

export function Picture({ name, ...props }: PictureProps) {
  if (isGlyph(name)) return <Glyph name={name} {...props} />;
  const { size, tint, label, cover, style } = props;
  return (
    <Image
      source={pictures[name]}
      style={[{ width: size, height: size }, style]}
      contentFit={cover ? 'cover' : 'contain'}
      tintColor={tint}
      loading="eager"
      accessible={label !== undefined}
      accessibilityLabel={label ?? ''}
    />
  );
}

function Glyph({ name, size, tint, label, style }: Omit<PictureProps, 'name'> & { name: GlyphName }) {
  const { letter, colour } = glyphOf(name);
  const side = size ?? Number(StyleSheet.flatten(style)?.width ?? 24);
  return (
    <Text
      allowFontScaling={false}
      accessible={label !== undefined}
      aria-hidden={label === undefined}
      accessibilityRole="image"
      accessibilityLabel={label}
      selectable={false}
      style={[
        styles.glyph,
        { width: side, height: side, fontSize: side, lineHeight: side, color: tint ?? colour },
        style as StyleProp<TextStyle>,
      ]}
    >
      {letter}
    </Text>
  );
}

const styles = StyleSheet.create({ glyph: { fontFamily: 'Feather', textAlign: 'center' } });

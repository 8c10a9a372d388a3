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
  /** Its width and its `tintColor` hold over `size` and `tint`. */
  style?: StyleProp<ImageStyle>;
}

export function Picture({ name, ...props }: PictureProps) {
  const own = StyleSheet.flatten(props.style);
  const tint = (own?.tintColor as string | undefined) ?? props.tint;
  if (isGlyph(name)) {
    const size = typeof own?.width === 'number' ? own.width : props.size;
    return <Glyph name={name} {...props} size={size} tint={tint} />;
  }
  const { size, label, cover, style } = props;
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

function Glyph({ name, size = 24, tint, label, style }: Omit<PictureProps, 'name'> & { name: GlyphName }) {
  const { letter, colour } = glyphOf(name);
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
        { width: size, height: size, fontSize: size, lineHeight: size, color: tint ?? colour },
        style as StyleProp<TextStyle>,
      ]}
    >
      {letter}
    </Text>
  );
}

const styles = StyleSheet.create({ glyph: { fontFamily: 'Feather', textAlign: 'center' } });

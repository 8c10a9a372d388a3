import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';
import { pictures, type PictureName } from './pictures';

export interface PictureProps {
  name: PictureName;
  /** Width and height; or give both in `style`. */
  size?: number;
  /** One colour for the whole drawing. */
  tint?: string;
  /** The spoken name. A picture without one is left out of what is read aloud. */
  label?: string;
  /** Fills its frame and lets the edges go, as backgrounds do. */
  cover?: boolean;
  style?: StyleProp<ImageStyle>;
}

export function Picture({ name, size, tint, label, cover, style }: PictureProps) {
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

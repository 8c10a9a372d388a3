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
  style?: StyleProp<ImageStyle>;
}

export function Picture({ name, size, tint, label, style }: PictureProps) {
  return (
    <Image
      source={pictures[name]}
      style={[{ width: size, height: size }, style]}
      contentFit="contain"
      tintColor={tint}
      loading="eager"
      accessible={label !== undefined}
      accessibilityLabel={label ?? ''}
    />
  );
}

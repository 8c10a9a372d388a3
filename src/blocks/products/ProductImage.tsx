import type { ImageProps, ImageStyle } from 'expo-image';
import { StyleSheet, type StyleProp } from 'react-native';
import { pictures } from '~/ui/pictures';
import { RemotePicture } from '~/ui/RemotePicture';
import { ThemeColors } from '~/ui/theme';

type Passed = 'contentFit' | 'placeholder' | 'placeholderContentFit' | 'transition' | 'onLoad' | 'onError';

interface ProductImageProps extends Pick<ImageProps, Passed> {
  source?: string | null;
  style?: StyleProp<ImageStyle>;
  /** The accessible name, where no text beside the photo says what it shows. */
  label?: string;
}

/** A photo of a product. It may stay in the device's cache, because the photo at an address never changes. */
export const ProductImage = ({ source, style, label, ...rest }: ProductImageProps) => (
  <RemotePicture
    source={source || pictures.placeholder}
    recyclingKey={source}
    {...rest}
    accessible={label !== undefined}
    accessibilityLabel={label ?? ''}
    style={[styles.photo, style]}
  />
);

const styles = StyleSheet.create({
  photo: { width: '100%', height: 180, backgroundColor: ThemeColors.backgroundGrey },
});

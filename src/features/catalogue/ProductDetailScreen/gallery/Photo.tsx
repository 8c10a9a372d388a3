import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Loader } from '~/ui/layout/Loader';
import { ProductImage } from '~/blocks/products/ProductImage';
import { ThemeColors } from '~/ui/theme';

interface PhotoProps {
  source?: string;
  /** Called when the photo is loaded, or when loading it has failed. */
  onReady?: () => void;
}

/** The height of the space above the photos in the viewer. */
export const TOP = 50;
/** The ratio of width to height until the photo is loaded. Most photos are upright. */
const USUAL = 4 / 5;

/**
 * A photo as large as the window allows. The view has the same ratio as the photo and no margin, because an enlarged
 * photo can be moved as far as the edges of this view.
 */
export function Photo({ source, onReady }: PhotoProps) {
  const window = useWindowDimensions();
  const [ratio, setRatio] = useState<number>();
  const width = Math.min(window.width, (ratio ?? USUAL) * (window.height - TOP));
  const ready = (size?: { width: number; height: number }) => {
    setRatio(size?.width && size.height ? size.width / size.height : USUAL);
    onReady?.();
  };
  return (
    <View style={{ width, height: width / (ratio ?? USUAL) }}>
      {/* Behind the photo, so that a photo from the cache covers the spinner at once. */}
      {!ratio && (
        <View style={StyleSheet.absoluteFill}>
          <Loader color={ThemeColors.white} />
        </View>
      )}
      <ProductImage
        source={source}
        contentFit="contain"
        style={styles.photo}
        onLoad={(loaded) => ready(loaded.source)}
        onError={() => ready()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { width: '100%', height: '100%', backgroundColor: 'transparent' },
});

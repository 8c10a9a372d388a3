import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Loader } from '~/ui/layout/Loader';
import { ProductImage } from '~/blocks/products/ProductImage';
import { ThemeColors } from '~/ui/theme';

interface PhotoProps {
  source?: string;
  /** It is drawn, or will never be. */
  onReady?: () => void;
}

/** What the viewer keeps free above its photos. */
export const TOP = 50;
/** Most photos are taken upright. */
const USUAL = 4 / 5;

/** As large as the window allows, without a margin: an enlarged photo can be moved as far as its edges. */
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
      {/* Behind the photo: one that is at hand covers it at once. */}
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

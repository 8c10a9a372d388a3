import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { SellPhoto } from '~/state/sell/photo';
import { ThemeColors, windowSize } from '~/ui/theme';

const GAP = 8;
const width = Math.min(windowSize.windowWidth - 40, 400);
const large = { width: width * 0.75, height: (width * 0.75 * 5) / 4 };
/** The height of a small photo if three are beside the large one, and its width if five are below it. */
const beside = (large.height - 2 * GAP) / 3;
const below = (width - 4 * GAP) / 5;

/** Shows up to three photos beside the main one. More than three are in a row below it. */
export function ReviewPhotos({ photos }: { photos: SellPhoto[] }) {
  const isRow = photos.length >= 5;
  const height = isRow ? (below * 5) / 4 : beside;
  const small = { height, width: (height * 4) / 5 };
  return (
    <View style={[styles.photos, !isRow && styles.columns]}>
      {photos.slice(0, 1).map((photo) => (
        <Photo key={photo.original} photo={photo} size={large} name="Foto principal" />
      ))}
      <View style={[styles.others, isRow && styles.columns]}>
        {photos.slice(1).map((photo, i) => (
          <Photo key={photo.original} photo={photo} size={small} name={`Foto ${i + 2}`} />
        ))}
      </View>
    </View>
  );
}

interface PhotoProps {
  photo: SellPhoto;
  size: { width: number; height: number };
  name: string;
}
const Photo = ({ photo, size, name }: PhotoProps) => (
  <Image source={photo.edited || photo.original} accessibilityLabel={name} style={[styles.photo, size]} />
);

const styles = StyleSheet.create({
  photos: { alignItems: 'center', justifyContent: 'center', gap: GAP },
  columns: { flexDirection: 'row' },
  others: { gap: GAP },
  photo: { borderRadius: 4, backgroundColor: ThemeColors.mediumGray },
});

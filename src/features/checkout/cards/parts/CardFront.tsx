/*
 * Draws the front of a card in one of two sizes. It only lays out the texts that it gets: hiding
 * digits and replacing missing values is up to the caller, as `PayingCard` does.
 */
import { StyleSheet, View } from 'react-native';
import { softShadow } from '~/ui/layout/shadow';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofMediumText, ZofText } from '~/ui/text';
import { CardFaceGradient } from './CardFaceGradient';

interface CardFrontProps {
  /** The brand's picture. */
  thumbnail?: string;
  /** Digits, and dots for those that are missing or hidden. */
  number: string;
  name: string;
  exp: string;
  /** A smaller one, over a list. */
  small?: boolean;
}

/**
 * Groups from the left, so 15 characters become 4, 4, 4 and 3. `match` gives null for an empty
 * string, hence the empty array.
 */
const inGroups = (number: string) => (number.match(/.{1,4}/g) ?? []).join(' ');

export function CardFront({ thumbnail, number, name, exp, small = false }: CardFrontProps) {
  const letters = small ? 8 : 13;
  // Without a picture, a plain box of the same size keeps the brand's place, so the number and the
  // name don't move.
  return (
    <CardFaceGradient style={[styles.card, small ? styles.small : styles.large]}>
      {thumbnail ? (
        <RemotePicture
          source={thumbnail}
          contentFit="contain"
          style={small ? styles.smallBrand : styles.brand}
        />
      ) : (
        <View style={[small ? styles.smallBrand : styles.brand, styles.noBrand]} />
      )}
      <ZofMediumText numberOfLines={1} adjustsFontSizeToFit fontSize={small ? 11 : 19} style={styles.number}>
        {inGroups(number)}
      </ZofMediumText>
      <View style={styles.line}>
        <ZofText numberOfLines={1} fontSize={letters} style={styles.name}>
          {name}
        </ZofText>
        <ZofText fontSize={letters}>{exp}</ZofText>
      </View>
    </CardFaceGradient>
  );
}

/**
 * Both sizes are fixed, so long texts have to give way: the number shrinks to one line, and
 * `flexShrink` lets a long name be cut before the expiry date loses its room.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 15, justifyContent: 'space-between', boxShadow: softShadow },
  large: { width: 300, height: 175, padding: 20 },
  small: { width: 183, height: 107, padding: 12 },
  brand: { width: 50, height: 32 },
  smallBrand: { width: 30, height: 20 },
  noBrand: { borderRadius: 6, backgroundColor: 'rgb(222,214,208)' },
  number: { fontVariant: ['tabular-nums'] },
  line: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 12 },
  name: { flexShrink: 1 },
});

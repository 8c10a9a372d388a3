import { StyleSheet, View } from 'react-native';
import { softShadow } from '~/ui/layout/shadow';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofBlackText, ZofMediumText, ZofText } from '~/ui/text';
import { CardFaceGradient } from './CardFaceGradient';

interface CardFrontProps {
  /** The address of the brand's logo. */
  thumbnail?: string;
  /** Digits, and dots for those that are missing or hidden. */
  number: string;
  name: string;
  exp: string;
  /** Whether the card is smaller, because there is a list below it. */
  small?: boolean;
}

/**
 * Splits a number into digits and dots, as "4500 12" and "•• •••• ••••". Dots are narrower than digits, so they
 * are rendered with more space between them.
 */
const runsOf = (number: string) => (number.match(/.{1,4}/g) ?? []).join(' ').split(/(•[• ]*)/);

export function CardFront({ thumbnail, number, name, exp, small = false }: CardFrontProps) {
  const digits = small ? 12 : 20;
  const letters = small ? 9 : 13;
  const brand = small ? styles.smallBrand : styles.brand;
  return (
    <CardFaceGradient style={[styles.card, small ? styles.small : styles.large]}>
      {thumbnail ? (
        <RemotePicture source={thumbnail} contentFit="contain" contentPosition="left" style={brand} />
      ) : (
        <View style={[brand, styles.noBrand]} />
      )}
      <ZofMediumText numberOfLines={1} fontSize={digits} style={styles.number}>
        {runsOf(number).map((run, i) =>
          run.startsWith('•') ? (
            <ZofBlackText key={i} fontSize={digits} style={{ letterSpacing: 0.24 * digits }}>
              {run}
            </ZofBlackText>
          ) : (
            run
          ),
        )}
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

/*
 * Draws a pair of cards, each made from a single wish word that supplies both its visible words
 * and its label, and leads to a guide through `navigate`.
 */
import { StyleSheet, View } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { Picture, type PictureName } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface WishProps {
  wish: string;
  picture: PictureName;
  onPress: () => void;
}

/**
 * For the wish "comprar" the card shows "QUIERO" with "COMPRAR" on the line below, while its label
 * stays "Quiero comprar", on one line and without the capitals.
 */
const Wish = ({ wish, picture, onPress }: WishProps) => (
  <Press label={`Quiero ${wish}`} onPress={onPress} style={styles.card}>
    <ZofMediumText fontSize={19} style={styles.words}>
      {`QUIERO\n${wish.toUpperCase()}`}
    </ZofMediumText>
    <Picture name={picture} style={styles.picture} />
  </Press>
);

/** Two cards, which open the guide for buyers and the one for sellers. */
export const GuideChooser = () => (
  <View style={styles.cards}>
    <Wish wish="comprar" picture="compradora/Compradora1" onPress={() => navigate('HowToBuy')} />
    <Wish wish="vender" picture="vendedora/Vendedora1" onPress={() => navigate('HowToSell')} />
  </View>
);

/**
 * `overflow: 'hidden'` cuts the picture, which is as high as the card, to the rounded corners.
 */
const styles = StyleSheet.create({
  cards: { rowGap: 16 },
  card: {
    height: 150,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: ThemeColors.backgroundGrey,
  },
  words: { flex: 1, textAlign: 'center', lineHeight: 26 },
  picture: { width: 160, height: '100%' },
});

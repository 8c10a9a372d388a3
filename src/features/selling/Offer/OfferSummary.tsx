/*
 * Lays out one offer on a product: the buyer and the amount at the top, the product with its
 * current price below, and then either the possible answers or the answer already given. The
 * offer's status decides between those last two. Nothing here sends a request or keeps state; a
 * press goes up through `onAnswer`, and the page opens a dialog for it.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import type { OfferRecord, ProductRecord } from '~/base/records/product';
import { counted } from '~/base/texts';
import { ProductImage } from '~/blocks/products/ProductImage';
import { TimeToAnswer } from '~/blocks/TimeToAnswer';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { UserPhoto } from '~/ui/UserPhoto';
import type { OfferAnswer } from './AnswerDialog';

interface OfferSummaryProps {
  product: ProductRecord;
  /**
   * Passed beside the product, although the page takes it from `product.offers`, because that list
   * can be empty. The page renders this component only when there is an offer.
   */
  offer: OfferRecord;
  /**
   * Reports which answer she picked, not that she has confirmed it. The request goes out after the
   * dialog's confirmation.
   */
  onAnswer: (answer: OfferAnswer) => void;
}

/**
 * The order here is the order of the buttons from left to right. `as const` keeps the literal
 * types, so `answer` fits `OfferAnswer` instead of widening to string.
 */
const answers = [
  { answer: 'reject', text: 'Rechazar', icon: 'x-circle' },
  { answer: 'counter', text: 'Contraofertar', icon: 'repeat' },
  { answer: 'accept', text: 'Aceptar', icon: 'check-circle' },
] as const;

/**
 * Only STATUS_PENDING gives buttons. Any other status is worded as a counteroffer if
 * `value_counter` is set and as an acceptance if not, so a rejected or lapsed offer must not get
 * here; the page empties the offers when its lookup finds one neither pending nor live. The
 * favourites row is a single accessible element, so a screen reader hears the counted text rather
 * than a bare number.
 */
export const OfferSummary = ({ product, offer, onAnswer }: OfferSummaryProps) => (
  <ScrollArea contentContainerStyle={styles.page}>
    <View style={styles.header}>
      <UserPhoto small media={offer.user.media} size={69} />
      <View style={styles.texts}>
        <ZofMediumText fontSize={18}>{`${offer.user.username} te hizo una oferta`}</ZofMediumText>
        <ZofBoldText fontSize={24}>{`$${formatCurrency(offer.value)}`}</ZofBoldText>
      </View>
    </View>
    <View style={styles.product}>
      <ProductImage source={product.main_image?.product_small} contentFit="contain" style={styles.photo} />
      <View style={styles.texts}>
        <ZofText fontSize={18}>{product.title}</ZofText>
        <ZofText fontSize={15}>{`Talle ${product.size.name}`}</ZofText>
        <View
          accessible
          accessibilityLabel={counted(product.count_favourite, 'favorito')}
          style={styles.favourites}
        >
          <Picture name="favourite-dark" size={16} />
          <ZofText fontSize={15}>{product.count_favourite}</ZofText>
        </View>
        <View>
          <ZofBoldText fontSize={15}>Precio Actual:</ZofBoldText>
          <ZofBoldText fontSize={15}>{`$${formatCurrency(product.final_price)}`}</ZofBoldText>
        </View>
      </View>
    </View>
    {offer.status === 'STATUS_PENDING' ? (
      <Answers offer={offer} onAnswer={onAnswer} />
    ) : (
      <Answered offer={offer} />
    )}
  </ScrollArea>
);

/**
 * The remaining time is reckoned from `date_edited`, the date of the last change to the offer.
 * Each button passes its own key from `answers`, so a new answer needs an entry there and a
 * matching request in the page.
 */
const Answers = ({ offer, onAnswer }: Pick<OfferSummaryProps, 'offer' | 'onAnswer'>) => (
  <>
    <ZofText fontSize={19} style={styles.time}>
      <TimeToAnswer since={offer.date_edited} kind="live" />
      {'\npara responder!'}
    </ZofText>
    <View style={styles.answers}>
      {answers.map(({ answer, text, icon }) => (
        <Press key={answer} onPress={() => onAnswer(answer)} style={styles.answer}>
          <Picture name={icon} size={34} />
          <ZofText fontSize={15}>{text}</ZofText>
        </Press>
      ))}
    </View>
  </>
);

/** What the seller has answered. */
const Answered = ({
  offer: { value, value_counter: counter, date_edited },
}: Pick<OfferSummaryProps, 'offer'>) => (
  <ZofText fontSize={19} style={styles.time}>
    {counter ? `Contraofertaste $${formatCurrency(counter)}.` : `Aceptaste $${formatCurrency(value)}.`}
    {'\n'}
    <TimeToAnswer since={date_edited} kind="offer_accepted" />
  </ZofText>
);

/**
 * `flex: 1` on `texts` gives the text the width left beside the photo, so that long titles wrap
 * instead of pushing it out. On `answer` it gives the three buttons equal widths.
 */
const styles = StyleSheet.create({
  page: { rowGap: 30, paddingBottom: 30 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    padding: 20,
    backgroundColor: ThemeColors.cream,
  },
  texts: { flex: 1, rowGap: 6 },
  product: { flexDirection: 'row', alignItems: 'center', columnGap: 20, paddingHorizontal: 20 },
  photo: { width: 121, height: 154, borderRadius: 6 },
  favourites: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  time: { textAlign: 'center', color: ThemeColors.zofRed },
  answers: { flexDirection: 'row', paddingHorizontal: 10 },
  answer: { flex: 1, minHeight: 80, alignItems: 'center', justifyContent: 'center', rowGap: 10 },
});

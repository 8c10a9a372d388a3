/*
 * Draws the yellow box that announces a closet's promotion, with its label, its end and a note on
 * how it is applied. The words in brackets in the date format are printed as they are, so an end
 * on 5 March at 9:30 reads "hasta el 05/03 a las 9:30".
 */
import { StyleSheet, View } from 'react-native';
import { getOffsetDate } from '~/base/dates';
import { labelOf } from '~/base/labels/labelOf';
import { promoTypeLabels } from '~/base/labels/promotions';
import type { PromotionRecord } from '~/base/records/promotion';
import { PromotionInfo } from '~/blocks/products/PromotionInfo';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** The discount that a closet offers, and until when. */
export function ClosetPromotionBanner({ promotion: { type, date_end } }: { promotion: PromotionRecord }) {
  // The label decides whether there is a banner at all: a type without one draws nothing, rather
  // than a box that says just "en mi vestidor".
  const label = labelOf(promoTypeLabels, type);
  if (!label) return null;
  return (
    <View style={styles.box}>
      <ZofText fontSize={16} style={styles.text}>
        <ZofBoldText fontSize={16} style={styles.text}>
          {label}
        </ZofBoldText>{' '}
        en mi vestidor
      </ZofText>
      <ZofText fontSize={13} style={styles.text}>
        {getOffsetDate(date_end)?.format('[hasta el] DD/MM [a las] H:mm')}
      </ZofText>
      <PromotionInfo
        message="Esta promoción se aplica automáticamente al momento de realizar la compra."
        style={styles.info}
      />
    </View>
  );
}

/**
 * The info icon is positioned absolutely, so it takes no height and the two lines of text stay
 * centred.
 */
const styles = StyleSheet.create({
  box: {
    marginHorizontal: 16,
    marginBottom: 16,
    paddingVertical: 10,
    // Leaves room for the info icon in the corner.
    paddingHorizontal: 45,
    borderRadius: 12,
    alignItems: 'center',
    backgroundColor: ThemeColors.yellow,
  },
  text: { textAlign: 'center', color: ThemeColors.zofRed },
  info: { position: 'absolute', right: 0, bottom: 0 },
});

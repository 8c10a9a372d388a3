/*
 * Draws a coloured strip with a short text, either for a promotion or for a free message. With a
 * `promotion`, its name and end fill the two bold parts, and `message` and `boldText` are ignored.
 */
import { StyleSheet, View } from 'react-native';
import { formatDayAndTime } from '~/base/dates';
import { promotionTranslate } from '~/base/labels/promotions';
import type { PromotionRecord } from '~/base/records/promotion';
import { Picture } from '~/ui/Picture';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface CartPromotionBannerProps {
  /** The closet's promotion, which is shown with its end. */
  promotion?: PromotionRecord;
  /** Shown if there is no `promotion`. */
  message?: string;
  /**
   * Follows `message` directly, so a space between them has to be part of one of the two texts.
   */
  boldText?: string;
  icon?: boolean;
  /** Whether the banner is yellow. Otherwise it is grey. */
  yellow?: boolean;
}

export function CartPromotionBanner({ promotion, yellow = true, ...rest }: CartPromotionBannerProps) {
  const { message, boldText, icon = true } = rest;
  // Without a promotion this has to be empty, or “válido hasta el” would appear between `message`
  // and `boldText`.
  const end = formatDayAndTime(promotion?.date_end);
  const colour = { color: yellow ? ThemeColors.zofRed : ThemeColors.black };
  return (
    <View style={[styles.box, !yellow && styles.grey]}>
      {icon && <Picture name="zap" size={16} tint={ThemeColors.white} />}
      <ZofText fontSize={12} style={[styles.text, colour]}>
        <ZofBoldText style={colour}>{promotion ? promotionTranslate(promotion) : message}</ZofBoldText>
        {end && ' válido hasta el '}
        <ZofBoldText style={colour}>{promotion ? end : boldText}</ZofBoldText>
      </ZofText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: ThemeColors.yellow,
  },
  grey: { backgroundColor: ThemeColors.mediumGray },
  text: { flexShrink: 1, textAlign: 'center' },
});

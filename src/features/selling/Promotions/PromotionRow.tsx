/*
 * Draws one kind of promotion with its switch, its explanation and, if it is the one the seller
 * has, its dates. The row decides nothing itself: a press on the switch goes to `onChange`, and
 * the parent sends back `promotion` and `tempState`, from which the row's state follows.
 */
import { StyleSheet, View } from 'react-native';
import { formatFullDatetime } from '~/base/dates';
import type { PromotionOffer } from '~/base/labels/promotions';
import type { PromotionRecord } from '~/base/records/promotion';
import { Switch } from '~/ui/buttons/Switch';
import { ZofBoldText, ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface PromotionRowProps {
  item: PromotionOffer;
  /** The seller's current promotion. It may start later. */
  promotion: PromotionRecord | null;
  /** The new state of the switch while the change isn't confirmed yet, otherwise null. */
  tempState: boolean | null;
  /**
   * Undefined counts as false, so the switch is disabled until the seller is known to have
   * shipping options.
   */
  hasShippingOptions?: boolean;
  resellerDisabled: boolean;
  /**
   * Receives the state she asked for. The switch shows it only once the parent passes it back as
   * `tempState` or as a new promotion.
   */
  onChange: (item: PromotionOffer, on: boolean) => void;
}

export function PromotionRow({ item, promotion, tempState, resellerDisabled, ...props }: PromotionRowProps) {
  // False for each row when there is no promotion, because undefined equals no key.
  const isHers = promotion?.type === item.key;
  // While she has a promotion, the texts of the other rows get a second colour. Their switches
  // look different too but can still be pressed, so the parent has to refuse a second promotion.
  const color = isHers || !promotion ? ThemeColors.darkGrey : ThemeColors.fontColorGray;
  // The switch uses `??` and not `||`, because false is a real wish: for a promotion being
  // switched off, `tempState` is false while `isHers` is still true, and the switch must show off.
  return (
    <View style={[styles.row, resellerDisabled && styles.disabled]}>
      <View style={styles.line}>
        <ZofText fontSize={4} aria-hidden>
          ⬤
        </ZofText>
        <ZofBoldText fontSize={20} style={[styles.title, { color }]}>
          {item.title}
        </ZofBoldText>
        <Switch
          label={item.title}
          value={tempState ?? isHers}
          offColor={promotion ? 'rgb(190,190,190)' : undefined}
          disabled={!props.hasShippingOptions || resellerDisabled}
          onChange={(on) => props.onChange(item, on)}
        />
      </View>
      {resellerDisabled ? (
        <ZofMediumText fontSize={15} style={{ color }}>
          Promo no disponible para ZAR EDU
        </ZofMediumText>
      ) : (
        <ZofLightText fontSize={15} style={{ color }}>
          {isHers ? item.activeText : item.subTitle}
        </ZofLightText>
      )}
      {isHers && <PromotionDates startDate={promotion.date_start} endDate={promotion.date_end} />}
    </View>
  );
}

/**
 * The keys of the object serve as labels, and their order puts the start before the end. A date
 * without a formatted text gets no line.
 */
const PromotionDates = ({ startDate, endDate }: { startDate: string; endDate: string }) => {
  const dates = {
    'Fecha de inicio': formatFullDatetime(startDate),
    'Fecha de fin': formatFullDatetime(endDate),
  };
  return Object.entries(dates).map(
    ([name, date]) =>
      date && (
        <ZofText key={name} fontSize={16} style={styles.date}>
          {`${name}: ${date}`}
        </ZofText>
      ),
  );
};

/**
 * `flex: 1` on the title pushes the switch to the right edge, whatever the length of the title.
 */
const styles = StyleSheet.create({
  row: { rowGap: 4, paddingVertical: 14, paddingHorizontal: 35 },
  disabled: { backgroundColor: '#DEDEDE' },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  title: { flex: 1 },
  date: { color: ThemeColors.zofRed },
});

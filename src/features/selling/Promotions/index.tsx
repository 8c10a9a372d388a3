/*
 * Lists the promotions that a seller can run and shows which one she has. The stats in the store
 * are the source for the banner and the rows; each visit loads them again, and
 * `usePromotionSwitch` gets the same reload for use after a change. A press goes from the row to
 * that hook, which returns the pending wish for the row and the dialogs to render.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getOffsetDate } from '~/base/dates';
import { promotionData, THREE_FOR_TWO, TWO_FOR_ONE } from '~/base/labels/promotions';
import type { PromotionRecord } from '~/base/records/promotion';
import { OutdatedNotice } from '~/blocks/pages/OutdatedNotice';
import { useLoadOnVisit } from '~/blocks/useLoadOnVisit';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { TipHeaderButton } from '~/ui/header/TipHeaderButton';
import { useHeader } from '~/ui/header/useHeader';
import { Divider } from '~/ui/layout/Divider';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ThemeColors } from '~/ui/theme';
import { PromotionsInfoModal } from '../shared/PromotionsInfoModal';
import { PromotionRow } from './PromotionRow';
import { usePromotionSwitch } from './usePromotionSwitch';

/**
 * Without a start date the banner invites her to begin. A start an hour ago gives "activa", a
 * start tomorrow "programada"; a date that can't be read also ends in the latter, because
 * `hasBegun` is then undefined.
 */
function bannerTitle(promotion: PromotionRecord | null): string {
  if (!promotion?.date_start) return 'Activá una promo en tu vestidor para aumentar tus ventas!';
  const hasBegun = getOffsetDate(promotion.date_start)?.isBefore(new Date());
  return hasBegun ? 'Wohoo! Tenés una promo activa!' : 'Wohoo! Tenés una promo programada!';
}

/**
 * Typed as string[] so that `includes` accepts any promotion key, not just these two.
 */
const notForResellers: string[] = [TWO_FOR_ONE, THREE_FOR_TWO];
/**
 * Both lists keep the order of `promotionData` and hold the same objects. The later
 * `forbidden.includes(item)` compares by identity and would fail with copies.
 */
const allowed = promotionData.filter(({ key }) => !notForResellers.includes(key));
const forbidden = promotionData.filter(({ key }) => notForResellers.includes(key));

/** The promotions for the seller's whole closet. She can have one at a time. */
export default function Promotions() {
  const [showsHelp, setShowsHelp] = useState(false);
  // `useCallback` keeps one function over all renders, so the header isn't handed a new component
  // each time the page renders.
  const bulb = useCallback(() => <TipHeaderButton onPress={() => setShowsHelp(true)} />, []);
  useHeader({ title: 'Mis promociones', right: bulb });

  const dispatch = useAppDispatch();
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  const isReseller = useAppSelector(({ auth }) => auth.roles.includes('ROLE_RESELLER'));
  // At each visit, because the response to her last change may have been lost.
  const load = useLoadOnVisit(() => dispatch(callStatsPrivate()));
  // Covers both stats that haven't loaded and a seller without a promotion, so the code below has
  // a single empty case.
  const promotion = stats?.promotion ?? null;
  // `wish` names one promotion and the state she asked for. The row with that key gets it as
  // `tempState`; the others get null and follow the stored promotion.
  const { wish, change, dialogs } = usePromotionSwitch(promotion, load.retry);

  // `Ready` gets the stored stats as its answer, in place of the one from `load`. After a failed
  // reload the old rows therefore stay, with a notice above them, and a seller without stored
  // stats sees the failure itself. The dialogs are outside `Ready`, so they don't depend on its
  // state.
  return (
    <ScreenSafeArea>
      <Ready of={{ ...load, answer: stats ?? undefined }}>
        {({ hasShippingOptions }) => (
          <ScrollArea>
            {load.failed && <OutdatedNotice onRetry={load.retry} />}
            <View style={styles.banner}>
              <InfoHeaderBanner height={93} title={bannerTitle(promotion)} />
            </View>
            {(isReseller ? [...allowed, ...forbidden] : promotionData).map((item) => (
              <View key={item.key}>
                <PromotionRow
                  item={item}
                  promotion={promotion}
                  tempState={wish?.key === item.key ? wish.on : null}
                  hasShippingOptions={hasShippingOptions}
                  resellerDisabled={isReseller && forbidden.includes(item)}
                  onChange={change}
                />
                <Divider color={ThemeColors.zofRed} style={styles.line} />
              </View>
            ))}
          </ScrollArea>
        )}
      </Ready>
      <PromotionsInfoModal visible={showsHelp} onClose={() => setShowsHelp(false)} />
      {dialogs}
    </ScreenSafeArea>
  );
}

/**
 * The automatic width lets the margins shorten the line, so that it starts and ends with the rows'
 * padding of 35.
 */
const styles = StyleSheet.create({
  banner: { marginTop: 18 },
  line: { width: 'auto', height: 0.5, marginHorizontal: 35 },
});

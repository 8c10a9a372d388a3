/*
 * Shows the form for scheduling one promotion, which arrives as a navigation parameter.
 * `useMoments` holds the start and the end and opens the picker; `useActivation` takes both on
 * each render, checks them on a press and sends them. The page itself keeps only whether the terms
 * are open. The limits in the subtitles come from the constants that the check uses, so text and
 * rule change together.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '~/base/config';
import { FREE_SHIPPING } from '~/base/labels/promotions';
import { freeShippingTexts } from '~/base/purchase/freeShipping';
import { useParams } from '~/navigation/useParams';
import { openUrl } from '~/platform/openUrl';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { useHeader } from '~/ui/header/useHeader';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofText } from '~/ui/text';
import { PromotionsInfoModal } from '../shared/PromotionsInfoModal';
import { DAYS_AHEAD, LONGEST_PROMOTION } from './dates';
import { DateTimeButtons } from './DateTimeButtons';
import { DateTimePickerModal } from './DateTimePickerModal';
import { ScheduleSectionHeader } from './ScheduleSectionHeader';
import { useActivation } from './useActivation';
import { useMoments } from './useMoments';

/**
 * The two parts are joined as they are, so a slash between them has to be in one of them.
 */
const openArticle = () => openUrl(AppConfig.zenDeskURL + freeShippingTexts.article);

/** Lets the seller choose when a promotion starts and ends. */
export default function SchedulePromotion() {
  // The whole offer is passed, not just its key, because the title is needed for the header and
  // for the dialog after the activation.
  const { promotion } = useParams<'SchedulePromotion'>();
  useHeader({ title: promotion.title });
  const [showsTerms, setShowsTerms] = useState(false);
  // One picker serves all four buttons: `pick` gets the mode and the group of the pressed button,
  // and `picker` holds all the props of the modal, including the moment to show.
  const { start, end, pick, picker } = useMoments();
  // `activate` belongs to the latest render, so it sends the dates that the buttons show.
  const { activate, dialogs } = useActivation(promotion, start, end);
  return (
    <ScreenSafeArea>
      <ScrollArea contentContainerStyle={styles.page}>
        <View>
          <InfoHeaderBanner height={93} title="Configurá tu promo!" />
          <UnderlinedLinkButton
            text="Ver términos"
            onPress={() => setShowsTerms(true)}
            style={styles.terms}
          />
        </View>
        <View style={styles.column}>
          {promotion.key === FREE_SHIPPING && (
            <View>
              <ZofText fontSize={16} style={styles.text}>
                {freeShippingTexts.forSellers}
              </ZofText>
              <UnderlinedLinkButton
                text="acá"
                onPress={openArticle}
                style={styles.article}
                textStyle={styles.articleText}
              />
            </View>
          )}
          <View style={styles.section}>
            <ScheduleSectionHeader
              title="Fecha de inicio"
              subtitle={`Dentro de los próximos ${DAYS_AHEAD} días`}
            />
            <DateTimeButtons group="start" datetime={start} onButtonPress={pick} />
          </View>
          <View style={styles.section}>
            <ScheduleSectionHeader
              title="Fecha de fin"
              subtitle={`Hasta ${LONGEST_PROMOTION} hs desde el inicio`}
            />
            <DateTimeButtons group="end" datetime={end} onButtonPress={pick} />
          </View>
          <PrimaryButton text="ACTIVAR" onPress={activate} />
        </View>
      </ScrollArea>
      <DateTimePickerModal {...picker} />
      <PromotionsInfoModal visible={showsTerms} onClose={() => setShowsTerms(false)} />
      {dialogs}
    </ScreenSafeArea>
  );
}

/**
 * `terms` lies over the lower edge of the banner, positioned by the view around both. The negative
 * margin of `article` draws the link closer to the text that it completes, although the link keeps
 * its own height.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  terms: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 8,
  },
  column: { rowGap: 32, padding: 24 },
  section: { rowGap: 8 },
  text: { textAlign: 'center' },
  article: { alignSelf: 'center', alignItems: 'center', minWidth: 45, marginVertical: -7 },
  articleText: { fontSize: 18 },
});

/*
 * Shows the reseller's settings as one scrolling column: a link that starts her resignation, the
 * editor of her regions and a card that leads back to the training videos. It holds no state. The
 * link and the card's button just navigate, and the region editor gets no props, so it doesn't
 * depend on this tab for its data.
 */
import { StyleSheet } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofMediumText } from '~/ui/text';
import { PartnerRegionsEditor } from '../shared/panel/PartnerRegionsEditor';
import { YellowButton } from '../shared/YellowButton';

/**
 * Rendered without a condition, so it doesn't matter whether she has seen the videos.
 */
const TrainingReminderCard = () => (
  <ContentCard style={styles.reminder}>
    <ZofMediumText fontSize={15} style={styles.question}>
      Querés repasar la capacitación? 🌟 ✨
    </ZofMediumText>
    <YellowButton text="VER VIDEOS" onPress={() => navigate('ResellerTrainingVideos')} />
  </ContentCard>
);

/** The settings of a reseller. */
export const ResellerProfileTab = () => (
  <ScrollArea contentContainerStyle={styles.content}>
    <UnderlinedLinkButton
      text="Quiero darme de baja"
      onPress={() => navigate('ResellerResignScreen', { type: 'dropout' })}
    />
    <PartnerRegionsEditor />
    <TrainingReminderCard />
  </ScrollArea>
);

const styles = StyleSheet.create({
  content: { rowGap: 16, padding: 16 },
  reminder: { alignItems: 'center', rowGap: 16 },
  question: { textAlign: 'center' },
});

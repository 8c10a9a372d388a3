/*
 * Shows three numbers of suppliers, each on a card of its own colour. The state of the request
 * comes from the membership, and the numbers come from `useCounts`.
 */
import { StyleSheet } from 'react-native';
import { ContentCard } from '~/ui/layout/ContentCard';
import { Ready } from '~/ui/layout/Ready';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText, ZofText } from '~/ui/text';
import { useMembership } from '../shared/panel/useMembership';
import { useCounts } from './useCounts';

/**
 * `of` is the field of the counts that a card shows, so it has to match a name that `useCounts`
 * returns.
 */
const cards = [
  { of: 'pending', text: 'Vendedores pendientes de aprobación:', backgroundColor: '#99DCA4' },
  { of: 'unsigned', text: 'Acuerdos pendientes de firma:', backgroundColor: '#EDE463' },
  { of: 'active', text: 'Vendedores activos:', backgroundColor: '#F4BB61' },
] as const;

/** How many suppliers a reseller has. */
export function ResellerMetrics() {
  const asked = useMembership();
  // The order matters: `answer` comes after the spread and replaces the membership's own answer,
  // so the cards receive the counts. `useCounts` is called here on each render, whatever `Ready`
  // then shows, which keeps the order of the hooks fixed.
  return (
    <Ready of={{ ...asked, answer: useCounts() }} partOfPage>
      {(counts) => (
        <ScrollArea contentContainerStyle={styles.cards}>
          {cards.map(({ of, text, backgroundColor }) => (
            <ContentCard key={of} style={{ backgroundColor }}>
              <ZofText fontSize={15}>
                {text} <ZofBoldText fontSize={18}>{counts[of]}</ZofBoldText>
              </ZofText>
            </ContentCard>
          ))}
        </ScrollArea>
      )}
    </Ready>
  );
}

const styles = StyleSheet.create({ cards: { rowGap: 16, padding: 16 } });

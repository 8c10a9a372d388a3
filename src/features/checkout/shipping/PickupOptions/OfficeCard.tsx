/*
 * Shows one office as a card that opens the form for the person who collects there. The whole
 * record goes along as a parameter, so the form can show the office's name and save its id without
 * loading anything.
 */
import { StyleSheet } from 'react-native';
import { officeLines } from '~/base/purchase/destinations';
import type { CarrierBranchRecord } from '~/base/records/shipping';
import { openNew } from '~/navigation/navigation';
import { ContentCard } from '~/ui/layout/ContentCard';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

export function OfficeCard({ office }: { office: CarrierBranchRecord }) {
  // The first line is the name and the rest is the address, such as 'Oficina Palermo' and then
  // 'Honduras 4762'. The lines also serve as keys, so within one office they have to differ.
  const [name, ...lines] = officeLines(office);
  return (
    <Press onPress={() => openNew('CartShippingMethodOffice', { method: office })}>
      <ContentCard style={styles.card}>
        <ZofMediumText fontSize={16}>{name}</ZofMediumText>
        {lines.map((line) => (
          <ZofText key={line} fontSize={14} style={styles.line}>
            {line}
          </ZofText>
        ))}
        <ZofMediumText fontSize={13} style={styles.add}>
          Agregar autorización u oficina para retiro
        </ZofMediumText>
      </ContentCard>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { rowGap: 4 },
  line: { lineHeight: 20, color: ThemeColors.warmGray },
  add: { marginTop: 10, color: ThemeColors.zofRed },
});

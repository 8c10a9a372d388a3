/*
 * Lists the carriers offered for an address and changes the user's selection after a question.
 * Pressing a switch only puts the carrier in `asked`, which opens the dialog; `toggle` runs when
 * she confirms there. The selection itself belongs to the `carriers` object that the parent passes
 * in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CarrierRecord, LocalityRecord, ProvinceRecord } from '~/base/records/shipping';
import { Loader } from '~/ui/layout/Loader';
import { NotYet } from '~/ui/layout/Ready';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { CarrierQuestion } from './CarrierQuestion';
import { CarrierSwitchRow } from './CarrierSwitchRow';
import type { Carriers } from './useCarriersAt';

interface CarrierListProps {
  carriers: Carriers;
  /**
   * Only passed on to the rows. Unlike the locality, it may be missing while the list is shown.
   */
  province: ProvinceRecord | undefined;
  locality: LocalityRecord | undefined;
}

/** The carriers for the address in the form, each with a switch. A dialog confirms each change. */
export function CarrierList({ carriers, province, locality }: CarrierListProps) {
  const { answer: offered, loading, failed, selection, isOn, toggle } = carriers;
  // Just the carrier is kept. Whether it is on, or the last one, is worked out on each render, so
  // the dialog follows the selection.
  const [asked, ask] = useState<CarrierRecord>();
  // This has to come before the checks of the answer, which would otherwise draw nothing while the
  // request runs or after it fails.
  if (loading || failed) return <NotYet {...carriers} waiting={<Searching />} />;
  // No answer draws nothing, but an empty answer gets a sentence below.
  if (!offered || !locality) return null;
  if (!offered.length) {
    return <ZofText style={styles.none}>No hay medios de envío para este código postal.</ZofText>;
  }
  return (
    <View style={styles.list}>
      {offered.map((carrier) => (
        <CarrierSwitchRow
          key={carrier.id}
          carrier={carrier}
          isOn={isOn(carrier)}
          onChange={() => ask(carrier)}
          province={province}
          locality={locality}
        />
      ))}
      <CarrierQuestion
        carrier={asked}
        isOn={!!asked && isOn(asked)}
        isLast={!!asked && isOn(asked) && selection.length === 1}
        offered={offered}
        onConfirm={toggle}
        onClose={() => ask(undefined)}
      />
    </View>
  );
}

const Searching = () => (
  <View style={styles.loading}>
    <Loader color={ThemeColors.zofRed} />
    <ZofText fontSize={18} style={styles.loadingText}>
      {'Cargando medios de envío\ndisponibles...'}
    </ZofText>
  </View>
);

const styles = StyleSheet.create({
  loading: { height: 130, rowGap: 12 },
  loadingText: { color: ThemeColors.zofRed, textAlign: 'center' },
  none: { fontSize: 15, textAlign: 'center' },
  list: { rowGap: 14 },
});

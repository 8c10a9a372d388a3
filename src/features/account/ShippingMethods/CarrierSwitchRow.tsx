/*
 * Shows one carrier as a card with its logo, name, switch and instructions, and a link to its
 * branches if some were found. The row loads the branches itself for the current locality and
 * hands them to the CarrierDetails page. It doesn't change the selection: the switch only reports
 * the press to the list.
 */
import { StyleSheet, View } from 'react-native';
import type { CarrierRecord, LocalityRecord, ProvinceRecord } from '~/base/records/shipping';
import { useAnswer } from '~/blocks/useAnswer';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { getCarrierStores } from '~/state/shipping/creators';
import { Switch } from '~/ui/buttons/Switch';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ContentCard } from '~/ui/layout/ContentCard';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofBoldText, ZofText } from '~/ui/text';
import { nameOf } from './useCarriersAt';

interface CarrierSwitchRowProps {
  carrier: CarrierRecord;
  isOn: boolean;
  /**
   * Gets no new value. The switch goes on showing `isOn` until the parent changes it.
   */
  onChange: () => void;
  province: ProvinceRecord | undefined;
  /**
   * Required here, because its id is what the branches are asked for.
   */
  locality: LocalityRecord;
}

export function CarrierSwitchRow({ carrier, isOn, onChange, province, locality }: CarrierSwitchRowProps) {
  const dispatch = useAppDispatch();
  const name = nameOf(carrier);
  const { id, media, instructions, stores } = carrier;
  // A failed request gives undefined, which the default turns into an empty list: the link is
  // missing, but the carrier can still be switched.
  const { answer: branches = [] } = useAnswer(stores ? undefined : locality.id, async (region) => {
    const last = await dispatch(getCarrierStores(id, region));
    return getCarrierStores.done.match(last) ? last.payload.carrierStores : undefined;
  });
  // The names differ on the other page: the province goes as `state` and the locality as `region`.
  const toBranches = () =>
    navigate('CarrierDetails', { data: branches, name, state: province, region: locality });
  // The `!!` turns an empty string into false. React Native raises an error for a bare string
  // inside a View.
  return (
    <ContentCard style={styles.card}>
      <View style={styles.head}>
        {!!media?.default_small && (
          <RemotePicture source={media.default_small} contentFit="contain" style={styles.logo} />
        )}
        <ZofBoldText fontSize={16} style={styles.name}>
          {name}
        </ZofBoldText>
        <Switch label={name} value={isOn} onChange={onChange} />
      </View>
      {!!instructions && <ZofText fontSize={14}>{instructions}</ZofText>}
      {branches.length > 0 && (
        <UnderlinedLinkButton text="Ver sucursales" onPress={toBranches} style={styles.branches} />
      )}
    </ContentCard>
  );
}

const styles = StyleSheet.create({
  card: { rowGap: 8, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  logo: { width: 26, height: 16 },
  name: { flex: 1 },
  // Negative, because the link's touch area is much higher than its text.
  branches: { marginVertical: -10, alignSelf: 'flex-start' },
});

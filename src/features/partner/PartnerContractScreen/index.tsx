/*
 * Shows the agreement in a scrolling area and, below it, a fixed foot with the button to accept,
 * as long as the user's side may still sign. The relation comes from the route params, but a copy
 * with the same id in the store wins, so the foot goes away by itself once the store holds the
 * signature. Pressing the button doesn't sign anything here: it hands the relation and the user's
 * side on to `ContractSignScreen`.
 */
import { StyleSheet, View } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useAppSelector } from '~/state/hooks';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ThemeColors } from '~/ui/theme';
import { YellowButton } from '../shared/YellowButton';
import { Agreement } from './Agreement';

/** The agreement of a supplier and a reseller, to read and to accept. */
export default function PartnerContractScreen() {
  const { relation: opened, userType } = useParams<'PartnerContractScreen'>();
  // The store may have a newer version: a signature also counts if its response arrived after the user had left the
  // page.
  const relation = useAppSelector(
    ({ partner }) => partner.partnerRelations.find(({ id }) => id === opened.id) ?? opened,
  );
  // Both conditions are needed, because the status can still be pending after one side has signed.
  // The field's name is built from the side: a `userType` of "supplier" reads
  // `signed_by_supplier`.
  const canSign = relation.status === 'STATUS_PENDING_CONTRACT' && !relation[`signed_by_${userType}`];
  return (
    <ScreenSafeArea>
      <ScrollArea showsVerticalScrollIndicator contentContainerStyle={styles.agreement}>
        <Agreement relation={relation} />
      </ScrollArea>
      {canSign && (
        <View style={styles.foot}>
          <YellowButton
            text="Acepto el acuerdo"
            onPress={() => navigate('ContractSignScreen', { relation, type: userType })}
            style={styles.accept}
          />
          <UnderlinedLinkButton text="Necesitás ayuda? contactanos" onPress={() => navigate('NewRequest')} />
        </View>
      )}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  agreement: { rowGap: 24, padding: 20 },
  foot: {
    alignItems: 'center',
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: ThemeColors.mediumGray,
  },
  accept: { alignSelf: 'center', width: '80%' },
});

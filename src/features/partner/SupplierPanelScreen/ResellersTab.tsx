/*
 * Shows the supplier's agreements in two lists, active and finished, and lets her switch between
 * them. The panel owns the chosen list and the agreements; this tab filters them and picks the
 * words and the action for an empty or ended situation. The user's role decides whether she is
 * still waiting for a reseller.
 */
import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import type { PartnerRelationRecord } from '~/base/records/partner';
import { hasRole } from '~/base/roles';
import { navigate } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { ListButton } from '../shared/panel/ListButton';
import { RelationCard } from '../shared/relationCard';
import { RelationList } from '../shared/panel/RelationList';
import { YellowButton } from '../shared/YellowButton';
import type { ListName, Panel } from './useSupplierPanel';

const renderItem = ({ item }: ListRenderItemInfo<PartnerRelationRecord>) => (
  <RelationCard relation={item} side="supplier" />
);

/**
 * The order of the keys is the order of the buttons on the page.
 */
const buttons: Record<ListName, string> = { active: 'ACTIVOS', finished: 'FINALIZADOS' };

/** For a supplier who has no reseller any more, while no new one is being looked for. */
function Another({ relation }: { relation: PartnerRelationRecord }) {
  return (
    <YellowButton
      text="QUIERO OTRO REVENDEDOR"
      onPress={() => navigate('SupplierResignScreen', { relation, expired: relation.contract_expired })}
    />
  );
}

/** The supplier's resellers, in one list each for active and finished agreements. */
export function ResellersTab({ panel }: { panel: Panel }) {
  const { list, relations } = panel;
  const isWaiting = useAppSelector(({ auth }) => hasRole(auth, 'ROLE_SUPPLIER_PENDING'));
  // The first agreement, or undefined while she waits or has none. It decides both the text of the
  // active list and whether she can ask for another reseller, so the two can't contradict each
  // other.
  const last = isWaiting ? undefined : relations[0];
  const texts: Record<ListName, string> = {
    active: last ? 'No tenés acuerdos vigentes' : 'En breve te contactaremos con un revendedor',
    finished: 'Acá vas a encontrar los acuerdos que terminen',
  };
  // The filter compares two booleans: the finished list keeps the finished agreements, and the
  // active list keeps those with any other status, pending ones included.
  return (
    <RelationList
      pages={panel.pages}
      shown={relations.filter(({ status }) => (list === 'finished') === (status === 'STATUS_FINISHED'))}
      renderItem={renderItem}
      next={texts[list]}
      action={list === 'active' && last && <Another relation={last} />}
    >
      <View accessibilityRole="radiogroup" style={styles.lists}>
        {(Object.keys(buttons) as ListName[]).map((name) => (
          <View key={name} style={styles.half}>
            <ListButton text={buttons[name]} isSelected={name === list} onPress={() => panel.setList(name)} />
          </View>
        ))}
      </View>
    </RelationList>
  );
}

const styles = StyleSheet.create({ lists: { flexDirection: 'row', columnGap: 12 }, half: { flex: 1 } });

import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import type { PartnerRelationRecord } from '~/base/records/partner';
import { ListButton } from '../shared/panel/ListButton';
import { RelationCard } from '../shared/relationCard';
import { RelationList, Waiting } from '../shared/panel/RelationList';
import type { ListName, Panel } from './usePanel';

const renderItem = ({ item }: ListRenderItemInfo<PartnerRelationRecord>) => (
  <RelationCard relation={item} side="supplier" />
);

const buttons: Record<ListName, string> = { active: 'ACTIVOS', finished: 'FINALIZADOS' };

/** The supplier's agreements: those that hold or may come to hold, or those that have ended. */
export function ResellersTab({ panel }: { panel: Panel }) {
  const { list, relations = [] } = panel;
  return (
    <RelationList
      relations={panel}
      shown={relations.filter(
        ({ status }) => list && (list === 'finished') === (status === 'STATUS_FINISHED'),
      )}
      renderItem={renderItem}
      empty={panel.relations?.length === 0 && <Waiting text="En breve te contactaremos con un revendedor" />}
      onRefresh={panel.refresh}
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

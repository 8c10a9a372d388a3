/*
 * Shows a reseller's agreements in one of three lists, with buttons to switch, a search field and,
 * where offered, a link to pause the search for new suppliers. The list, the search text and the
 * agreements come from the `panel` prop, and the numbers on the buttons and the pause come from
 * the store. Filtering happens here on the agreements already loaded, through `shownOn`.
 */
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import type { PartnerRelationRecord } from '~/base/records/partner';
import { SearchInput } from '~/ui/inputs/SearchInput';
import { softShadow } from '~/ui/layout/shadow';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ListButton } from '../shared/panel/ListButton';
import { RelationCard } from '../shared/relationCard';
import { RelationList } from '../shared/panel/RelationList';
import { shownOn, type ListName } from './lists';
import { PauseLink } from './PauseLink';
import { useCounts } from './useCounts';
import { usePause } from './usePause';
import type { Panel } from './useResellerPanel';

const renderItem = ({ item }: ListRenderItemInfo<PartnerRelationRecord>) => (
  <RelationCard relation={item} side="reseller" />
);

/** The text of an empty list. */
function nextOf({ typed, list, relations }: Panel, isPaused: boolean): string {
  // The order of the cases matters. A search without results explains any empty list, so it comes
  // first; a text of mere spaces doesn't count as a search.
  if (typed.trim()) return 'No hay vendedores con ese apodo o sku';
  if (list === 'finished') return 'Acá vas a encontrar los acuerdos que terminen';
  // An empty active list points to agreements that wait for her approval, if there are some.
  // Otherwise it falls through to the last text, as an empty pending list does.
  if (list === 'active' && relations.some(({ status }) => status === 'STATUS_PENDING'))
    return 'Tenés vendedores para aprobar en PENDIENTES';
  return isPaused
    ? 'Pausaste la conexión con nuevos vendedores'
    : 'En breve te contactaremos con un vendedor';
}

/** The reseller's suppliers, in one list each for active, pending and finished agreements. */
export function SuppliersTab({ panel }: { panel: Panel }) {
  // Until the numbers are known the buttons show their names alone. The active list also holds
  // agreements whose contract is pending, so its number is a sum: 3 active and 2 unsigned give
  // "ACTIVOS (5)". These totals don't change with the search text.
  const counts = useCounts();
  const pause = usePause();
  const buttons: Record<ListName, string> = {
    active: `ACTIVOS${counts ? ` (${counts.active + counts.unsigned})` : ''}`,
    pending: `PENDIENTES${counts ? ` (${counts.pending})` : ''}`,
    finished: 'FINALIZADOS',
  };
  return (
    <RelationList
      pages={panel.pages}
      shown={shownOn(panel.list, panel.relations, panel.typed)}
      renderItem={renderItem}
      next={nextOf(panel, pause.isPaused)}
    >
      <ScrollArea horizontal accessibilityRole="radiogroup" contentContainerStyle={styles.lists}>
        {(Object.keys(buttons) as ListName[]).map((list) => (
          <ListButton
            key={list}
            text={buttons[list]}
            isSelected={list === panel.list}
            onPress={() => panel.show(list)}
          />
        ))}
      </ScrollArea>
      {pause.isOffered && <PauseLink {...pause} />}
      <SearchInput
        placeholder="Buscar por apodo o sku"
        value={panel.typed}
        onChangeText={panel.setTyped}
        style={styles.search}
      />
    </RelationList>
  );
}

const styles = StyleSheet.create({
  lists: { flexGrow: 1, columnGap: 8 },
  search: { height: 44, borderRadius: 22, boxShadow: softShadow },
});

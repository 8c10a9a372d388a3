/*
 * Shows the list components filled with made-up rows, without a server. The first list keeps its
 * rows in state and imitates paging: reaching the end adds a page and pulling down starts again at
 * the first one, both after a short wait. The button under the empty list clears that same state,
 * so it acts on the first sample and not on the one it stands in. The sortable list keeps its own
 * order in a separate component.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useGestures } from '~/ui/gestures/useGestures';
import { List } from '~/ui/list/List';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { Sample } from '../Sample';

/**
 * Ids run on from the given one, so page(13) gives 13 to 24.
 */
const page = (from: number) => Array.from({ length: 12 }, (_, i) => ({ id: from + i }));
const soon = () => new Promise((resolve) => setTimeout(resolve, 700));

const Row = ({ id }: { id: number }) => (
  <View style={{ height: 60, margin: 4, padding: 12, backgroundColor: ThemeColors.backgroundGrey }}>
    <ZofText fontSize={15}>Prenda {id}</ZofText>
  </View>
);

export default function Lists() {
  const [items, setItems] = useState(page(1));
  const [loading, setLoading] = useState(false);
  const [refreshing, setRefreshing] = useState(false);
  const more = async () => {
    setLoading(true);
    await soon();
    // The updater works on the list as it is after the wait. Ids run from 1 without gaps, so the
    // length gives the next one: 12 rows lead to page(13), and an emptied list starts again at
    // page(1).
    setItems((old) => [...old, ...page(old.length + 1)]);
    setLoading(false);
  };
  const refresh = async () => {
    setRefreshing(true);
    await soon();
    setItems(page(1));
    setRefreshing(false);
  };
  return (
    <>
      <Sample title="List en dos columnas: se actualiza al tirar y trae más al llegar al final">
        <ZofText fontSize={14}>{items.length} prendas</ZofText>
        <View style={{ height: 300 }}>
          <List
            data={items}
            numColumns={2}
            loading={loading}
            refreshing={refreshing}
            onRefresh={refresh}
            onEndReached={more}
            renderItem={({ item }) => <Row id={item.id} />}
          />
        </View>
      </Sample>
      <Sample title="horizontal, de a una">
        <List
          horizontal
          data={page(1)}
          rowSize={150}
          snapToInterval={150}
          renderItem={({ item }) => (
            <View style={{ width: 150 }}>
              <Row id={item.id} />
            </View>
          )}
        />
      </Sample>
      <Sample title="vacía">
        <View style={{ height: 260 }}>
          <List data={[]} renderItem={() => null} />
        </View>
        <PrimaryButton text="Vaciar la primera" onPress={() => setItems([])} />
      </Sample>
      <Sample title="SortableList: una fila se levanta al mantenerla apretada, y va a otro lugar">
        <Sortable />
      </Sample>
    </>
  );
}

function Sortable() {
  // The hook may give nothing, and then the box stays empty at its fixed height.
  const SortableList = useGestures()?.SortableList;
  // The ids are strings here, while Row takes a number, hence the conversion in renderItem.
  const [ids, setIds] = useState<readonly string[]>(['1', '2', '3', '4', '5', '6']);
  return (
    <View style={{ height: 250 }}>
      {SortableList && (
        <SortableList
          items={ids}
          idOf={(id) => id}
          rowHeight={68}
          renderItem={(id) => <Row id={Number(id)} />}
          onSort={setIds}
        />
      )}
    </View>
  );
}

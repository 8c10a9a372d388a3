import { useCallback, useReducer, useState } from 'react';
import type { ProductRecord } from '~/base/records/product';
import { SearchBar } from '~/ui/inputs/SearchBar';
import { MassEditingDialogs } from './massive/MassEditingDialogs';
import { MassEditingHeader } from './massive/MassEditingHeader';
import { massEditing, OFF } from './massive/state';
import { MyProductsList, type Place } from './MyProductsList';
import type { TabRow } from './tabs';
import { VacationModeHeader } from './VacationModeHeader';

interface TabPageProps {
  tab: TabRow;
  /** What is in its search field. */
  text: string;
  type: (text: string) => void;
  place: Place;
}

/** A tab from its search field down. */
export function TabPage({ tab, text, type, place }: TabPageProps) {
  const [words, search] = useState(text.trim());
  const [editing, edit] = useReducer(massEditing, OFF);
  const select = useCallback((product: ProductRecord) => edit({ tapped: product }), []);
  return (
    <>
      {tab.statuses && (
        <SearchBar
          placeholder="Buscar producto"
          value={text}
          onChangeText={type}
          onEndEditing={() => search(text.trim())}
        />
      )}
      <MyProductsList
        key={words}
        tab={tab}
        words={words}
        place={place}
        selected={editing.selected}
        onSelect={select}
        header={
          tab.name === 'sellingProducts' && (
            <>
              <VacationModeHeader />
              <MassEditingHeader isOn={editing.selected !== null} change={edit} />
            </>
          )
        }
      />
      <MassEditingDialogs state={editing} change={edit} />
    </>
  );
}

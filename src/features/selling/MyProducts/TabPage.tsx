/*
 * Joins the search field, the product list and the mass editing of one tab. Typing goes straight
 * to the parent through `type`; only the end of editing copies the trimmed text into `words`,
 * which is also the key of the list, so a new search mounts a fresh list. One reducer holds the
 * mass-editing state: the list, the header and the dialogs send it partial changes, and the
 * selection flows back down from it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useReducer, useState } from 'react';
import type { ProductRecord } from '~/base/records/product';
import { getProductsTotal } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { SearchBar } from '~/ui/inputs/SearchBar';
import { MassEditingDialogs } from './massive/MassEditingDialogs';
import { MassEditingHeader } from './massive/MassEditingHeader';
import { massEditing, OFF } from './massive/state';
import { MyProductsList, type MyProductsListProps } from './MyProductsList';
import { VacationModeHeader } from './VacationModeHeader';

interface TabPageProps extends Pick<MyProductsListProps, 'tab' | 'listRef' | 'place'> {
  /** The text in the search field. */
  text: string;
  type: (text: string) => void;
}

/** The search field of a tab, and everything below it. */
export function TabPage({ tab, listRef, place, text, type }: TabPageProps) {
  const dispatch = useAppDispatch();
  // While another page was open, others may have bought products, made offers or approved new products.
  useFocusEffect(useCallback(() => void dispatch(getProductsTotal()), [dispatch]));
  // Starts from the text that the parent has kept, so a tab that is mounted again searches for it
  // at once. For " rojo " the field keeps the spaces, but `words` is "rojo".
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
        listRef={listRef}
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

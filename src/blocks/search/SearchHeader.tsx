import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Modal } from '~/platform/modal';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { saveSearch, saveSearchText, type SearchTab } from '~/state/searches/creators';
import { BackButton } from '~/ui/header/BackButton';
import type { FieldRef } from '~/ui/inputs/TextField';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { HeaderBar } from './HeaderBar';
import { RecentSearches } from './RecentSearches';
import { searchField, SearchInput } from '~/ui/inputs/SearchInput';

interface SearchHeaderProps {
  /** The text is stored already; it may be empty. */
  onSearch: (text: string, tab: SearchTab) => void;
  /** Goes back one screen when absent. */
  onBackButtonPress?: () => unknown;
  hideBackButton?: boolean;
}

/** A screen's whole header. Its field opens a panel over the window, where the text is typed. */
export function SearchHeader({ onSearch, onBackButtonPress, hideBackButton }: SearchHeaderProps) {
  const dispatch = useAppDispatch();
  const searchText = useAppSelector(({ searches }) => searches.searchText) ?? '';
  const tab = useAppSelector(({ searches }) => searches.tab);
  /** What the field held as the panel opened. */
  const [opened, setOpened] = useState<string>();
  const typed = useRef('');
  const field = useRef<FieldRef>(null);
  const visible = opened !== undefined;

  const open = () => {
    typed.current = searchText;
    setOpened(searchText);
  };
  const close = () => {
    setOpened(undefined);
    dispatch(saveSearchText(typed.current));
  };
  const search = (given: string) => {
    const text = given.trim();
    typed.current = text;
    close();
    if (text) dispatch(saveSearch(text, tab));
    onSearch(text, tab);
  };

  // The heart and the bag in the panel lead to other pages, which it would cover.
  const navigation = use(NavigationContext);
  const left = useEffectEvent(close);
  useEffect(
    () => (visible ? navigation?.addListener('blur', () => left()) : undefined),
    [navigation, visible],
  );

  return (
    <>
      <HeaderBar back={!hideBackButton && <BackButton onPress={onBackButtonPress} />}>
        <Press label={`Buscar${searchText && `, ${searchText}`}`} onPress={open} style={styles.touch}>
          <View style={[searchField.row, searchField.shape]}>
            <Picture name="search" size={16} />
            <ZofText fontSize={15} numberOfLines={1} style={searchField.text}>
              {searchText || 'Buscar'}
            </ZofText>
          </View>
        </Press>
      </HeaderBar>
      <Modal visible={visible} label="Buscar" onRequestClose={close} onShow={() => field.current?.focus()}>
        <HeaderBar back={<BackButton onPress={close} />}>
          <SearchInput
            inputRef={field}
            value={opened}
            placeholder="Buscar"
            selectTextOnFocus
            onChangeText={(text) => (typed.current = text)}
            onSubmitEditing={() => search(typed.current)}
          />
        </HeaderBar>
        <RecentSearches onChoose={search} />
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({ touch: { height: '100%', justifyContent: 'center' } });

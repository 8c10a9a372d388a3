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
  /** Called when the user starts a search. The text is in the store already, and may be empty. */
  onSearch: (text: string, tab: SearchTab) => void;
  /** Called instead of going back one page. */
  onBackButtonPress?: () => unknown;
  hideBackButton?: boolean;
}

/**
 * The header of a screen with a search field. Pressing the field opens a modal over
 * the whole window, in which the user types.
 */
export function SearchHeader({ onSearch, onBackButtonPress, hideBackButton }: SearchHeaderProps) {
  const dispatch = useAppDispatch();
  const searchText = useAppSelector(({ searches }) => searches.searchText) ?? '';
  const tab = useAppSelector(({ searches }) => searches.tab);
  /** The text in the field when the modal was opened. Undefined while the modal is closed. */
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

  // The buttons for favourites and cart in the modal open other pages. The modal would cover them, so it closes.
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

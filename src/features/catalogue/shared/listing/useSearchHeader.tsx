import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { SearchHeader } from '~/blocks/search/SearchHeader';
import type { SearchTab } from '~/state/searches/creators';
import { SpokenTitle } from '~/ui/layout/SpokenTitle';

interface Handlers {
  /** Starts a search for the text. There is one function for each tab of the header. */
  search: Record<SearchTab, (text: string) => unknown>;
  back: () => unknown;
}

/** Shows a search field in the header instead of the title, which only screen readers get. */
export function useSearchHeader(title: string, handlers: Handlers): void {
  const navigation = useNavigation();
  const latest = useRef(handlers);
  useLayoutEffect(() => {
    latest.current = handlers;
  });
  useLayoutEffect(() => {
    navigation.setOptions({
      header: () => (
        <>
          <SpokenTitle>{title}</SpokenTitle>
          <SearchHeader
            onSearch={(text, tab) => latest.current.search[tab](text)}
            onBackButtonPress={() => latest.current.back()}
          />
        </>
      ),
    });
  }, [navigation, title]);
}

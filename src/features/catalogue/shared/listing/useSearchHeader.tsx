import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { SearchHeader } from '~/blocks/search/SearchHeader';
import type { SearchTab } from '~/state/searches/creators';
import { SpokenTitle } from '~/ui/layout/SpokenTitle';

interface Handlers {
  /** What a text does that was typed under one of the header's tabs. */
  search: Record<SearchTab, (text: string) => unknown>;
  back: () => unknown;
}

/** A search field in place of the page's title, which is only read aloud. */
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

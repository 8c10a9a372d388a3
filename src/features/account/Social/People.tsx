import type { ReactElement } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import type { ClosetRecord } from '~/base/records/catalogue';
import { ClosetCard } from '~/blocks/closets/ClosetCard';
import { PagedList } from '~/blocks/pages/PagedList';
import type { Pages } from '~/blocks/pages/usePages';

export const PAGE = 20;

const renderItem = ({ item }: ListRenderItemInfo<ClosetRecord>) => <ClosetCard user={item} />;

interface PeopleProps {
  pages: Pages;
  closets: readonly ClosetRecord[];
  nobody?: ReactElement;
}

/** Closets page by page. What an earlier question left would pass for the answer to this one. */
export function People({ pages, closets, nobody }: PeopleProps) {
  const isOld = pages.running === 'opening' || (pages.failed && !pages.moreFailed);
  return (
    <PagedList
      pages={pages}
      data={isOld ? [] : closets}
      renderItem={renderItem}
      initialNumToRender={3}
      ListEmptyComponent={nobody}
    />
  );
}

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

/**
 * A list of closets. Until its first page is loaded the store may still have the closets of an earlier request,
 * so they are hidden.
 */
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

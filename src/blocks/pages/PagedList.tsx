import type { ReactNode } from 'react';
import { Loader } from '~/ui/layout/Loader';
import { NotYet } from '~/ui/layout/Ready';
import { List, type ListProps } from '~/ui/list/List';
import { Outdated } from './Outdated';
import type { Pages } from './usePages';

interface PagedListProps<Item> extends Omit<
  ListProps<Item>,
  'loading' | 'refreshing' | 'onRefresh' | 'onEndReached' | 'ListHeaderComponent'
> {
  pages: Pages;
  ListHeaderComponent?: ReactNode;
  /** Of the spinner that stands where the rows will be. */
  loaderColor?: string;
}

/** What `usePages` loads: a spinner, a way to try again, "nothing here", or the rows. Its header is always there. */
export function PagedList<Item>({
  pages,
  data,
  loaderColor,
  ListHeaderComponent,
  ListEmptyComponent,
  ...rest
}: PagedListProps<Item>) {
  const { running, failed, moreFailed, open, refresh, more } = pages;
  const isWaiting = running === 'opening' && !data?.length;
  const notYet = <NotYet failed={!isWaiting} retry={open} waiting={<Loader color={loaderColor} />} />;
  const isOutdated = failed && !moreFailed && !!data?.length;
  return (
    <List
      onEndReachedThreshold={0.2}
      {...rest}
      data={data ?? []}
      loading={running !== null && !isWaiting}
      refreshing={running === 'refreshing'}
      onRefresh={refresh}
      onEndReached={more}
      onRetry={moreFailed ? more : undefined}
      ListHeaderComponent={
        <>
          {ListHeaderComponent}
          {isOutdated && <Outdated onRetry={open} />}
        </>
      }
      ListEmptyComponent={isWaiting || failed ? notYet : ListEmptyComponent}
    />
  );
}

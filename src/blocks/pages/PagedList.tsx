import type { ReactNode } from 'react';
import { Loader } from '~/ui/layout/Loader';
import { NotYet } from '~/ui/layout/Ready';
import { List, type ListProps } from '~/ui/list/List';
import { OutdatedNotice } from './OutdatedNotice';
import type { Pages } from './usePages';

interface PagedListProps<Item> extends Omit<
  ListProps<Item>,
  'loading' | 'refreshing' | 'onRefresh' | 'onEndReached' | 'ListHeaderComponent'
> {
  pages: Pages;
  ListHeaderComponent?: ReactNode;
  /** The colour of the spinner for the first page. */
  loaderColor?: string;
}

/**
 * Renders the list that `usePages` loads: a spinner, a button to retry, a picture for an empty list,
 * or the rows. The header is always visible.
 */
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
          {isOutdated && <OutdatedNotice onRetry={open} />}
        </>
      }
      ListEmptyComponent={isWaiting || failed ? notYet : ListEmptyComponent}
    />
  );
}

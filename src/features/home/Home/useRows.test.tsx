/*
 * Checks which rows `useHomeRows` wants loaded, without a list: the test calls `renderItem` itself
 * and reports the visible rows by hand. The elements are only inspected for their `load` prop, not
 * rendered.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import type { ListRenderItemInfo, ViewToken } from 'react-native';
import { Provider } from 'react-redux';
import { getHomeStructure } from '~/state/home/families';
import { configureStore } from '~/state/store';
import { useHomeRows, type Row } from './useHomeRows';

test('every row in view loads, and the next one that this visitor sees', () => {
  const store = configureStore();
  // The closets at index 3 are there to be skipped, since nobody is signed in to this store.
  const types = ['products', 'products', 'products', 'users', 'products', 'products'] as const;
  const response = types.map((type, i) => ({ type, title: '', source: `${i}`, target: '' }));
  store.dispatch(getHomeStructure.done({ response }));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useHomeRows, { wrapper });
  const loaded = () =>
    result.current.data.flatMap((item, index) => {
      const row = result.current.renderItem({ item, index } as ListRenderItemInfo<Row>);
      return (row as ReactElement<{ load?: boolean }>).props.load ? index : [];
    });

  // Before the first report `first` and `last` are both 0, so row 0 counts as in view and row 1 is
  // the next.
  expect(loaded()).toEqual([0, 1]);
  act(() =>
    result.current.onViewableItemsChanged({ viewableItems: [{ index: 1 }, { index: 2 }] as ViewToken[] }),
  );
  // Rows 1 and 2 are in view. The search for the next one starts at 3, passes over the closets and
  // finds 4.
  expect(loaded()).toEqual([1, 2, 4]);
});

/*
 * Loads a reseller's monthly sales page by page and shows them under a table head. The rows are
 * held here, while usePages drives the loading through the callbacks it gets and PagedList shows
 * the result.
 */
import { useState } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import type { ResellerMonthSaleRecord } from '~/base/records/partner';
import { PagedList } from '~/blocks/pages/PagedList';
import { usePages } from '~/blocks/pages/usePages';
import { getPartnerResellerSales } from '~/state/partner/salesCreators';
import type { SalesAsked } from '~/state/partner/service';
import { SaleHead } from '../shared/panel/SaleTable';
import { ResellerSaleRow } from './ResellerSaleRow';

/**
 * This goes to usePages; the request below doesn't carry it.
 */
const PAGE = 10;
const renderItem = ({ item }: ListRenderItemInfo<ResellerMonthSaleRecord>) => <ResellerSaleRow sale={item} />;

/**
 * The sales that match the filter `asked`. When the filter changes, the list has to be mounted again, with another
 * `key`.
 */
export function ResellerSalesList({ asked }: { asked: SalesAsked }) {
  const [sales, setSales] = useState<ResellerMonthSaleRecord[]>([]);
  // A first load sends no offset and replaces the rows; an appending load for page 2 sends offset
  // 1 and adds to them.
  const pages = usePages({
    // The server counts its pages from 0.
    ask: (page, append) => getPartnerResellerSales({ ...asked, offset: append ? page - 1 : undefined }),
    // An answer without a body leaves the rows as they are. The updater function makes a page join
    // the newest rows, not those of an older render.
    take: ({ body }, append) => body && setSales((held) => (append ? [...held, ...body.items] : body.items)),
    hasMore: ({ body }) => !!body?.hasMore,
    held: sales.length,
    size: PAGE,
  });
  return (
    <PagedList
      pages={pages}
      data={sales}
      keyExtractor={(_, index) => String(index)}
      renderItem={renderItem}
      ListHeaderComponent={
        sales.length > 0 ? <SaleHead titles={['Concepto', 'Total vendido', 'Para vos']} /> : null
      }
      onEndReachedThreshold={0.5}
    />
  );
}

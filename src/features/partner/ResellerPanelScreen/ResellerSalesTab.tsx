/*
 * Filters a reseller's sales by month and supplier. Two states work together: `filter` is what the
 * fields show, and `asked` is the last complete question, which the list below loads. Each edit
 * goes through `change`, which updates the first at once and the second when the month is empty or
 * whole. A new question gives the list a new key, so it starts again from its first page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '~/base/address';
import type { PartnerRelationRecord } from '~/base/records/partner';
import type { SalesAsked } from '~/state/partner/service';
import { SearchableSelect } from '~/ui/pickers/SearchableSelect';
import { AccountButton } from '../shared/panel/AccountButton';
import { isWholeMonth } from './monthYear';
import { MonthYearMaskInput } from './MonthYearMaskInput';
import { ResellerSalesList } from './ResellerSalesList';

/** The option that removes the supplier from the filter. */
const NO_SUPPLIER = { id: 0, name: 'Limpiar' };

/** The options of the filter: the reseller's present and former suppliers. */
function suppliersOf(relations: readonly PartnerRelationRecord[]) {
  // The map is keyed by the supplier's id, so a supplier with both a finished and a signed
  // agreement gives one option. Agreements in other states are left out.
  const names = new Map(
    relations
      .filter(({ status }) => status === 'STATUS_SIGNED' || status === 'STATUS_FINISHED')
      .map(({ supplier }) => [supplier.id, supplier.user?.username ?? '']),
  );
  // Without suppliers there is nothing to clear either, so the list of options is empty. The id 0
  // of "Limpiar" is what `change` receives as undefined further down.
  return names.size > 0 ? [NO_SUPPLIER, ...Array.from(names, ([id, name]) => ({ id, name }))] : [];
}

interface Filter {
  monthYear: string;
  supplier?: Id;
}

const questionOf = ({ monthYear, supplier }: Filter): SalesAsked => {
  // "03/2024" becomes month "03" and year "2024", both still strings. An empty text leaves both
  // undefined, which means no filter by month.
  const [month, year] = monthYear ? monthYear.split('/') : [];
  return { month, year, supplier };
};

interface ResellerSalesTabProps {
  /** The supplier whose sales are shown first. */
  supplier?: Id;
  relations: readonly PartnerRelationRecord[];
}

/** A reseller's sales, with filters for the month and the supplier. */
export function ResellerSalesTab({ supplier, relations }: ResellerSalesTabProps) {
  const [filter, setFilter] = useState<Filter>({ monthYear: '', supplier });
  // The initial question already contains the supplier from the props. Later changes of that prop
  // don't reach these states, so the parent has to mount the tab again with another key.
  const [asked, setAsked] = useState(() => questionOf(filter));
  const change = (part: Partial<Filter>) => {
    // The question is built from `next`, because `filter` still has the old values during this
    // call. With "03/2" typed the field changes but `asked` doesn't; at "03/2024" the list loads.
    // A supplier chosen in between waits for the month as well.
    const next = { ...filter, ...part };
    setFilter(next);
    // While the month is only half typed, the list stays as it is.
    if (!next.monthYear || isWholeMonth(next.monthYear)) setAsked(questionOf(next));
  };
  // The key of the list joins the values of the question, such as "03,2024,7". Equal values give
  // an equal key, so an edit that doesn't change the question keeps the loaded pages.
  return (
    <View style={styles.area}>
      <View style={styles.filters}>
        <MonthYearMaskInput
          monthYear={filter.monthYear}
          setMonthYear={(monthYear) => change({ monthYear })}
        />
        <View style={styles.supplier}>
          <SearchableSelect
            title="Vendedores"
            options={suppliersOf(relations)}
            optName="name"
            optValue="id"
            optSelected={filter.supplier === undefined ? {} : { id: Number(filter.supplier) }}
            onSelect={({ id }) => change({ supplier: id || undefined })}
          />
        </View>
        <AccountButton style={styles.account} />
      </View>
      <ResellerSalesList key={Object.values(asked).join()} asked={asked} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, paddingHorizontal: 8 },
  filters: { flexDirection: 'row', columnGap: 8, marginVertical: 10 },
  supplier: { flex: 6 },
  account: { flex: 3, height: 45 },
});

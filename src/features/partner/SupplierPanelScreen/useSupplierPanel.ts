import { useState } from 'react';
import { useParams } from '~/navigation/useParams';
import { useArrivals } from '../shared/panel/useArrivals';
import { useRelations } from '../shared/panel/useRelations';

export const tabs = { resellers: 'Revendedores', profile: 'Mi perfil', sales: 'Ventas' } as const;

export type ListName = 'active' | 'finished';

/** What the panel shows: its tab, and which agreements. */
export function useSupplierPanel(partnerId: number) {
  const params = useParams<'SupplierPanelScreen'>();
  const [tab, setTab] = useState<keyof typeof tabs>('resellers');
  const [chosen, setList] = useState<ListName | undefined>(params.initFinished ? 'finished' : undefined);
  const { relations, pages } = useRelations('supplier', partnerId);
  useArrivals(params, ['initActive', 'initFinished'], ({ initFinished }) => {
    setTab('resellers');
    setList(initFinished ? 'finished' : undefined);
  });
  const isOver = relations.length > 0 && relations.every(({ status }) => status === 'STATUS_FINISHED');
  return {
    tab,
    setTab,
    /** Until she chooses one, the first that has somebody. */
    list: chosen ?? (isOver ? 'finished' : 'active'),
    setList,
    relations,
    pages,
  };
}
export type Panel = ReturnType<typeof useSupplierPanel>;

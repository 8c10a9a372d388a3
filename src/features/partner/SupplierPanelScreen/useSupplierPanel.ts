import { useState } from 'react';
import { useParams } from '~/navigation/useParams';
import { useArrivals } from '~/blocks/useArrivals';
import { useRelations } from '../shared/panel/useRelations';

export const tabs = { resellers: 'Revendedores', profile: 'Mi perfil', sales: 'Ventas' } as const;

export type ListName = 'active' | 'finished';

/** The state of the panel: its tab, its list and the agreements. */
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
    /** Until the supplier chooses a list, the finished agreements are shown only if she has no others. */
    list: chosen ?? (isOver ? 'finished' : 'active'),
    setList,
    relations,
    pages,
  };
}
export type Panel = ReturnType<typeof useSupplierPanel>;

import { useState } from 'react';
import { useParams } from '~/navigation/useParams';
import { useArrivals } from '~/blocks/useArrivals';
import { useRelations } from '../shared/panel/useRelations';
import { listOf, type ListName } from './lists';

export const tabs = {
  suppliers: 'Vendedores',
  metrics: 'Estadísticas',
  profile: 'Mi perfil',
  sales: 'Ventas',
} as const;
type Tab = keyof typeof tabs;

/** The state of the panel: its tab, its list and the agreements. */
export function useResellerPanel(partnerId: number) {
  const params = useParams<'ResellerPanelScreen'>();
  const [tab, setTab] = useState<Tab>(params.type ?? 'suppliers');
  /** The supplier whose sales the tab "Ventas" shows first. */
  const [supplier, setSupplier] = useState(params.supplier);
  const [chosen, setChosen] = useState<ListName>();
  const [typed, setTyped] = useState('');
  const { relations, pages } = useRelations('reseller', partnerId);
  /** Opens a list, without the search text of the last one. */
  const show = (list?: ListName) => {
    setTyped('');
    setChosen(list);
  };
  useArrivals(params, ['type', 'supplier', 'initActive', 'initPending', 'initFinished'], (wishes) => {
    const { type, initActive, initPending, initFinished } = wishes;
    const isLed = initActive || initPending || initFinished;
    setSupplier(wishes.supplier);
    // The lists are on the tab "Vendedores".
    setTab(type ?? (isLed ? 'suppliers' : tab));
    if (isLed) show((initPending && 'pending') || (initFinished && 'finished') || undefined);
  });
  return {
    tab,
    setTab: (next: Tab) => {
      setTab(next);
      setSupplier(undefined);
    },
    supplier,
    relations,
    pages,
    list: chosen ?? listOf(relations),
    show: (list: ListName) => {
      show(list);
      void pages.open();
    },
    typed,
    setTyped,
  };
}
export type Panel = ReturnType<typeof useResellerPanel>;

import { useState } from 'react';
import { useParams } from '~/navigation/useParams';
import { useArrivals } from '../shared/panel/useArrivals';
import { useRelations, type RelationsQuestion } from '../shared/panel/useRelations';
import { lists, type ListName } from './lists';

export const tabs = {
  suppliers: 'Vendedores',
  metrics: 'Estadísticas',
  profile: 'Mi perfil',
  sales: 'Ventas',
} as const;

interface Asked extends RelationsQuestion {
  list: ListName;
}
const ask = (list: ListName, isPulled?: boolean): Asked => ({ list, status: lists[list], isPulled });

/** What the panel shows: its tab, and which agreements. */
export function usePanel() {
  const params = useParams<'ResellerPanelScreen'>();
  const [tab, setTab] = useState<keyof typeof tabs>(params.type ?? 'suppliers');
  const [asked, setAsked] = useState<Asked | undefined>(() => ask('active'));
  useArrivals(params, ['type', 'initActive', 'initPending', 'initFinished'], (wishes) => {
    if (wishes.type) setTab(wishes.type);
    const list =
      (wishes.initActive && 'active') ||
      (wishes.initPending && 'pending') ||
      (wishes.initFinished && 'finished');
    setAsked(list ? ask(list) : undefined);
  });
  return {
    tab,
    setTab,
    list: asked?.list,
    choose: (list: ListName) => setAsked(ask(list)),
    refresh: () => asked && setAsked(ask(asked.list, true)),
    ...useRelations(asked),
  };
}
export type Panel = ReturnType<typeof usePanel>;

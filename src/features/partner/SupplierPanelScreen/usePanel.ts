/*
 * Holds the panel's tab, list and question for the agreements, and adjusts them when the user
 * arrives with new route parameters. `useRelations` gets the question, and its result is returned
 * together with the state.
 */
import { useState } from 'react';
import { useParams } from '~/navigation/useParams';
import { useArrivals } from '../shared/panel/useArrivals';
import { useRelations, type RelationsQuestion } from '../shared/panel/useRelations';

export const tabs = { resellers: 'Revendedores', profile: 'Mi perfil', sales: 'Ventas' } as const;

export type ListName = 'active' | 'finished';

interface Wishes {
  initActive?: boolean;
  initFinished?: boolean;
}
/**
 * Active wins if both are wished for. The last step turns false into undefined, so that "no wish"
 * has a single value.
 */
const listOf = ({ initActive, initFinished }: Wishes): ListName | undefined =>
  (initActive && 'active') || (initFinished && 'finished') || undefined;

/** What the panel shows: its tab, and which agreements. */
export function usePanel() {
  const params = useParams<'SupplierPanelScreen'>();
  const [tab, setTab] = useState<keyof typeof tabs>('resellers');
  const [list, setList] = useState(() => listOf(params));
  const [asked, setAsked] = useState<RelationsQuestion>({});
  useArrivals(params, ['initActive', 'initFinished', 'refresh'], (wishes) => {
    const wanted = listOf(wishes);
    // Whoever only wants the agreements anew leaves what was chosen.
    if (wanted) {
      setTab('resellers');
      setList(wanted);
    }
    // A new object on each arrival, so the state changes even if the question before was also
    // empty.
    setAsked({});
  });
  return {
    tab,
    setTab,
    list,
    setList,
    refresh: () => setAsked({ isPulled: true }),
    ...useRelations('supplier', asked),
  };
}
export type Panel = ReturnType<typeof usePanel>;

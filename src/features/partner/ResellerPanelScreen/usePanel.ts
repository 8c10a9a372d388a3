/*
 * Keeps the selected tab, the list being asked for and the search text, and loads the agreements
 * through useRelations. Changing `asked` is what leads to another question; navigation parameters
 * that arrive later change the tab and the list together.
 */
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
/**
 * The list's name becomes the statuses to ask for, and the name stays in the question so that
 * `list` can be read back from it.
 */
const ask = (list: ListName, isPulled?: boolean): Asked => ({ list, status: lists[list], isPulled });

/** What the panel shows: its tab, and which agreements. */
export function usePanel() {
  const params = useParams<'ResellerPanelScreen'>();
  const [tab, setTab] = useState<keyof typeof tabs>(params.type ?? 'suppliers');
  const [asked, setAsked] = useState<Asked | undefined>(() => ask('active'));
  const [typed, setTyped] = useState('');
  /** Another list begins with all of its suppliers. */
  const show = (list?: ListName) => {
    setTyped('');
    setAsked(list && ask(list));
  };
  // If several wishes arrive at once, active wins over pending and pending over finished. An
  // explicit `type` decides the tab even then.
  useArrivals(params, ['type', 'initActive', 'initPending', 'initFinished'], (wishes) => {
    const wanted =
      (wishes.initActive && 'active') ||
      (wishes.initPending && 'pending') ||
      (wishes.initFinished && 'finished') ||
      undefined;
    // Whoever is led to a list finds it in view.
    setTab(wishes.type ?? (wanted ? 'suppliers' : tab));
    show(wanted);
  });
  return {
    tab,
    setTab,
    list: asked?.list,
    show,
    typed,
    setTyped,
    // Builds a new question for the same list, marked as pulled. It bypasses `show`, so the search
    // text stays.
    refresh: () => asked && setAsked(ask(asked.list, true)),
    ...useRelations('reseller', asked),
  };
}
export type Panel = ReturnType<typeof usePanel>;

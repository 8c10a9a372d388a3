import { useState } from 'react';
import type { Routes } from '~/navigation/routes';
import { useParams } from '~/navigation/useParams';
import { useArrivals } from './useArrivals';

/** The pages of which a link or another page can open a certain tab: `navigate('Social', { tab: 'followers' })`. */
type PageWithTabs = 'ClosetDetailScreen' | 'MyProducts' | 'MyPurchases' | 'Sales' | 'Social';
type TabOf<Name extends PageWithTabs> = NonNullable<Routes[Name]>['tab'];

/**
 * The open tab of such a page. It is undefined until one is named or the user chooses one. `times` counts how often the
 * open page was sent to a tab: as the `key` of its content it lets the content start anew.
 */
export function useTab<Name extends PageWithTabs>() {
  const params = useParams<Name>() as { tab?: TabOf<Name> };
  const [{ tab, times }, lead] = useState({ tab: params.tab, times: 0 });
  useArrivals(params, ['tab'], (wish) => lead({ tab: wish.tab, times: times + 1 }));
  return { tab, times, open: (next: TabOf<Name>) => lead({ tab: next, times }) };
}

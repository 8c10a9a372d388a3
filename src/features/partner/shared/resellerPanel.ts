import { navigate, resetTo } from '~/navigation/navigation';

type ListParam = 'initActive' | 'initPending' | 'initFinished';

/**
 * The params that choose a list of the reseller's panel. All three have to be set, because `navigate` merges them
 * into the params of an open panel.
 */
export const onList = (list?: ListParam) => ({
  initActive: list === 'initActive',
  initPending: list === 'initPending',
  initFinished: list === 'initFinished',
});

export const openResellerPanel = (list: ListParam) => navigate('ResellerPanelScreen', onList(list));

/** Opens the panel for a user who has just become a reseller, and closes the pages of her training. */
export const beginInPanel = () =>
  resetTo({ name: 'Root' }, { name: 'ResellerPanelScreen', params: onList('initActive') });

import { navigate, resetTo } from '~/navigation/navigation';

type ListParam = 'initActive' | 'initPending' | 'initFinished';

/** Which of its lists the reseller's panel shows. All are named: what is left out would stay as it was. */
export const onList = (list?: ListParam) => ({
  initActive: list === 'initActive',
  initPending: list === 'initPending',
  initFinished: list === 'initFinished',
});

export const openResellerPanel = (list: ListParam) => navigate('ResellerPanelScreen', onList(list));

/** For who has just become a reseller: nothing of her training lies under her panel. */
export const beginInPanel = () =>
  resetTo({ name: 'Root' }, { name: 'ResellerPanelScreen', params: onList('initActive') });

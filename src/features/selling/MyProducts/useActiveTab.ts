import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect } from 'react';
import type { Routes } from '~/navigation/routes';
import { useParams } from '~/navigation/useParams';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { setStateActiveTab } from '~/state/profile/ownProductCreators';
import type { MyProductsTab } from '~/state/profile/tabs';

/**
 * The open tab. The store keeps it, also for the next visit. If the page is opened with a tab in its params, that one
 * replaces it.
 */
export function useActiveTab(): MyProductsTab {
  const navigation = useNavigation<NavigationProp<Routes, 'MyProducts'>>();
  const dispatch = useAppDispatch();
  const { tab } = useParams<'MyProducts'>();
  const active = useAppSelector(({ profile }) => profile.activeTab);
  useEffect(() => {
    if (!tab) return;
    dispatch(setStateActiveTab(tab));
    navigation.setParams({ tab: undefined });
  }, [dispatch, navigation, tab]);
  return tab ?? active;
}

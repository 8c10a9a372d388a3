import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { usePages } from '~/blocks/pages/usePages';
import type { Routes } from '~/navigation/routes';
import { useParams } from '~/navigation/useParams';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { postedComment } from '~/state/tickets/creators';
import { getUserTickets } from '~/state/users/creators';

/**
 * The user's tickets, from the store. They are loaded again if the page is opened with `shouldRefresh`, or if she has
 * changed a ticket since (`didComment`).
 */
export function useTickets() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<Routes, 'MyRequests'>>();
  const { shouldRefresh = false } = useParams<'MyRequests'>();
  const didComment = useAppSelector(({ tickets }) => tickets.didComment);
  const user = useAppSelector(({ auth }) => auth.user);
  const tickets = useAppSelector((state) => state.user.tickets.requests);
  const load = () => {
    navigation.setParams({ shouldRefresh: false });
    dispatch(postedComment(false));
    return dispatch(getUserTickets(user!));
  };
  const held = tickets?.length ?? 0;
  const pages = usePages({
    ask: load,
    hasMore: () => false,
    held,
    size: held,
    isKept: !shouldRefresh && !didComment,
  });
  // The server sends all tickets at once, so there is no next page.
  return { tickets, pages: { ...pages, more: () => undefined } };
}

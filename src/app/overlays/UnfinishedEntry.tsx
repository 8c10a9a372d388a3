import { currentRoute } from '~/navigation/navigation';
import { LeaveModal } from '~/ui/dialogs/LeaveModal';
import { useWayOut } from './useWayOut';

/** The user can leave these pages without being asked, because there is little to type again. */
const pagesToLeaveFreely = ['LoginOrRegister', 'Login'];

/**
 * Asks the user before a link or a push message closes any other page of `Auth`, such as a step of her registration or
 * a page for a new password.
 */
export function UnfinishedEntry() {
  const way = useWayOut('Auth', () => !pagesToLeaveFreely.includes(currentRoute()?.name ?? ''), true);
  return (
    <LeaveModal
      {...way}
      title="Todavía no terminaste"
      message="Si salís ahora, vas a tener que empezar este paso de nuevo."
      stayText="SEGUIR ACÁ"
    />
  );
}

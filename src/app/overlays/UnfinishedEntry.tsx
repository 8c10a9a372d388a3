import { currentRoute } from '~/navigation/navigation';
import { LeaveModal } from '~/ui/dialogs/LeaveModal';
import { useWayOut } from './useWayOut';

/** Nothing was typed there that isn't typed again at once. */
const doors = ['LoginOrRegister', 'Login'];

/** Asks before a notice takes somebody away from a registration, or from the code that she is waiting for. */
export function UnfinishedEntry() {
  const way = useWayOut('Auth', () => !doors.includes(currentRoute()?.name ?? ''), true);
  return (
    <LeaveModal
      {...way}
      title="Todavía no terminaste"
      message="Si salís ahora, vas a tener que empezar este paso de nuevo."
      stayText="SEGUIR ACÁ"
    />
  );
}

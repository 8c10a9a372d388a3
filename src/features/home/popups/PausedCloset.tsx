import { useEffect, useState } from 'react';
import dayjs from '~/base/dayjs';
import { hasRole } from '~/base/roles';
import { navigate } from '~/navigation/navigation';
import { closetSeen } from '~/state/auth/accountFamilies';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { useModalWhile } from '~/state/modal/useModalWhile';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';

const today = () => dayjs().format('YYYY-MM-DD');

/**
 * When the app starts, reminds a seller that her closet is paused. Not on the day on which she has paused it, and only
 * once a day.
 */
export function PausedCloset({ atHome }: { atHome: boolean }) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.userDetails);
  const pausedOn = useAppSelector(({ auth }) => auth.pausedOn);
  const [atStart] = useState(() => ({ user, wasPaused: !!pausedOn && pausedOn < today() }));
  const [isRead, setRead] = useState(false);
  // Until the server has responded, the store has the record from the last time that the app was open.
  const isKnown = user !== atStart.user;
  const isPaused = isKnown && hasRole(user, 'ROLE_VACATION');
  useEffect(() => {
    if (isKnown) dispatch(closetSeen({ pausedOn: isPaused ? today() : null }));
  }, [isKnown, isPaused, dispatch]);

  const visible = useModalWhile('vacationModal', atStart.wasPaused && isPaused && !isRead && atHome);
  return (
    <ConfirmModal
      visible={visible}
      title="Tu vestidor está pausado"
      message="Queres activarlo y que tus productos vuelvan a estar a la venta?"
      onConfirm={() => {
        setRead(true);
        navigate('editInfo', { toSwitches: true });
      }}
      onCancel={() => setRead(true)}
    />
  );
}

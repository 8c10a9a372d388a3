/*
 * Offers a switch that, after a confirmation, disables the user's account and then signs her out.
 * Turning the switch only opens the dialog; `close` sends the request through `useSending` and
 * dispatches `logout` only if it succeeded.
 */
import { useState } from 'react';
import { hasRole } from '~/base/roles';
import { useSending } from '~/blocks/sending/useSending';
import { setDisabledUser } from '~/state/auth/accountCreators';
import { setDisabledUserBuying } from '~/state/auth/accountFamilies';
import { logout } from '~/state/auth/logout';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { SwitchRow } from './SwitchRow';

/**
 * Shown instead of the general failure text when the last action matches `setDisabledUserBuying`.
 */
const ordersOpen = {
  message: 'No podés eliminar tu cuenta porque tenés al menos 1 compra o 1 venta pendiente',
};

export function CloseAccountSwitch() {
  const dispatch = useAppDispatch();
  const isClosing = useAppSelector(({ auth }) => hasRole(auth.userDetails, 'ROLE_DISABLED'));
  const [isAsked, setAsked] = useState(false);
  const { send } = useSending();

  const close = async () => {
    // The dialog closes before the request starts. From here the switch follows the stored role
    // again, so a failed request leaves it off.
    setAsked(false);
    const isDone = await send('eliminar tu cuenta', setDisabledUser(), {
      failure: (last) => (setDisabledUserBuying.match(last) ? ordersOpen : undefined),
    });
    if (isDone) dispatch(logout());
  };
  return (
    <>
      <SwitchRow
        text="Eliminar mi Zudevovo"
        value={isAsked || isClosing}
        onSwitch={() => !isClosing && setAsked(true)}
      />
      <ConfirmModal
        visible={isAsked}
        title={'Qué lástima!\nEstás eliminando tu cuenta en Molbrani.'}
        message="Se borrarán tus productos y pedidos. Estás segura?"
        confirmText="Si, Eliminar mi cuenta"
        cancelText="Cancelar, me arrepentí"
        onConfirm={close}
        onCancel={() => setAsked(false)}
      />
    </>
  );
}

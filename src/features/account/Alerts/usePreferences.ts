/*
 * Lays the user's own choices over the preferences held in the store, so that a switch moves
 * before the server has answered.
 */
import { useState } from 'react';
import type { NotificationPreferences } from '~/base/records/account';
import { useSending } from '~/blocks/sending/useSending';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { updateCommunicationPreference } from '~/state/profile/creators';

const problem = {
  title: 'Error',
  message: 'Hubo un problema actualizando la configuración. Por favor intenta nuevamente más tarde.',
};

/** Saves each switch as soon as it is pressed. If the request fails, the switch shows the server's value again. */
export function usePreferences() {
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ auth }) => auth.statsPrivate?.communicationsPreferences);
  // Has just the switches pressed since the page was opened. After a success the choice stays here
  // and goes on covering the value in the store.
  const [chosen, setChosen] = useState<Partial<NotificationPreferences>>({});
  const { send } = useSending();

  const change = async (preference: keyof NotificationPreferences, value: boolean) => {
    // Builds on the latest state, so that two switches pressed in quick succession don't undo each
    // other.
    setChosen((others) => ({ ...others, [preference]: value }));
    const request = updateCommunicationPreference({ communicationsPreferences: { [preference]: value } });
    // A truthy result means that the change was saved. What follows is for a failure.
    if (await send('cambiar tus notificaciones', request, { failure: problem })) return;
    // Comes before the choice is dropped, because a request without an answer may still have
    // reached the server. The switch then goes straight to the value just loaded.
    await dispatch(callStatsPrivate());
    setChosen((others) => ({ ...others, [preference]: undefined }));
  };
  // Dropped choices are still there as undefined. Spread over `held` they would hide the server's
  // value, and the switch would show as off.
  const wishes = Object.entries(chosen).filter(([, value]) => value !== undefined);
  return { preferences: { ...held, ...Object.fromEntries(wishes) }, change };
}

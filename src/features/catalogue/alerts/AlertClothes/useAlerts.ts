import { useEffect, useEffectEvent, useState } from 'react';
import type { SavedSearchAlert } from '~/base/records/alert';
import { alertsService } from '~/state/alerts/service';
import type { Failure } from '~/state/core/client';
import { useAppSelector } from '~/state/hooks';
import { useErrorDialog } from '~/blocks/useErrorDialog';

/** The user's alerts: loaded when the page opens and after each change. */
export function useAlerts() {
  const user = useAppSelector(({ auth }) => auth.user);
  const error = useErrorDialog();
  const [alerts, setAlerts] = useState<SavedSearchAlert[]>();
  const [loading, setLoading] = useState(true);

  const ask = (change: Promise<unknown> = Promise.resolve()) =>
    change
      .then(() => alertsService.getAlerts(user))
      .then(({ data }) => setAlerts(data))
      .catch(({ status }: Failure) => {
        console.log('Alerts failed with status: ', status);
        error.show();
      })
      .finally(() => setLoading(false));
  const open = useEffectEvent(() => ask());
  useEffect(() => void open(), []);

  /** Loads them again, after the change that is under way. */
  const load = (change?: Promise<unknown>) => {
    setLoading(true);
    return ask(change);
  };
  return { alerts, loading, load, errorDialog: error.dialog };
}

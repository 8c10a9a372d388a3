/*
 * Loads a user's alerts and reloads them after a change, so the list shown is the server's and is
 * never patched locally. Both paths run through `follow`, which ends the loading and then stores
 * the list or shows an error.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { SavedSearchAlert } from '~/base/records/alert';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { alertsService } from '~/state/alerts/service';
import { list } from '~/state/core/body';
import { ask, isFailure, type Asked } from '~/state/core/request';
import { useAppSelector } from '~/state/hooks';

type Change = Parameters<typeof ask>[0];

/** Makes the change, if there is one, and loads the list anew. */
async function alertsAfter(user: number | null, change?: Change): Promise<Asked<SavedSearchAlert[]>> {
  const changed = change && (await ask(change));
  // A failed change is passed on without a body and the list isn't requested. `follow` then keeps
  // the alerts it had and shows the error.
  if (changed && isFailure(changed)) return { meta: changed.meta };
  return ask(() => alertsService.getAlerts(user), list);
}

/** The user's alerts: loaded when the page opens and after each change. */
export function useAlerts() {
  const user = useAppSelector(({ auth }) => auth.user);
  const error = useErrorDialog();
  const [alerts, setAlerts] = useState<SavedSearchAlert[]>();
  const [loading, setLoading] = useState(true);

  const follow = (change?: Change) =>
    alertsAfter(user, change).then((last) => {
      setLoading(false);
      if (last.body) setAlerts(last.body);
      else if (isFailure(last)) error.show();
    });
  // An effect event reads the current user without being a dependency, so the effect runs just on
  // opening.
  const open = useEffectEvent(() => follow());
  useEffect(() => void open(), []);

  const load = (change?: Change) => {
    setLoading(true);
    return follow(change);
  };
  return { alerts, loading, load, errorDialog: error.dialog };
}

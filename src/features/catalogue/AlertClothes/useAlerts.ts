import { useEffect, useEffectEvent, useState } from 'react';
import type { SavedSearchAlert } from '~/base/records/alert';
import { useSending } from '~/blocks/sending/useSending';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { alertsService } from '~/state/alerts/service';
import { list } from '~/state/core/body';
import { ask, isFailure, isRefused, type Asked } from '~/state/core/ask';
import { useAppSelector } from '~/state/hooks';

type Change = (user: number) => Promise<Asked<unknown>>;

/**
 * Sends the change, if there is one, and then loads the alerts again. It does so even if the server refuses the change,
 * because the alert may no longer exist.
 */
async function alertsAfter(user: number, change?: Change) {
  const changed = await change?.(user);
  if (changed && isFailure(changed) && !isRefused(changed)) return { failure: changed };
  const read = await ask(
    () => alertsService.getAlerts(user),
    (body) => list(body, 'filters'),
  );
  return { read, failure: [changed, read].find((one) => one && isFailure(one)) };
}

/** The user's alerts: loaded when the page opens and after each change. */
export function useAlerts() {
  const user = useAppSelector(({ auth }) => auth.user)!;
  const error = useErrorDialog();
  const { isSending, send } = useSending();
  const [alerts, setAlerts] = useState<SavedSearchAlert[]>();
  const [isLoading, setLoading] = useState(true);

  /** Resolves to what has failed, if anything has. */
  const read = (change?: Change) =>
    alertsAfter(user, change).then(({ read: now, failure }) => {
      // If the alerts can't be loaded, this removes the old list, which may no longer be right.
      if (now) setAlerts(now.body);
      return failure;
    });
  const follow = () =>
    read().then((failure) => {
      setLoading(false);
      if (failure) error.tell(failure);
    });
  const open = useEffectEvent(follow);
  useEffect(() => void open(), []);

  return {
    alerts,
    loading: isLoading || isSending,
    retry: () => {
      setLoading(true);
      void follow();
    },
    /** `what` is for `useSending`. */
    change: (what: string, change: Change) =>
      send(
        what,
        read(change).then((failure) => failure ?? { body: true }),
      ),
    errorDialog: error.dialog,
  };
}

import { useEffect, useState } from 'react';
import { apple } from '~/platform/apple';
import { heartbeatService } from '~/state/app/service';
import { record } from '~/state/core/body';
import { ask } from '~/state/core/ask';

/**
 * Whether the user can sign in with Google and with Apple. The server decides whether they are available. It is asked
 * again whenever `refreshKey` changes.
 */
export function useSocialSignIn(refreshKey?: unknown) {
  const [isOn, setOn] = useState(false);
  const [hasApple, setHasApple] = useState(false);
  useEffect(() => {
    let open = true;
    void ask(heartbeatService.getAppVersions, record).then(({ body }) => {
      // If the request failed, the buttons stay as they are.
      if (open && body) setOn(Boolean(body.social_login));
    });
    return () => {
      open = false;
    };
  }, [refreshKey]);
  useEffect(() => {
    apple.isSupported().then(setHasApple, () => undefined);
  }, []);
  return { google: isOn, apple: isOn && hasApple };
}

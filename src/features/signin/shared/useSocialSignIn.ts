import { useEffect, useState } from 'react';
import { apple } from '~/platform/apple';
import { heartbeatService } from '~/state/app/service';
import { record } from '~/state/core/body';
import { ask } from '~/state/core/ask';

/** Which social networks one may sign in with. The server's pulse says so; it is taken again when `moment` changes. */
export function useSocialSignIn(moment?: unknown) {
  const [isOn, setOn] = useState(false);
  const [hasApple, setHasApple] = useState(false);
  useEffect(() => {
    let open = true;
    void ask(heartbeatService.getAppVersions, record).then(({ body }) => {
      // Without an answer everything stays as it is.
      if (open && body) setOn(Boolean(body.social_login));
    });
    return () => {
      open = false;
    };
  }, [moment]);
  useEffect(() => {
    apple.isSupported().then(setHasApple, () => undefined);
  }, []);
  return { google: isOn, apple: isOn && hasApple };
}

import { useEffect, useState } from 'react';
import { apple } from '~/platform/apple';
import { heartbeatService } from '~/state/app/service';

/** Which social networks one may sign in with. The server's pulse says so; it is taken again when `moment` changes. */
export function useSocialSignIn(moment?: unknown) {
  const [isOn, setOn] = useState(false);
  const [hasApple, setHasApple] = useState(false);
  useEffect(() => {
    let open = true;
    heartbeatService.getAppVersions().then(
      ({ status, data }) => {
        if (open && status === 200 && data) setOn(Boolean(data.social_login));
      },
      // Without an answer everything stays as it is.
      () => undefined,
    );
    return () => {
      open = false;
    };
  }, [moment]);
  useEffect(() => {
    apple.isSupported().then(setHasApple, () => undefined);
  }, []);
  return { google: isOn, apple: isOn && hasApple };
}

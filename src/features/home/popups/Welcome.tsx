import { useEffect, useEffectEvent, useState } from 'react';
import type { CampaignRecord } from '~/base/records/home';
import { isWriting } from '~/platform/input';
import { isSignedIn } from '~/state/auth/selectors';
import { useAppSelector } from '~/state/hooks';
import { useModalWhile } from '~/state/modal/useModalWhile';
import { WelcomeCampaignModal } from './WelcomeCampaignModal';

/** How many seconds a guest can look around before the dialog opens. */
const LOOK_AROUND = 10;

/** The store has an empty record until the server has responded. */
const known = (campaign: Partial<CampaignRecord>) =>
  campaign.type_parameter === undefined ? undefined : (campaign as CampaignRecord);

/** Tells a guest once of the gifts for a first purchase and a first sale. */
export function Welcome({ atHome }: { atHome: boolean }) {
  const isGuest = !useAppSelector(isSignedIn);
  const buyer = useAppSelector(({ checkout }) => known(checkout.welcomeBuyerCampaign));
  const seller = useAppSelector(({ checkout }) => known(checkout.welcomeSellerCampaign));
  const [telling, setTelling] = useState<'later' | 'now' | 'done'>('later');
  if (telling === 'now' && !isGuest) setTelling('done');
  const open = useModalWhile('welcomeCampaign', telling === 'now' && atHome);

  const isWelcome = useEffectEvent(() => atHome && !isWriting() && !!(buyer || seller));
  const waits = isGuest && telling === 'later';
  useEffect(() => {
    if (!waits) return;
    let seconds = 0;
    const clock = setInterval(() => {
      seconds += 1;
      if (seconds >= LOOK_AROUND && isWelcome()) setTelling('now');
    }, 1000);
    return () => clearInterval(clock);
  }, [waits]);

  if (!(buyer || seller)) return null;
  return (
    <WelcomeCampaignModal
      open={open}
      onClose={() => setTelling('done')}
      welcomeBuyerCampaign={buyer}
      welcomeSellerCampaign={seller}
    />
  );
}

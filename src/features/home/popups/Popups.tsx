import { useEffect, useState, useSyncExternalStore } from 'react';
import type { CampaignRecord } from '~/base/records/home';
import { currentRoute, isOpen, navigationRef } from '~/navigation/navigation';
import { closePendingReviewPopUp } from '~/state/auth/accountFamilies';
import { isSignedIn } from '~/state/auth/selectors';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { addTypeModal, removeTypeModal } from '~/state/modal/slice';
import { useQueuedModal } from '~/state/modal/useQueuedModal';
import { PendingReviewModal } from './PendingReviewModal';
import { WelcomeCampaignModal } from './WelcomeCampaignModal';

/** What comes up by itself. It lies over all pages: on iOS a page that is not in view could not show it. */
export const Popups = () => (
  <>
    <Welcome />
    <PendingReview />
  </>
);

/** How long a guest looks around before she is told of the gifts, in milliseconds. */
const LOOK_AROUND = 10_000;

const watchPages = (changed: () => void) => navigationRef.addListener('state', changed);

/** Until the server has answered there is an empty record. */
const known = (campaign: Partial<CampaignRecord>) =>
  campaign.type_parameter === undefined ? undefined : (campaign as CampaignRecord);

function Welcome() {
  const isGuest = !useAppSelector(isSignedIn);
  const buyer = useAppSelector(({ checkout }) => known(checkout.welcomeBuyerCampaign));
  const seller = useAppSelector(({ checkout }) => known(checkout.welcomeSellerCampaign));
  // Its way to the sign-in would throw away what she has typed there.
  const isSigningIn = useSyncExternalStore(watchPages, () => isOpen('Auth'));
  const [open, setOpen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOpen(true), LOOK_AROUND);
    return () => clearTimeout(timer);
  }, []);
  if (!isGuest || !(buyer || seller)) return null;
  return (
    <WelcomeCampaignModal
      open={open && !isSigningIn}
      onClose={() => setOpen(false)}
      welcomeBuyerCampaign={buyer}
      welcomeSellerCampaign={seller}
    />
  );
}

function PendingReview() {
  const dispatch = useAppDispatch();
  const orderId = useAppSelector(({ auth }) => auth.statsPrivate?.pending_review?.id);
  const isDue = useAppSelector(({ auth }) => orderId !== undefined && orderId !== auth.ratedId);
  const { visible } = useQueuedModal('pendingReviewModal');
  // She is asked on the home page, not in the middle of something else.
  const atHome = useSyncExternalStore(watchPages, () => currentRoute()?.name === 'Home');
  useEffect(() => {
    // It leaves the queue with its reason, be that an answer of hers or of the server: others wait behind it.
    if (!isDue) dispatch(removeTypeModal({ payload: 'pendingReviewModal' }));
    else if (atHome) dispatch(addTypeModal({ payload: 'pendingReviewModal' }));
  }, [dispatch, isDue, atHome]);
  if (orderId === undefined) return null;
  return (
    <PendingReviewModal
      key={orderId}
      orderId={orderId}
      visible={visible}
      onClose={() => void dispatch(closePendingReviewPopUp({ orderId }))}
    />
  );
}

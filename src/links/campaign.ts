import { setUtmData } from '../state/auth/accountFamilies';
import { isSignedIn } from '../state/auth/selectors';
import { ask } from '../state/core/ask';
import type { AppThunk } from '../state/store';
import { userService } from '../state/users/service';

/**
 * Notes the campaign that a link comes from: a member's is sent at once, a guest's kept until she signs in or
 * registers. The values stay as they are written.
 */
export const captureCampaign =
  (link: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const pairs = [...link.matchAll(/[?&]([^=#?&]+)=([^&#]*)/g)].map(([, name, value]) => [name, value]);
    const said = Object.fromEntries(pairs) as Record<string, string | undefined>;
    const campaign = { source: said.utm_source, medium: said.utm_medium, campaign: said.utm_campaign };
    if (!Object.values(campaign).some(Boolean)) return;
    if (!isSignedIn(getState())) {
      dispatch(setUtmData({ payload: campaign }));
      return;
    }
    // When it fails nobody is told, and it isn't sent again.
    await ask(() => userService.sendUtmData(campaign));
  };

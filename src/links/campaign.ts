import { setUtmData } from '../state/auth/accountFamilies';
import { isSignedIn } from '../state/auth/selectors';
import { ask } from '../state/core/ask';
import type { AppThunk } from '../state/store';
import { userService } from '../state/users/service';

/**
 * Records the marketing campaign that a link belongs to. For a member it is sent to the server at once, for a guest it
 * is stored until she signs in or registers. The values aren't URL-decoded.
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
    // A failure is ignored: the user isn't told, and the request isn't repeated.
    await ask(() => userService.sendUtmData(campaign));
  };

/*
 * Loads the app's settings and lets `reasonsOf` pick one list of motives from their `partner`
 * part. Each entry becomes a `Reason`: its key is the `value` and its text the `name`.
 */
import type { Motives, PartnerMotiveLists } from '~/base/records/partner';
import { useAnswer } from '~/blocks/useAnswer';
import { authService } from '~/state/auth/service';
import { ask } from '~/state/core/ask';
import { record } from '~/state/core/body';

export interface Reason {
  /**
   * `useParting` sends this as the reason, without the `name`.
   */
  value: string;
  name: string;
}

/** Loads the reasons that the member can choose from, in the server's order. */
export const useReasons = (reasonsOf: (lists: PartnerMotiveLists) => Motives) =>
  useAnswer('all', async () => {
    const { body } = await ask(authService.getSettings, (settings): Reason[] =>
      Object.entries(reasonsOf(record(settings, 'partner').partner)).map(([value, name]) => ({
        value,
        name,
      })),
    );
    return body;
  });

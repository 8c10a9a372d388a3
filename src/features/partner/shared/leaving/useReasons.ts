import type { Motives, PartnerMotiveLists } from '~/base/records/partner';
import { useAnswer } from '~/blocks/useAnswer';
import { authService } from '~/state/auth/service';
import { ask } from '~/state/core/ask';
import { record } from '~/state/core/body';

export interface Reason {
  value: string;
  name: string;
}

/** What the server's settings offer to choose from, in their order. */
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

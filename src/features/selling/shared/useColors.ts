import type { ColorRecord } from '~/base/records/catalogue';
import { useAnswer, type Answered } from '~/blocks/useAnswer';
import { catalogService } from '~/state/category/service';
import { ask } from '~/state/core/ask';
import { list } from '~/state/core/body';

/** Every colour, for a product that is on sale already. */
export const useColors = (): Answered<ColorRecord[]> =>
  useAnswer(
    'colors',
    async () => (await ask(catalogService.getColors, (body) => list(body, 'name', 'hex'))).body,
  );

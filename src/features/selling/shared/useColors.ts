import type { ColorRecord } from '~/base/records/catalogue';
import { useAnswer, type Answered } from '~/blocks/useAnswer';
import { catalogService } from '~/state/category/service';
import { ask } from '~/state/core/ask';
import { list } from '~/state/core/body';

/** Loads all colours, to edit a published product. An empty list counts as a failure. */
export const useColors = (): Answered<ColorRecord[]> =>
  useAnswer('colors', async () => {
    const { body } = await ask(catalogService.getColors, (colors) => list(colors, 'name', 'hex'));
    return body?.length ? body : undefined;
  });

import type { UseStillPage } from './stillPage.types';

/** Nothing to do: on a phone a finger that drags something doesn't scroll. */
export const useStillPage: UseStillPage = () => undefined;

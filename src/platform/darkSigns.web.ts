import type { UseDarkSigns } from './darkSigns.types';

/** A browser writes them outside the page. */
export const useDarkSigns: UseDarkSigns = () => undefined;

import type { UseDarkSigns } from './darkSigns.types';

/** Nothing to do: a browser page has no status bar. */
export const useDarkSigns: UseDarkSigns = () => undefined;

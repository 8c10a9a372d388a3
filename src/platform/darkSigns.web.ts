import type { UseDarkSigns, UseSignsOption } from './darkSigns.types';

/** Nothing to do: a browser page has no status bar. */
export const useDarkSigns: UseDarkSigns = () => undefined;

const none = {};
export const useSignsOption: UseSignsOption = () => none;

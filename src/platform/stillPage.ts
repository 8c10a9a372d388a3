import type { UseStillPage } from './stillPage.types';

/** Phones give a finger to one of the two by themselves. */
export const useStillPage: UseStillPage = () => undefined;

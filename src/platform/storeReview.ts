/*
 * Checks for the dialog before requesting it, so false means that nothing was requested.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { AskForRating } from './storeReview.types';

export const askForRating: AskForRating = async () => {
  if (!(await isAvailableAsync())) return false;
  await requestReview();
  return true;
};

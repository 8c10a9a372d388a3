/*
 * Answers false without asking, so callers need no check for the web.
 */
import type { AskForRating } from './storeReview.types';

export const askForRating: AskForRating = async () => false;

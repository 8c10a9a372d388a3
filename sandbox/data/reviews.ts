/*
 * Stores reviews with the users who receive them and averages their stars, where no reviews give
 * null instead of 0.
 */
import type { Market, Review, User } from './model';

export const averageStars = ({ reviews }: User) =>
  reviews.length ? reviews.reduce((sum, { stars }) => sum + stars, 0) / reviews.length : null;

export function addReview(
  market: Market,
  given: Pick<Review, 'author' | 'receivers' | 'stars' | 'text'> & Partial<Review>,
): Review {
  const review = {
    id: market.newId(),
    censored: false,
    answer: null,
    answerCensored: false,
    at: new Date(),
    ...given,
  };
  // All receivers share one object, so a later change to it shows for each of them. The last added
  // comes first.
  for (const { reviews } of review.receivers) reviews.unshift(review);
  return review;
}

import type { User } from './model';

export const averageStars = ({ reviews }: User) =>
  reviews.length ? reviews.reduce((sum, { stars }) => sum + stars, 0) / reviews.length : null;

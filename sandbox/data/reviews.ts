import type { User } from './users';

export interface Review {
  id: number;
  author: User;
  receiver: User;
  /** 1 to 5. */
  stars: number;
  text: string;
  censored: boolean;
  answer: string | null;
  answerCensored: boolean;
  at: Date;
}

export const averageStars = ({ reviews }: User) =>
  reviews.length ? reviews.reduce((sum, { stars }) => sum + stars, 0) / reviews.length : null;

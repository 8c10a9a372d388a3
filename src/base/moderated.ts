import type { ReviewRecord } from './records/catalogue';
import type { CommentRecord } from './records/comment';

// What people wrote, or what stands in its place once the moderators have hidden it.

export const commentText = ({ censored, comment }: Pick<CommentRecord, 'censored' | 'comment'>): string =>
  censored
    ? '**El comentario fue moderado por no cumplir con las políticas del sitio. De detectarse mas de un caso tu cuenta sera dada de baja.**'
    : comment;

/** In quotes, unless a page asks for none. */
export const reviewText = ({ censored_review, review }: ReviewRecord, quote = '"'): string =>
  censored_review
    ? '**La calificación fue moderada por no cumplir con las políticas del sitio.**'
    : `${quote}${review}${quote}`;

/** What the seller answered to a review. */
export const answerText = ({ censored_answer, answer }: ReviewRecord, quote = '"'): string =>
  censored_answer
    ? '**La respuesta fue moderada por no cumplir con las políticas del sitio.**'
    : `${quote}${answer}${quote}`;

import type { ReviewRecord } from './records/catalogue';
import type { CommentRecord } from './records/comment';

// The texts of comments, reviews and their answers. If the moderators have hidden one, the user reads why
// instead.

export const commentText = ({ censored, comment }: Pick<CommentRecord, 'censored' | 'comment'>): string =>
  censored
    ? '**El comentario fue moderado por no cumplir con las políticas del sitio. De detectarse mas de un caso tu cuenta sera dada de baja.**'
    : comment;

/** The review between two `quote`s; pass "" for none. Empty if the buyer has only given stars. */
export function reviewText({ censored_review, review }: ReviewRecord, quote = '"'): string {
  if (censored_review) return '**La calificación fue moderada por no cumplir con las políticas del sitio.**';
  return review ? `${quote}${review}${quote}` : '';
}

/** The seller's answer to a review, between two `quote`s. */
export const answerText = ({ censored_answer, answer }: ReviewRecord, quote = '"'): string =>
  censored_answer
    ? '**La respuesta fue moderada por no cumplir con las políticas del sitio.**'
    : `${quote}${answer}${quote}`;

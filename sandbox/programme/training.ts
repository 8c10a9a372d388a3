/*
 * Takes a reseller through a course of videos and a test of multiple-choice questions. The member
 * keeps the number of videos watched and whether a test was failed, and the user's role says
 * whether she may take the test. Passing replaces that role by the one for waiting on a match;
 * failing sets the videos back to the start and leaves the role, so she can try again.
 */
import type {
  TrainingEvaluationRecord,
  TrainingProgressRecord,
  TrainingQuestionRecord,
} from '~/base/records/partner';
import { refuse } from '../core/refuse';
import type { Market, Member } from '../data/model';
import { suppliersNear } from './members';
import { isIn, moveOn } from './roles';

const videos = [
  { title: 'Qué es ZAR EDU y cómo se gana', idPortrait: 'zaredu-1-bienvenida' },
  { title: 'Recibir y cuidar las prendas', idPortrait: 'zaredu-2-prendas' },
  { title: 'Fotos y precios que venden', idPortrait: 'zaredu-3-fotos' },
  { title: 'La relación con tu vendedor', idPortrait: 'zaredu-4-vendedor' },
];
const description =
  'En cuatro videos cortos te contamos cómo recibir prendas, publicarlas y acompañar a tus vendedores. Al final hay unas preguntas.';

/** `right` is the index of the right option. */
const questions: (TrainingQuestionRecord & { right: number })[] = [
  {
    question: 'Cuántas prendas tenés que poder recibir?',
    options: ['Al menos 10', 'Al menos 50', 'Las que quiera'],
    right: 1,
  },
  {
    question: 'Quién aprueba el precio de cada prenda?',
    options: ['El vendedor, por el chat', 'MOLBRANI', 'Nadie'],
    right: 0,
  },
  {
    question: 'Por dónde hablás con tu vendedor?',
    options: ['Por teléfono', 'Por redes sociales', 'Por el chat de ZAR EDU'],
    right: 2,
  },
];
export const rightAnswers = questions.map(({ right }) => right);
/**
 * Leaves out `right`, so the questions go out without their answers.
 */
export const questionRecords = questions.map(({ question, options }) => ({ question, options }));

/**
 * `watched` is a count from the start of the list: 2 means that the first two videos are done.
 */
export const progressOf = ({ watched, trainingFailed }: Member): TrainingProgressRecord => ({
  videos: { description, videos },
  progress: videos.slice(0, watched).map(({ idPortrait }) => idPortrait),
  completed: watched >= videos.length,
  trainingFailed,
});

/** Marks the video at `index` as watched, or goes back to it. */
export function watch(member: Member, index: number, advance: 'next' | 'back') {
  // Going on from index 1 makes the count 2; going back to index 1 makes it 1, so that video is
  // open again.
  const watched = advance === 'next' ? index + 1 : index;
  if (watched > videos.length) throw refuse(400, 'There is no such video');
  member.watched = watched;
}

/** Checks the answers. After a single wrong one the reseller has to repeat the training. */
export function evaluate(market: Market, member: Member, answers: number[]): TrainingEvaluationRecord {
  if (!isIn(member.user, 'ROLE_RESELLER_PENDING_EVALUATION'))
    throw refuse(403, 'This user has no evaluation to take');
  // Needed before `every`, which would approve an empty list of answers.
  if (answers.length !== questions.length) throw refuse(400, 'Every question has one answer');
  const approved = answers.every((answer, i) => answer === rightAnswers[i]);
  if (approved) moveOn(member.user, 'ROLE_RESELLER_PENDING_EVALUATION', 'ROLE_RESELLER_PENDING_MATCH');
  else Object.assign(member, { watched: 0, trainingFailed: true });
  return { approved, hasMatches: approved && suppliersNear(market, member).length > 0 };
}

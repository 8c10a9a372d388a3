/*
 * Follows a reseller through the training: the videos, the questions and the result, plus the page
 * shown during a review. Each test logs in as a user at a certain stage and opens the screen
 * there. Failures are set for one request at a time, so each test can show the error first and
 * then succeed by repeating the same step.
 */
import { screen } from '@testing-library/react-native';
import { arrivesAt, press, pressOn, withScreen } from '~/testing/app';

const { sandbox, sent, enter, open } = withScreen('ResellerTrainingScreen');

const VIDEOS = '*/trainings/videos';
const QUESTIONS = '*/trainings/questions';
/**
 * Loading and sending use the same path, so the method decides which of the two fails.
 */
const fail = (path: string, method: string, rule: object) => sandbox.answerOnce(path, { method, ...rule });
const button = (name: string) => screen.findByRole('button', { name });

/** Answers the questions with the options at these indexes, but doesn't send the answers. */
async function choose(...options: number[]) {
  // One question is shown at a time, so each index picks among the radios that are on the screen
  // at that moment.
  for (const [i, option] of options.entries()) {
    const row = (await screen.findAllByRole('radio'))[option]!;
    await pressOn(row);
    // Stops before the last button, so that a test can set up a failure before it presses
    // 'FINALIZAR'.
    if (i < options.length - 1) await press('SIGUIENTE');
  }
}
async function openQuestions() {
  await enter('reseller-trained');
  await open({ evaluation: true });
  await button('Responder preguntas');
  await press('Responder preguntas');
}

test('a user who has failed the evaluation can skip the videos, and sees an error if a step fails', async () => {
  await enter('reseller-failed');
  await open({ evaluation: true });
  await screen.findByText(/^1\. /);
  // Moving between videos is a request too, and here it gets no response.
  await fail(VIDEOS, 'POST', { status: 'cut' });
  await press('SIGUIENTE');
  await screen.findByText(/^Algo salió mal/);
  await press('OK');
  // A failed step must leave the user at the same video.
  screen.getByText(/^1\. /);
  await press('SIGUIENTE');
  await screen.findByText(/^2\. /);
  // The second of four videos: (1 + 1) / 4 = 50%. One of the four is recorded as finished, so
  // three are left.
  screen.getByText('50%');
  screen.getByText('Te faltan 3 videos para completar la capacitación');
  await press('ANTERIOR');
  await screen.findByText(/^1\. /);
  const last = (await sent('/trainings/videos')).at(-1);
  // The step back from the second video sends the index of the first.
  expect(last).toEqual({ index: 0, advance: 'back' });
});

test.each<[string, object]>([
  ['there is no response', { status: 'cut' }],
  ['the server fails', { status: 500, body: {} }],
  [
    'the list is empty',
    { body: { videos: { description: '', videos: [] }, progress: [], completed: false } },
  ],
])('videos and questions can be loaded again when %s', async (_, rule) => {
  // Both rules are set before the screen opens. The one for the questions stays unused until they
  // are loaded for the first time, after the videos.
  await fail(VIDEOS, 'GET', rule);
  await fail(QUESTIONS, 'GET', rule);
  await enter('reseller-trained');
  await open({ evaluation: true });
  await button('Reintentar');
  await press('Reintentar');
  await button('Responder preguntas');
  await press('Responder preguntas');
  await button('Reintentar');
  await press('Reintentar');
  await screen.findAllByRole('radio');
});

test('a wrong answer starts the training again', async () => {
  await openQuestions();
  // Goes back with the second question answered but nothing sent, and then answers all three from
  // the first one again.
  await choose(1, 0);
  await press('ANTERIOR');
  await screen.findByText(/^1\. /);
  expect(screen.getAllByRole('radio', { checked: false })).toHaveLength(3);
  await choose(1, 0, 1);
  await fail(QUESTIONS, 'POST', { status: 500, body: {} });
  await press('FINALIZAR');
  await screen.findByText(/^Algo salió mal/);
  await press('OK');
  await press('FINALIZAR');
  await screen.findByText('UPS! No pasaste la evaluación');
  // The answers are the indexes of the options in the order of the questions, and they outlive the
  // failed attempt.
  expect((await sent('/trainings/questions')).at(-1)).toEqual({ answers: [1, 0, 1] });
  await press('Aceptar');
  // Failing leads back to the first video, whose page carries this heading.
  await screen.findByText('CAPACITATE PARA CONVERTIRTE EN REVENDEDOR');
});

test('a user who has passed gets to her panel, even if the response was lost', async () => {
  // Asks the sandbox for the right answers, so the test doesn't repeat them.
  const right = (await sandbox.control('GET', '/trainings/answers')) as number[];
  await openQuestions();
  await choose(...right);
  // The server has already marked the answers when the connection is cut, so the app must still
  // find out that she passed.
  await fail(QUESTIONS, 'POST', { status: 'cut', after: true });
  await press('FINALIZAR');
  await screen.findByText('FELICITACIONES, sos REVENDEDOR !');
  await press('Ir a mi panel de ZAR EDU');
  await arrivesAt('ResellerPanelScreen');
});

test('a request under review is shown without waiting for the videos', async () => {
  // The delay is far longer than the test runs. `getByText` below doesn't wait either, so the test
  // fails if the page depends on the videos.
  await fail(VIDEOS, 'GET', { delay: 60_000 });
  await enter('reseller-review');
  await open({ evaluation: false });
  screen.getByText('Solicitud enviada');
  expect(screen.queryByText('Quiero darme de baja')).toBeNull();
  await press('Ir al inicio');
  await arrivesAt('Home');
});

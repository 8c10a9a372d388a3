/*
 * Plays the reseller training through to the panel: four videos, a failed round of questions, the
 * videos again and a passed round. The right answers come from the sandbox, and the wrong ones are
 * derived from them. The helper `answer` serves both rounds, and each round must start where the
 * last video has been finished.
 */
import { expect, test } from './support';
import { enter } from './support/enter';

test('somebody is trained, fails the questions, is trained again and lands in her panel', async ({
  page,
  sandbox,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  // With the keyboard, because a page that has just opened ignores taps for a moment, and Playwright doesn't
  // notice that inside an iframe.
  const play = () => page.frameLocator('iframe').getByRole('button', { name: 'Reproducir' }).press('Enter');
  const answer = async (options: number[]) => {
    await button('Responder preguntas').click();
    // For `[1, 0]`, question 1 gets its second radio button and `SIGUIENTE`, question 2 its first
    // and `FINALIZAR`. Waiting for the number makes sure that the radio buttons belong to the new
    // question.
    for (const [i, option] of options.entries()) {
      await expect(page.getByText(RegExp(`^${i + 1}\\. `))).toBeVisible();
      await page.getByRole('radio').nth(option).click();
      await button(i === options.length - 1 ? 'FINALIZAR' : 'SIGUIENTE').click();
    }
  };
  const { body: right } = await sandbox.ask<number[]>('GET /_sandbox/trainings/answers');
  await enter(page, sandbox, 'reseller-training');
  await page.goto('/zof-pro/mi-panel');

  await test.step('no video is passed over', async () => {
    for (const [step, next] of ['SIGUIENTE', 'SIGUIENTE', 'SIGUIENTE', 'FINALIZAR'].entries()) {
      await expect(page.getByText(RegExp(`^${step + 1}\\. `))).toBeVisible();
      // The button must be locked before the video plays; the click below then waits until it is
      // enabled.
      await expect(button(next)).toBeDisabled();
      await play();
      await button(next).click();
    }
  });
  await test.step('one wrong answer, and all begins anew, now without waiting for the videos', async () => {
    // Turns 0 into 1, 1 into 0 and 2 into 1. The result always differs from the right option, and
    // needs no more than two options per question.
    await answer(right.map((option) => (option + 1) % 2));
    await expect(page.getByText('UPS! No pasaste la evaluación')).toBeVisible();
    await button('Aceptar').click();
    for (const next of ['SIGUIENTE', 'SIGUIENTE', 'SIGUIENTE', 'FINALIZAR']) await button(next).click();
  });
  await answer(right);
  await expect(page.getByText('FELICITACIONES, sos REVENDEDOR !')).toBeVisible();
  await button('Ir a mi panel de ZAR EDU').click();
  await expect(page.getByText('ACTIVOS', { exact: false }).first()).toBeVisible();
});

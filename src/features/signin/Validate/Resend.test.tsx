/*
 * Checks the countdown of `Resend` with fake timers, including jumps of the phone's clock in both
 * directions.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Resend } from './Resend';

const links = () => screen.queryAllByText(/^Reenviar/).map(({ props }) => props.children as string);
const wait = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));

test('the PIN can be sent again after a minute, and then only after another minute', async () => {
  jest.useFakeTimers();
  const resend = jest.fn(async () => undefined);
  render(<Resend toPhone resend={resend} />);
  screen.getByText('Reintentar en 60s');
  await wait(59);
  screen.getByText('Reintentar en 1s');
  expect(links()).toEqual([]);
  await wait(1);
  expect(links()).toEqual([
    'Reenviar código por SMS',
    'Reenviar código por llamada',
    'Reenviar código por Whatsapp',
  ]);

  fireEvent.press(screen.getByText('Reenviar código por llamada'));
  expect(resend).toHaveBeenCalledWith('call');
  screen.getByText('Reintentar en 60s');
  // The user reads her e-mail, and meanwhile the phone stops the app's timers.
  jest.setSystemTime(Date.now() + 39_000);
  // `setSystemTime` moves the clock without firing timers. The next tick sees 39 + 1 seconds gone,
  // so 60 - 40 = 20 are left.
  await wait(1);
  screen.getByText('Reintentar en 20s');

  // The phone's clock is set back.
  jest.setSystemTime(Date.now() - 3_600_000);
  // This tick finds the clock before the start and only sets a new start. The ten seconds after it
  // count from there: 60 - 10 = 50.
  await wait(1);
  await wait(10);
  screen.getByText('Reintentar en 50s');

  screen.rerender(<Resend toPhone={false} resend={resend} />);
  await wait(50);
  expect(links()).toEqual(['Reenviar código por SMS']);
  jest.useRealTimers();
});

/*
 * Renders the text under fake timers and moves the clock by a minute at a time to see it count
 * down.
 */
import { act, render, screen } from '@testing-library/react-native';
import { MINUTE } from '~/base/dates';
import { ZofText } from '~/ui/text';
import { TimeToAnswer } from './TimeToAnswer';

test('in its last hour an offer counts down while the page stays open', () => {
  jest.useFakeTimers();
  // 48 hours less 2 minutes ago, which leaves 2 minutes.
  const since = Date.now() - (48 * 60 - 2) * MINUTE;
  render(
    <ZofText>
      <TimeToAnswer since={since} kind="offer_pending" />
    </ZofText>,
  );
  for (const text of ['Quedan 2 min', 'Quedan 1 min', 'Quedan 0 min']) {
    screen.getByText(`${text} para responder`);
    act(() => jest.advanceTimersByTime(MINUTE));
  }
});

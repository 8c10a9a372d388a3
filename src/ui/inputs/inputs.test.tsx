/*
 * Tests the review fields and the star rating through the labels, roles and texts that a user
 * meets. The first test keeps the review in a small component's state, so that each change goes
 * through `onChange` and comes back as a new value, and moves a fake clock to get past the typing
 * pause. The second gives `StarRating` a fixed count.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StarRating } from './StarRating';
import { emptyReview, useReviewFields } from './useReviewFields';

test('a review says what is missing once the other half is there, but not while the buyer is typing', () => {
  jest.useFakeTimers();
  const onSend = jest.fn();
  function Review() {
    const [value, setValue] = useState(emptyReview);
    // Each field reports only its own part, so the change is merged: `{ stars: 4 }` leaves
    // `review` as it was.
    const onChange = (news: Partial<typeof value>) => setValue({ ...value, ...news });
    const fields = useReviewFields({
      value,
      onChange,
      placeholder: 'Tu mensaje',
      isLoading: false,
      onSend: () => onSend(value),
    });
    return (
      <>
        {fields.stars}
        {fields.message}
      </>
    );
  }
  render(<Review />);
  const write = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Tu mensaje'), text);
  const send = () => fireEvent.press(screen.getByRole('button', { name: 'Enviar' }));
  // The default is exactly the pause after which errors may show. `act` lets the state set by the
  // timer render before the next check.
  const pause = (time = 2000) => act(() => jest.advanceTimersByTime(time));
  const errors = () =>
    screen.queryAllByText(/^(Elegí|Escribile)/).map(({ props }) => props.children as string);
  pause();
  expect(errors()).toEqual([]);
  // In all 3000 ms pass here without an error, because each new text starts the 2000 ms again.
  for (const text of ['Todo', 'Todo bien']) {
    write(text);
    pause(1500);
    expect(errors()).toEqual([]);
  }
  pause();
  expect(errors()).toEqual(['Elegí cuántas estrellas le das']);
  // Pressed while the stars are missing, and further down while the message is; neither press may
  // reach `onSend`.
  send();
  fireEvent.press(screen.getByRole('radio', { name: '4 estrellas' }));
  expect(errors()).toEqual([]);
  write('');
  pause();
  expect(errors()).toEqual(['Escribile un mensaje a la vendedora']);
  send();
  expect(onSend).not.toHaveBeenCalled();
  write('Todo bien');
  send();
  expect(onSend.mock.calls).toEqual([[{ stars: 4, review: 'Todo bien' }]]);
  jest.useRealTimers();
});

test('stars can be chosen only with `enabled`, and onUpdate is called only when their number changes', () => {
  const onUpdate = jest.fn();
  render(<StarRating count={2} enabled onUpdate={onUpdate} />);
  fireEvent.press(screen.getByRole('radio', { name: '4 estrellas' }));
  // The mock doesn't change `count`, which is still 2, so this press is no change and isn't
  // reported.
  fireEvent.press(screen.getByRole('radio', { name: '2 estrellas' }));
  expect(onUpdate.mock.calls).toEqual([[4]]);

  screen.rerender(<StarRating count={2} onUpdate={onUpdate} />);
  expect(screen.queryAllByRole('radio')).toEqual([]);
  screen.getByLabelText('2 estrellas');
});

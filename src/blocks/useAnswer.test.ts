/*
 * Takes `useAnswer` through one chain of requests that the test settles by hand, so it can look at
 * the state while one is still running. Each step starts from the state that the last one left.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useAnswer } from './useAnswer';

test('a refresh keeps the old answer until the new one arrives, and also if it fails; a retry forgets it', async () => {
  // One resolver for each call of `ask`, in order: 0 is the first load, 1 a refresh, 2 the retry,
  // 3 another refresh and 4 the second question.
  const answers: ((answer?: string) => void)[] = [];
  const ask = () => new Promise<string | undefined>((resolve) => void answers.push(resolve));
  const { result, rerender } = renderHook(({ question }: { question: number }) => useAnswer(question, ask), {
    initialProps: { question: 1 },
  });
  const arrive = (request: number, answer?: string) => act(async () => answers[request]!(answer));
  const now = () => result.current;

  await arrive(0, 'first');
  act(() => now().refresh());
  expect(now()).toMatchObject({ answer: 'first', loading: false, refreshing: true, failed: false });
  await arrive(1);
  expect(now()).toMatchObject({ answer: 'first', refreshing: false, failed: false });

  act(() => now().retry());
  expect(now()).toMatchObject({ answer: undefined, loading: true });
  await arrive(2);
  expect(now()).toMatchObject({ loading: false, failed: true });
  act(() => now().refresh());
  expect(now()).toMatchObject({ loading: false, refreshing: true, failed: false });

  // Request 3 is still running here, so its late answer must be ignored.
  rerender({ question: 2 });
  expect(now()).toMatchObject({ answer: undefined, loading: true, refreshing: false });
  await arrive(3, 'of the earlier question');
  expect(now()).toMatchObject({ answer: undefined, loading: true });
  await arrive(4, 'second');
  expect(now()).toMatchObject({ answer: 'second', loading: false, failed: false });
});

import { useEffect, useEffectEvent, useState } from 'react';
import type { Expected } from '~/ui/layout/Ready';

/** The state of the request for the present `question`. */
export interface Answered<Answer> extends Expected<Answer> {
  /** True only while the request runs, so it is false while `question` is undefined. */
  loading: boolean;
  retry: () => void;
}

/** The same for a page that keeps its content while the request is sent again. */
export interface Refreshable<Answer> extends Answered<Answer> {
  refreshing: boolean;
  /** Like `retry`, but the old answer stays until the new one arrives, and also if the request fails. */
  refresh: () => void;
}

/**
 * Loads something that depends on a value, as the localities depend on the chosen province. It calls `ask` whenever
 * `question` changes to a value other than undefined, and ignores the response for an earlier value. `ask` resolves
 * to undefined if the request failed. `Ready` renders the result.
 *
 * To load the same thing several times, use a number as the question. `useVisit` counts the visits to the page, and
 * `useTimesTrue` how often a condition has become true, for example that the store no longer has the answer.
 */
export function useAnswer<Question, Answer>(
  question: Question | undefined,
  ask: (question: Question) => Promise<Answer | undefined>,
): Refreshable<Answer> {
  const [last, setLast] = useState<{ question: Question; answer?: Answer; refreshing?: boolean }>();
  const known = last?.question === question ? last : undefined;
  const answer = known?.answer;
  const loading = question !== undefined && !known;
  const refreshing = !!known?.refreshing;
  const isRunning = loading || refreshing;
  const load = useEffectEvent(ask);
  useEffect(() => {
    if (question === undefined || !isRunning) return;
    let isOld = false;
    void load(question).then((news = answer) => isOld || setLast({ question, answer: news }));
    return () => {
      isOld = true;
    };
  }, [question, isRunning, answer]);
  return {
    answer,
    loading,
    refreshing,
    failed: !!known && answer === undefined && !refreshing,
    retry: () => setLast(undefined),
    refresh: () => setLast((now) => now && { ...now, refreshing: true }),
  };
}

import { useEffect, useEffectEvent, useState } from 'react';
import type { Expected } from '~/ui/layout/Ready';

/** The state of the request for the present `question`. */
export interface Answered<Answer> extends Expected<Answer> {
  /** True only while the request runs, so it is false while `question` is undefined. */
  loading: boolean;
  retry: () => void;
}

/**
 * Loads something that depends on a value, as the localities depend on the chosen province. It calls `ask` whenever
 * `question` changes to a value other than undefined, and ignores the response for an earlier value. `ask` resolves
 * to undefined if the request failed. `Ready` renders the result.
 */
export function useAnswer<Question, Answer>(
  question: Question | undefined,
  ask: (question: Question) => Promise<Answer | undefined>,
): Answered<Answer> {
  const [last, setLast] = useState<{ question: Question; answer?: Answer }>();
  const known = last?.question === question ? last : undefined;
  const loading = question !== undefined && !known;
  const load = useEffectEvent(ask);
  useEffect(() => {
    if (question === undefined || !loading) return;
    let isOld = false;
    void load(question).then((answer) => isOld || setLast({ question, answer }));
    return () => {
      isOld = true;
    };
  }, [question, loading]);
  return {
    answer: known?.answer,
    loading,
    failed: !!known && known.answer === undefined,
    retry: () => setLast(undefined),
  };
}

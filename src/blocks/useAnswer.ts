import { useEffect, useEffectEvent, useState } from 'react';
import type { Expected } from '~/ui/layout/Ready';

/** What the server said to the present question. */
export interface Answered<Answer> extends Expected<Answer> {
  /** Neither before there is a question, nor after its answer or failure. */
  loading: boolean;
  retry: () => void;
}

/**
 * Asks as soon as there is a question and whenever it is another one; what still comes to the one before is dropped.
 * `ask` answers nothing when it failed. `Ready` draws what comes of it.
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

import { useEffect, useEffectEvent, useState } from 'react';

/** What the server said to the present question. */
export interface Answered<Answer> {
  answer: Answer | undefined;
  loading: boolean;
  failed: boolean;
  /** Asks once more. */
  retry: () => void;
}

/**
 * Asks as soon as there is a question and whenever it is another one; what still comes to the one before is dropped.
 * `ask` answers nothing when it failed.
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

import { useEffect, useReducer } from 'react';
import { getTimeToAnswer, MINUTE } from '~/base/dates';
import { useInView } from '~/platform/inView';

interface TimeToAnswerProps {
  /** When the offer was made or answered. */
  since: Parameters<typeof getTimeToAnswer>[0];
  kind: Parameters<typeof getTimeToAnswer>[1];
}

/** The time that is left to answer an offer or to buy at its price, for use in a text. It counts down. */
export function TimeToAnswer({ since, kind }: TimeToAnswerProps) {
  const isInView = useInView();
  const [, tick] = useReducer((minutes: number) => minutes + 1, 0);
  useEffect(() => {
    if (!isInView) return;
    const clock = setInterval(tick, MINUTE);
    return () => clearInterval(clock);
  }, [isInView]);
  return getTimeToAnswer(since, kind);
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useReducer } from 'react';
import { getTimeToAnswer, MINUTE } from '~/base/dates';

interface TimeToAnswerProps {
  /** When the offer was made or answered. */
  since: Parameters<typeof getTimeToAnswer>[0];
  kind: Parameters<typeof getTimeToAnswer>[1];
}

/** The time that is left to answer an offer or to buy at its price, for use in a text. It counts down. */
export function TimeToAnswer({ since, kind }: TimeToAnswerProps) {
  const isFocused = useIsFocused();
  const [, tick] = useReducer((minutes: number) => minutes + 1, 0);
  useEffect(() => {
    if (!isFocused) return;
    const clock = setInterval(tick, MINUTE);
    return () => clearInterval(clock);
  }, [isFocused]);
  return getTimeToAnswer(since, kind);
}

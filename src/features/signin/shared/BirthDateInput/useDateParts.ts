import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FieldRef } from '~/ui/inputs/TextField';
import { accepts, compose, leave, takeApart, type DateParts, type Part } from './rules';

export interface DateProps {
  /** Only a whole date, "DD/MM/AAAA", changes what is in the boxes. */
  birthDate?: string;
  /** Hears of every change: "7//" after the first digit, nothing once all of them are deleted. */
  setBirthDate: (date: string) => void;
  /** None of the boxes is being written in any more. */
  onEndEditing?: () => void;
}

const next = { day: 'month', month: 'year', year: undefined } as const;

export function useDateParts({ birthDate, setBirthDate, onEndEditing }: DateProps) {
  const [parts, setParts] = useState<DateParts>(takeApart(birthDate) ?? { day: '', month: '', year: '' });
  const [given, setGiven] = useState(birthDate);
  if (birthDate !== given) {
    setGiven(birthDate);
    setParts(takeApart(birthDate) ?? parts);
  }

  const date = compose(parts);
  const report = useEffectEvent(setBirthDate);
  useEffect(() => report(date), [date]);

  const boxes = useRef<Partial<Record<Part, FieldRef | null>>>({});
  const [departures, setDepartures] = useState(0);
  const ended = useEffectEvent(() => {
    if (!Object.values(boxes.current).some((box) => box?.isFocused())) onEndEditing?.();
  });
  useEffect(() => {
    if (!departures) return;
    // Until then the next box may have taken the focus.
    const timer = setTimeout(() => ended(), 100);
    return () => clearTimeout(timer);
  }, [departures]);

  const box = (part: Part) => ({
    value: parts[part],
    inputRef: (field: FieldRef | null) => {
      boxes.current[part] = field;
    },
    onChangeText: (text: string) => {
      const digits = text.replace(/\D/g, '');
      if (!accepts(part, digits, parts)) return;
      setParts((now) => ({ ...now, [part]: digits }));
      if (digits.length === 2 && next[part]) boxes.current[next[part]]?.focus();
    },
    onEndEditing: () => {
      // The focus may have moved on before the last digit was drawn.
      setParts((now) => leave(part, now));
      setDepartures((count) => count + 1);
    },
  });
  return { misfit: parts.misfit, box };
}

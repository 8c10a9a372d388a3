import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FieldRef } from '~/ui/inputs/TextField';
import { accepts, compose, leave, takeApart, type DateParts, type Part } from './rules';

export interface DateProps {
  /** The boxes take over only a complete date, "DD/MM/AAAA". */
  birthDate?: string;
  /** Called at every change: with "7//" after the first digit, with "" when all digits are deleted. */
  setBirthDate: (date: string) => void;
  /** Called when none of the boxes has the focus any more. */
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
    // Waits, because the focus may only be moving to the next box.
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
      // `parts` may still lack the last digit here, because the focus moves on before the next render.
      setParts((now) => leave(part, now));
      setDepartures((count) => count + 1);
    },
  });
  return { misfit: parts.misfit, box };
}

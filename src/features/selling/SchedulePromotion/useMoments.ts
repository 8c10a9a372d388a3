import { useState } from 'react';
import dayjs from '~/base/dayjs';

export type Group = 'start' | 'end';
export type Mode = 'date' | 'time';

/** The start and the end of a promotion, and the state of the picker that changes them. */
export function useMoments() {
  const [moments, setMoments] = useState(() => {
    const now = dayjs().startOf('second');
    return { start: now.add(1, 'hour').toDate(), end: now.add(2, 'day').toDate() };
  });
  const [picker, setPicker] = useState({ visible: false, mode: 'date' as Mode, group: 'start' as Group });
  // A new start also moves the end, to one day later. Otherwise the promotion could become too short or too long.
  const change = (date: Date) =>
    setMoments(
      picker.group === 'start'
        ? { start: date, end: dayjs(date).add(1, 'day').toDate() }
        : { ...moments, end: date },
    );
  return {
    ...moments,
    pick: (mode: Mode, group: Group) => setPicker({ visible: true, mode, group }),
    picker: {
      visible: picker.visible,
      mode: picker.mode,
      datetime: moments[picker.group],
      onChange: change,
      onClose: () => setPicker({ ...picker, visible: false }),
    },
  };
}

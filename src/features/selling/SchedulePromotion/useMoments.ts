import { useState } from 'react';
import dayjs from '~/base/dayjs';

export type Group = 'start' | 'end';
export type Mode = 'date' | 'time';

/** When a promotion starts and ends, and which of it is being picked. */
export function useMoments() {
  const [moments, setMoments] = useState(() => {
    const now = dayjs().startOf('second');
    return { start: now.add(1, 'hour').toDate(), end: now.add(2, 'day').toDate() };
  });
  const [picker, setPicker] = useState({ visible: false, mode: 'date' as Mode, group: 'start' as Group });
  // The end follows a new start, so that the promotion is never too short or too long by that.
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

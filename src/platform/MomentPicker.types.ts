import type { ReactElement } from 'react';

export interface MomentPickerProps {
  visible: boolean;
  mode: 'date' | 'time';
  value: Date;
  /** The day, or the time of the day, is another one; the rest stays. */
  onChange: (value: Date) => void;
  onClose: () => void;
  /** What the picker lies in, where the system has no dialog of its own for it. It is there too while it is hidden. */
  frame: (picker: ReactElement) => ReactElement;
}

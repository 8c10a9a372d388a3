import type { ReactElement } from 'react';

export interface MomentPickerProps {
  visible: boolean;
  mode: 'date' | 'time';
  value: Date;
  /** Gets `value` with another day in the mode "date", with another time of day in the mode "time". */
  onChange: (value: Date) => void;
  onClose: () => void;
  /**
   * Renders the dialog around the picker. Android has a dialog of its own and never calls this; elsewhere it is
   * called also while `visible` is false.
   */
  frame: (picker: ReactElement) => ReactElement;
}

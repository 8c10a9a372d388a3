import dayjs from 'dayjs';
import type { CSSProperties } from 'react';
import { fontFamily } from './fonts.web';
import type { MomentPickerProps } from './MomentPicker.types';

/** Looks like the app's own text fields, which have a line below. */
const look: CSSProperties = {
  display: 'block',
  boxSizing: 'border-box',
  width: 190,
  margin: '0 auto',
  height: 45,
  border: 'none',
  borderBottom: '1px solid rgb(168, 166, 166)',
  borderRadius: 0,
  outline: 'none',
  backgroundColor: 'transparent',
  color: 'rgb(65, 64, 66)',
  fontFamily: fontFamily('Montserrat-Regular'),
  fontSize: 20,
};

export function MomentPicker({ visible, mode, value, onChange, frame }: MomentPickerProps) {
  const pick = (text: string) => {
    const [first = 0, second = 0, third = 0] = text.split(/\D/).map(Number);
    const picked = new Date(value);
    if (mode === 'date') picked.setFullYear(first, second - 1, third);
    else picked.setHours(first, second);
    // If the user clears the field, the last value stays.
    if (text) onChange(picked);
  };
  return frame(
    <input
      // The input keeps its own text, so that `value` doesn't overwrite what the user is typing. Opening the picker
      // again mounts a new input.
      key={`${mode} ${visible}`}
      type={mode}
      aria-label={mode === 'date' ? 'Fecha' : 'Hora'}
      defaultValue={dayjs(value).format(mode === 'date' ? 'YYYY-MM-DD' : 'HH:mm')}
      onChange={(event) => pick(event.target.value)}
      style={look}
    />,
  );
}

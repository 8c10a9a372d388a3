import dayjs from 'dayjs';
import type { CSSProperties } from 'react';
import { fontFamily } from './fonts.web';
import type { MomentPickerProps } from './MomentPicker.types';

/** That of the app's own fields, which stand on a line. */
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
    // An emptied field is no choice.
    if (text) onChange(picked);
  };
  return frame(
    <input
      // It keeps what is being typed, until it is opened for another moment.
      key={`${mode} ${visible}`}
      type={mode}
      aria-label={mode === 'date' ? 'Fecha' : 'Hora'}
      defaultValue={dayjs(value).format(mode === 'date' ? 'YYYY-MM-DD' : 'HH:mm')}
      onChange={(event) => pick(event.target.value)}
      style={look}
    />,
  );
}

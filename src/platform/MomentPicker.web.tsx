import dayjs from 'dayjs';
import { fontFamily } from './fonts.web';
import type { MomentPickerProps } from './MomentPicker.types';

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
      style={{ padding: 10, fontFamily: fontFamily('Montserrat-Regular'), fontSize: 18 }}
    />,
  );
}

import { addFile } from '~/platform/file';
import type { PickedFile } from '~/platform/file.types';

/** The parts of an upload, in the order in which they are sent. One without a value is left out. */
export type FormParts = [part: string, value: string | number | PickedFile | null | undefined][];

export async function formData(form: FormParts): Promise<FormData> {
  const data = new FormData();
  // One after another, so that they keep their order.
  for (const [part, value] of form) {
    if (value && typeof value === 'object') await addFile(data, part, value);
    else if (value || value === 0) data.append(part, String(value));
  }
  return data;
}

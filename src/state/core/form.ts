import { addFile } from '~/platform/file';
import type { PickedFile } from '~/platform/file.types';

/** The parts of an upload, in the order in which they are sent. Parts without a value are left out. */
export type FormParts = [part: string, value: string | number | PickedFile | null | undefined][];

export async function formData(form: FormParts): Promise<FormData> {
  const data = new FormData();
  // Not at the same time, so that the parts keep their order.
  for (const [part, value] of form) {
    if (value && typeof value === 'object') await addFile(data, part, value);
    else if (value || value === 0) data.append(part, String(value));
  }
  return data;
}

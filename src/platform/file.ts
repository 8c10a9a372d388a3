import type { PickedFile } from './file.types';

/** Adds the file to an upload. On a phone the network layer reads the file itself, by its `uri`. */
export const addFile = async (form: FormData, part: string, file: PickedFile): Promise<void> => {
  form.append(part, file as unknown as Blob);
};

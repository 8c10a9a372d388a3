import type { PickedFile } from './file.types';

/** Adds the file to an upload. A phone's network layer reads it by its address, without loading it here. */
export const addFile = async (form: FormData, part: string, file: PickedFile): Promise<void> => {
  form.append(part, file as unknown as Blob);
};

import type { PickedFile } from './file.types';

export const addFile = async (
  form: FormData,
  part: string,
  { uri, name, type }: PickedFile,
): Promise<void> => {
  const answer = await fetch(uri);
  // Otherwise the error page would be uploaded instead of the file.
  if (!answer.ok) throw new Error(`no such file: ${uri}`);
  const content = await answer.blob();
  form.append(part, content.type === type ? content : content.slice(0, content.size, type), name);
};

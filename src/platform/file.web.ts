import type { PickedFile } from './file.types';

export const addFile = async (
  form: FormData,
  part: string,
  { uri, name, type }: PickedFile,
): Promise<void> => {
  const content = await (await fetch(uri)).blob();
  form.append(part, content.type === type ? content : content.slice(0, content.size, type), name);
};

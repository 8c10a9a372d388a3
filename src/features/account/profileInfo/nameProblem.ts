import { isName } from '~/base/fieldRules';

/** Why a name can't be saved, as a text for the user. `word` is "nombre" or "apellido". */
export function nameProblem(word: string, name: string): string | undefined {
  const text = name.trim();
  if (text.length < 2) return `El ${word} debe tener al menos 2 caracteres`;
  if (text.length > 20) return `El ${word} debe tener como máximo 20 caracteres`;
  if (!isName(text)) return `El ${word} debe contener solo letras`;
  return undefined;
}

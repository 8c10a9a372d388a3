import { useState } from 'react';

/**
 * The text of a search bar. It searches at the keyboard's search key only: who leaves the field by pressing something
 * else wants to go there.
 */
export function useSearchField(search: (text: string) => unknown) {
  const [value, onChangeText] = useState('');
  return { value, onChangeText, onSubmitEditing: () => void search(value) };
}

import { useState } from 'react';

/**
 * The state of a search field. It searches only when the user presses the search key of the keyboard. If she leaves the
 * field by pressing something else, she doesn't want to search.
 */
export function useSearchField(search: (text: string) => unknown) {
  const [value, onChangeText] = useState('');
  return { value, onChangeText, onSubmitEditing: () => void search(value) };
}

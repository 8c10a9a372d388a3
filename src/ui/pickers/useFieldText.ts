import { useState } from 'react';
import { matching, nameOf, selectedText, type Field } from './options';

interface FieldTextOptions<T extends object> {
  options: readonly T[];
  optName: Field<T>;
  optValue: Field<T>;
  optSelected?: Partial<T> | null;
  searchInit: number;
  clear?: boolean;
}

/** The one text that a searching field shows while closed and searches by while open. */
export function useFieldText<T extends object>(props: FieldTextOptions<T>) {
  const { options, optName, optValue, optSelected, searchInit } = props;
  const chosen = optSelected ? selectedText(optSelected, options, optName, optValue) : undefined;
  const [text, setText] = useState(chosen ?? '');
  const [query, setQuery] = useState('');
  const [seen, setSeen] = useState({ chosen, options });

  if (seen.chosen !== chosen || !sameOptions(seen.options, options, optValue)) {
    setSeen({ chosen, options });
    // What she typed while they were on their way finds them when they come.
    const isAwaited = seen.chosen === chosen && seen.options.length === 0 && query !== '';
    if (!isAwaited && (chosen !== undefined || props.clear)) setText(chosen ?? '');
    if (!isAwaited && (chosen === undefined || searchInit === 0)) setQuery('');
  }

  return {
    text,
    /** Nothing until enough is typed. */
    listed: text.length < searchInit ? [] : matching(options, query, (option) => nameOf(option, optName)),
    type(typed: string) {
      setText(typed);
      setQuery(typed.length < searchInit ? '' : typed);
    },
    /** After a choice the selection counts again, even when it is the same one as before. */
    settle() {
      if (chosen === undefined) return;
      setText(chosen);
      if (searchInit === 0) setQuery('');
    },
  };
}

/** Callers often hand over a new list of the same records. */
const sameOptions = <T extends object>(a: readonly T[], b: readonly T[], optValue: Field<T>): boolean =>
  a === b || (a.length === b.length && a.every((option, i) => option[optValue] === b[i]?.[optValue]));

/*
 * Keeps what is typed for a new alert, checks it and sends it. A save needs a user and a title;
 * the page's filters are then turned into those of an alert and go out with the title and the
 * frequency through `useSending`. A failure becomes an error text that clears itself after a
 * while, and a success calls `onSaved`.
 */
import { useEffect, useState } from 'react';
import { unsureText } from '~/base/errorTexts';
import type { ProductFilterState } from '~/base/filters';
import type { AlertFrequency } from '~/base/records/alert';
import { useSending } from '~/blocks/sending/useSending';
import { saveAlert } from '~/state/alerts/creators';
import { failureText, type Asked } from '~/state/core/ask';
import { useAppSelector } from '~/state/hooks';
import { alertFiltersOf } from './alertFilters';

const ERROR_SHOWN = 2700;

const refusals: Partial<Record<number, string>> = {
  409: 'Ya tenés creada una alerta creada para estos filtros',
  410: 'Ya tenés otra alerta con el mismo título',
};
/**
 * A 409 or 410 gets its own text. Without a status the lookup uses 0, which has no entry, so the
 * general text is passed on.
 */
const errorOf = (last: Asked<unknown>) =>
  failureText(last, refusals[last.meta?.status ?? 0] ?? 'Ups! ocurrió un error inesperado');

const empty = { title: '', frequency: 24 as AlertFrequency };

/** The state of the dialog for a new alert. `onSaved` is called with the title of the saved alert. */
export function useNewAlert(filters: ProductFilterState, onSaved: (title: string) => void) {
  const user = useAppSelector(({ auth }) => auth.user);
  const { typed, change, forget, send, isSending } = useSending('new alert', empty);
  const { title, frequency } = typed;
  const [untitled, setUntitled] = useState(false);
  const [error, setError] = useState('');

  useEffect(() => {
    if (!error) return;
    // The text stays for 2.7 seconds, or 8.1 if it is `unsureText`. The cleanup stops the old
    // timer, which could otherwise blank a newer error early.
    const timer = setTimeout(() => setError(''), error === unsureText ? 3 * ERROR_SHOWN : ERROR_SHOWN);
    return () => clearTimeout(timer);
  }, [error]);

  const changeTitle = (text: string) => {
    change({ title: text });
    if (text) setUntitled(false);
  };
  const reset = () => {
    forget();
    setUntitled(false);
  };
  const save = async () => {
    if (!user) return;
    // A title of nothing but spaces counts as missing. Any other is sent as typed, with its outer
    // spaces.
    if (!title.trim()) return setUntitled(true);
    const alert = { user, alias: title, frequency, filters: alertFiltersOf(filters, user) };
    const isDone = await send('guardar tu alerta', saveAlert(alert), {
      failure: (last) => ({ message: errorOf(last), show: ({ message = '' }) => setError(message) }),
    });
    if (isDone) onSaved(title);
  };
  return {
    title,
    changeTitle,
    untitled,
    frequency,
    setFrequency: (hours: AlertFrequency) => change({ frequency: hours }),
    saving: isSending,
    error,
    save,
    reset,
  };
}

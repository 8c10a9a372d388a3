import { useEffect, useState } from 'react';
import { unsureText } from '~/base/errorTexts';
import type { ProductFilterState } from '~/base/filters';
import type { AlertFrequency } from '~/base/records/alert';
import { saveAlert } from '~/state/alerts/creators';
import { failureText, isFailure, type Asked } from '~/state/core/ask';
import { useAppSelector } from '~/state/hooks';
import { alertFiltersOf } from './alertFilters';

const ERROR_SHOWN = 2700;

const refusals: Partial<Record<number, string>> = {
  409: 'Ya tenés creada una alerta creada para estos filtros',
  410: 'Ya tenés otra alerta con el mismo título',
};
const errorOf = (last: Asked<unknown>) =>
  failureText(last, refusals[last.meta?.status ?? 0] ?? 'Ups! ocurrió un error inesperado');

/** The state of the dialog for a new alert. `onSaved` is called with the title of the saved alert. */
export function useNewAlert(filters: ProductFilterState, onSaved: (title: string) => void) {
  const user = useAppSelector(({ auth }) => auth.user);
  const [title, setTitle] = useState('');
  const [untitled, setUntitled] = useState(false);
  const [frequency, setFrequency] = useState<AlertFrequency>(24);
  const [saving, setSaving] = useState(false);
  const [error, setError] = useState('');

  useEffect(() => {
    if (!error) return;
    const timer = setTimeout(() => setError(''), error === unsureText ? 3 * ERROR_SHOWN : ERROR_SHOWN);
    return () => clearTimeout(timer);
  }, [error]);

  const changeTitle = (text: string) => {
    setTitle(text);
    if (text) setUntitled(false);
  };
  const reset = () => {
    setTitle('');
    setUntitled(false);
    setFrequency(24);
  };
  const save = async () => {
    if (!user) return;
    if (!title.trim()) return setUntitled(true);
    setSaving(true);
    const last = await saveAlert({ user, alias: title, frequency, filters: alertFiltersOf(filters, user) });
    setSaving(false);
    if (isFailure(last)) return setError(errorOf(last));
    onSaved(title);
    reset();
  };
  return { title, changeTitle, untitled, frequency, setFrequency, saving, error, save, reset };
}

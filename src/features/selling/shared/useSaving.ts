import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { ProductRecord } from '~/base/records/product';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { generalText, isFailure, isUnsure } from '~/state/core/ask';
import { showError } from '~/state/core/failure';
import type { Request } from '~/state/core/request';
import { useAppDispatch } from '~/state/hooks';

/** The last changes of each product. */
const sent = new Map<number, Promise<unknown>>();
/** Resolves when no changes of the product are on their way any more, so that it can be loaded again. */
export const whenSaved = (productId: number) => sent.get(productId);

/**
 * Sends changes of a published product, and then closes the page. If that fails after the seller has left the page, the
 * app's generic error dialog tells her that they weren't saved.
 */
export function useSaving() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { tell, dialog } = useErrorDialog();
  const [isSaving, setSaving] = useState(false);
  const save = async ({ id, title }: ProductRecord, request: Request) => {
    setSaving(true);
    const saving = dispatch(request);
    sent.set(id, saving);
    const last = await saving;
    setSaving(false);
    const isHere = navigation.isFocused();
    if (!isFailure(last)) {
      if (isHere) navigation.goBack();
    } else if (isHere) tell(last);
    else {
      const error = isUnsure(last)
        ? `No sabemos si se guardaron tus cambios en "${title}". Fijate cómo quedó.`
        : `No pudimos guardar tus cambios en "${title}". ${generalText(last) ?? 'Volvé a intentarlo.'}`;
      dispatch(showError({ payload: { error } }));
    }
  };
  return { save, isSaving, dialog };
}

import { useState } from 'react';
import { supportText } from '~/base/errorTexts';
import { AppConfig } from '~/base/config';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useWhileHere } from '~/blocks/useWhileHere';
import { navigate } from '~/navigation/navigation';
import { pinRequest } from '~/navigation/pinValidation';
import { openUrl } from '~/platform/openUrl';
import {
  checkMercadopago,
  editPayoutMethod,
  getPayoutMethods,
  savePayoutMethod,
} from '~/state/auth/accountCreators';
import { DROPPED, isFailure, type Outcome } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofText } from '~/ui/text';
import { messageOf, TRY_AGAIN } from '../shared/refusal';
import { accountOf, type PayoutForms } from './forms';
import type { PayoutKind } from './options';

/** Shown below the server's message if the user can correct the account. */
const Requirements = () => (
  <>
    <ZofText fontSize={16} style={{ textAlign: 'center' }}>
      Validá tus datos y volvelo a intentar.
    </ZofText>
    <UnderlinedLinkButton
      text="Consultá los requisitos acá →"
      onPress={() => openUrl(AppConfig.payoutHelpURL)}
      style={{ alignSelf: 'center' }}
    />
  </>
);

/** Saves a payout account. While the user is publishing a product it is saved at once, otherwise only after a PIN. */
export function useSaveAccount(fromSellingFlow: boolean, onSaved: () => void) {
  const dispatch = useAppDispatch();
  const whileHere = useWhileHere();
  const email = useAppSelector(({ auth }) => auth.statsPrivate?.email);
  const [isSaving, setSaving] = useState(false);
  const error = useErrorDialog();

  const saveAtOnce = async (kind: PayoutKind, account: ReturnType<typeof accountOf>) => {
    if (account.email !== undefined) {
      const checked = await dispatch(checkMercadopago(account.email));
      if (isFailure(checked)) return checked;
    }
    const last = await dispatch(savePayoutMethod({ [kind]: account }));
    // The response may be empty. Then the saved accounts have to be loaded.
    if (savePayoutMethod.done.match(last) && !last.payload) await dispatch(getPayoutMethods());
    return last;
  };
  const tell = (last: Outcome) => {
    const said = messageOf(last);
    const canMend = said !== undefined && !savePayoutMethod.errored.match(last);
    const message = supportText(said) ?? said ?? TRY_AGAIN;
    error.tell(last, { title: 'Error', message, extra: canMend && <Requirements /> });
  };

  const save = async (forms: PayoutForms, kind: PayoutKind) => {
    const account = accountOf(forms, kind);
    setSaving(true);
    const last = await whileHere(
      fromSellingFlow ? saveAtOnce(kind, account) : dispatch(editPayoutMethod(account)),
    );
    setSaving(false);
    if (isFailure(last)) return tell(last);
    onSaved();
    if (fromSellingFlow || last === DROPPED) return;
    navigate('Auth', {
      screen: 'Validate',
      params: pinRequest.action('medio de cobro', email, { account: { [kind]: account } }),
    });
  };
  return { save, isSaving, error };
}

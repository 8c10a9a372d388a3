/*
 * Turns a form into an account and hands the saving of it to `send`, together with the texts for
 * success and failure. In the selling flow the steps run here one after the other: check the
 * email, save, reload if needed. Otherwise editPayoutMethod is sent, and the PIN page gets a
 * request that carries the account again.
 */
import { supportText } from '~/base/errorTexts';
import { AppConfig } from '~/base/config';
import type { Send } from '~/blocks/sending/useSending';
import { pinRequest } from '~/navigation/pinValidation';
import { openUrl } from '~/platform/openUrl';
import {
  checkMercadopago,
  editPayoutMethod,
  getPayoutMethods,
  savePayoutMethod,
} from '~/state/auth/accountCreators';
import { isFailure, type Outcome } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofText } from '~/ui/text';
import { pinPage } from '~/blocks/sending/pinPage';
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

/**
 * The text is chosen in order: the one supportText has for the server's message, the message
 * itself, then TRY_AGAIN if there was none. The requirements link is added only if there was a
 * message and the outcome isn't savePayoutMethod.errored, so a refused email check with a message
 * shows it.
 */
function failureOf(last: Outcome) {
  const said = messageOf(last);
  const canMend = said !== undefined && !savePayoutMethod.errored.match(last);
  const message = supportText(said) ?? said ?? TRY_AGAIN;
  return { title: 'Error', message, extra: canMend && <Requirements /> };
}

/** Saves a payout account. While the user is publishing a product it is saved at once, otherwise only after a PIN. */
export function useSaveAccount(fromSellingFlow: boolean, send: Send) {
  const dispatch = useAppDispatch();
  const email = useAppSelector(({ auth }) => auth.statsPrivate?.email);

  const saveAtOnce = async (kind: PayoutKind, account: ReturnType<typeof accountOf>) => {
    // Only an account that has an email is checked. A failed check is returned as the final
    // outcome, so nothing is saved after it.
    if (account.email !== undefined) {
      const checked = await dispatch(checkMercadopago(account.email));
      if (isFailure(checked)) return checked;
    }
    const last = await dispatch(savePayoutMethod({ [kind]: account }));
    // The response may be empty. Then the saved accounts have to be loaded.
    if (savePayoutMethod.done.match(last) && !last.payload) await dispatch(getPayoutMethods());
    // The outcome of the save is returned, not that of the reload: if only the reload fails, the
    // account still counts as saved.
    return last;
  };
  return (forms: PayoutForms, kind: PayoutKind) => {
    const account = accountOf(forms, kind);
    // The account is stored under its kind, for example { paymentAccountBank: account }, because
    // editPayoutMethod gets the account without it.
    const request = pinRequest.action('medio de cobro', email, { account: { [kind]: account } });
    return send(
      'guardar tu medio de cobro',
      fromSellingFlow ? saveAtOnce(kind, account) : editPayoutMethod(account),
      {
        ...(fromSellingFlow
          ? { news: 'Guardamos tu medio de cobro' }
          : pinPage('Falta confirmar tu medio de cobro', request)),
        failure: failureOf,
      },
    );
  };
}

import type { CarrierRecord } from '~/base/records/shipping';
import type { Subject } from '../core/sliceOf';
import * as f from './accountFamilies';
import type { AuthState } from './state';

const refusable = [
  f.setPaymentMethod,
  f.editPaymentMethod,
  f.checkMercadopago,
  f.setSellingAddress,
  f.setCarrier,
];
/** What the server says of a refusal stays in `error`, for the page that asked, until the next request. */
const refusals = [
  f.clearPaymentMethod.requested,
  ...refusable.flatMap(({ requested, errored }) => [requested, errored]),
];
const changes = [f.setPaymentMethod.done, f.clearPaymentMethod.done];

function keepCarriers(state: AuthState, carriers?: CarrierRecord[]) {
  if (carriers) state.statsPrivate = { ...state.statsPrivate, shipping_options: carriers };
}

/** Where her money goes and from where she sends. */
export const payout: Subject<AuthState> = {
  cases: (on) => {
    for (const step of refusals) {
      on.addCase(step, (state, { error }) => {
        state.error = error ?? null;
      });
    }
    for (const done of changes) {
      on.addCase(done, (state, { payload }) => {
        if (!payload) return;
        state.paymentMethods = {
          paymentAccountBank: payload.payment_account_bank ?? null,
          paymentAccountMercadopago: payload.payment_account_mercadopago ?? null,
          paymentAccountCheck: payload.payment_account_check ?? null,
        };
      });
    }
    on.addCase(f.getPaymentMethods.done, (state, { paymentMethods }) => {
      state.paymentMethods = {
        paymentAccountBank: paymentMethods?.payment_account_bank,
        paymentAccountMercadopago: paymentMethods?.payment_account_mercadopago,
        paymentAccountCheck: paymentMethods?.payment_account_check,
      };
    });
    on.addCase(f.setSellingAddress.done, (state, { payload }) => {
      if (payload.sellingAddress) state.userDetails.selling_address = payload.sellingAddress;
      keepCarriers(state, payload.carrier);
    });
    on.addCase(f.setCarrier.done, (state, { payload }) => keepCarriers(state, payload.carrier));
  },
  flags: { loading: [f.getPaymentMethods, f.editPaymentMethod.done] },
  named: [...refusals, ...changes, f.checkMercadopago.done, f.setSellingAddress.done],
};

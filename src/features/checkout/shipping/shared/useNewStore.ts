import type { NewStore } from '~/base/records/shipping';
import { generalFailure, useSending } from '~/blocks/sending/useSending';
import { saveShippingStore } from '~/state/checkout/shippingCreators';

const nobody = { firstName: '', lastName: '', personId: '' };
type Recipient = typeof nobody;

/**
 * Saves the branch or office where the parcels are collected, and who collects them. `onSaved` is called unless the buyer
 * has left the form.
 */
export function useNewStore(onSaved: () => void) {
  const { typed: recipient, change, send, isSending } = useSending('recipient', nobody);
  const save = (store: NewStore['store']) =>
    send('guardar quién retira tu pedido', saveShippingStore({ store, ...recipient }), {
      onDone: () => {
        // She may come back to correct it.
        change(recipient);
        onSaved();
      },
      failure: generalFailure,
      // The form belongs to a purchase.
      page: null,
    });
  const field = (name: keyof Recipient) => ({
    value: recipient[name],
    onChangeText: (text: string) => change({ [name]: text }),
  });
  return { recipient, field, save, isSending };
}

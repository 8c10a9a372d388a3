/*
 * Tells a seller in a coloured name and a sentence what has become of the credit from one sale.
 * The first financial record of type Sale supplies the state, which then picks both the entry in
 * the table and the sentence.
 */
import { View } from 'react-native';
import { getOffsetDate } from '~/base/dates';
import type { OrderRecord } from '~/base/records/order';
import { terms } from '~/base/terms';
import { Divider } from '~/ui/layout/Divider';
import { ZofLightText, ZofMediumText } from '~/ui/text';

const states = {
  PENDING: { name: 'A liberar', color: '#016ae3' },
  COOLDOWN: { name: 'Solo para comprar', color: '#ff9d00' },
  READY: { name: 'Disponible', color: '#55b97c' },
};

/** When the seller can withdraw the money, which is some days after the sale has ended. */
function releaseOf({ date_finalized: over }: OrderRecord): string {
  // Without a finishing date to count from, the sentence ends in the vague "en los próximos días"
  // instead of a day and hour.
  const day = getOffsetDate(over)?.add(terms.daysToWithdraw, 'day');
  return day?.format('[el] DD/MM [a las] hh:mm a') ?? 'en los próximos días';
}

function explain(order: OrderRecord, state: keyof typeof states): string {
  if (state === 'PENDING') return 'Tu dinero será liberado una vez que el pedido se de por completado';
  if (state === 'READY') return 'Tu dinero está disponible para retirar o comprar';
  // COOLDOWN is what remains here, and it is the one state whose sentence needs a date.
  return `Tu dinero estará disponible ${releaseOf(order)}`;
}

/** Whether the seller can already use the money from this sale. */
export function SaleCreditState({ order }: { order: OrderRecord }) {
  const state = order.financial_records?.find(({ type }) => type === 'Sale')?.state;
  // An order without a sale record shows nothing. The check against the table also covers a state
  // that it doesn't list, for which the destructuring below would throw.
  if (!state || state === 'CREATED' || !(state in states)) return null;
  const { name, color } = states[state];
  return (
    <>
      <Divider />
      <View style={{ rowGap: 4 }}>
        <ZofMediumText style={{ color: '#707070' }}>Estado del crédito:</ZofMediumText>
        <ZofMediumText style={{ color }}>{name}</ZofMediumText>
        <ZofLightText>{explain(order, state)}</ZofLightText>
      </View>
    </>
  );
}

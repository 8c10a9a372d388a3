/*
 * Checks which steps of an exchange hold at once, from the photos to the return shipment. Each
 * case describes a small order, and the names of the steps that are true are compared with the
 * expected ones.
 */
import type { ChangeMotive, OrderRecord } from '../records/order';
import type { ShippingStatus } from '../records/shipping';
import { exchangeSteps } from './exchange';

interface Asked {
  motive: ChangeMotive;
  verified?: boolean;
  /** The status of the return shipment, if there is one. */
  back?: ShippingStatus;
  carrier?: 'Oca' | 'OFFICE';
}

/**
 * The first product isn't being returned, so the motive has to be found among several. The empty
 * comment still counts as one, because `exchangeSteps` compares it with null.
 */
const order = ({ motive, verified = false, back, carrier = 'Oca' }: Asked) =>
  ({
    status: 'STATUS_CHANGE_REQUESTED',
    change_status: { requested: true, verified, punishment: false },
    products: [{ change_motive: null }, { change_motive: motive, change_user_comments: '' }],
    shippings: [
      ...(back ? [{ status: back }] : []),
      { status: 'STATUS_RECEIVED', carrier: { name: carrier } },
    ],
  }) as unknown as OrderRecord;

test.each<[string, Asked, (keyof ReturnType<typeof exchangeSteps>)[]]>([
  ['the staff look at the photos', { motive: 'BAD_PRODUCT' }, ['awaitsStaff', 'canWithdraw']],
  ['the staff have verified it', { motive: 'BAD_PRODUCT', verified: true }, ['lacksLabel', 'canWithdraw']],
  ['the return has a label', { motive: 'SIZE', back: 'STATUS_IDLE' }, ['hasLabel', 'canWithdraw']],
  [
    'the return is on its way',
    { motive: 'WRONG_PRODUCT', verified: true, back: 'STATUS_TRAVELING' },
    ['hasLabel'],
  ],
  [
    'the buyer takes it to the office',
    { motive: 'BAD_PRODUCT', carrier: 'OFFICE' },
    ['hasLabel', 'canWithdraw'],
  ],
])('an exchange: %s', (_, asked, expected) => {
  const steps = Object.entries(exchangeSteps(order(asked)));
  // The names come in the order in which `exchangeSteps` returns its fields, so the expected lists
  // must keep that order.
  expect(steps.filter(([, holds]) => holds).map(([step]) => step)).toEqual(expected);
});

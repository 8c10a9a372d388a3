/*
 * Builds the texts that describe a home address.
 */
import type { AddressRecord } from '~/base/records/shipping';

export const streetOf = ({ address }: AddressRecord) => `${address?.street} ${address?.number}`;
export const townOf = ({ address }: AddressRecord) =>
  `${address?.region.name}, ${address?.region.state.name}`;

/**
 * Without a first and last name the third line is empty and drops out, which leaves two lines.
 */
export const linesOf = (home: AddressRecord): string[] =>
  [
    streetOf(home),
    `${townOf(home)} · CP:${home.address?.postal_code}`,
    [home.first_name, home.last_name].filter(Boolean).join(' '),
  ].filter(Boolean);

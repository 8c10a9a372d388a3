import type { Id } from '~/base/address';

/** The ids of the options that a section offers, as text. */
export type Offered = ReadonlySet<string>;

/** What the server counted at least one of, and what is chosen: nobody could undo a choice that isn't shown. */
export const offer = (counts: object, ...chosen: (readonly Id[])[]): Offered =>
  new Set([...Object.keys(counts), ...chosen.flat().map(String)]);

/** All options where nothing narrows them. */
export const among = <Option extends { id: Id }>(
  options: readonly Option[],
  offered?: Offered,
): readonly Option[] => (offered ? options.filter(({ id }) => offered.has(String(id))) : options);

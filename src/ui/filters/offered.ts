import type { Id } from '~/base/address';

/** The ids of the options that a section shows, as strings. */
export type Offered = ReadonlySet<string>;

/**
 * The options for which the server has counted something, and the chosen ones, because
 * the user has to see a choice to undo it.
 */
export const offeredBy = (counts: object, ...chosen: (readonly Id[])[]): Offered =>
  new Set([...Object.keys(counts), ...chosen.flat().map(String)]);

/** The options that are offered. Without `offered` these are all options. */
export const onlyOffered = <Option extends { id: Id }>(
  options: readonly Option[],
  offered?: Offered,
): readonly Option[] => (offered ? options.filter(({ id }) => offered.has(String(id))) : options);

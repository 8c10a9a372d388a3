import type { PartnerSide } from '~/base/records/partner';
import type { PartnerRole } from '~/base/roles';
import type { User } from '../data/model';

export const isIn = ({ roles }: User, ...wanted: PartnerRole[]) =>
  wanted.some((role) => roles.includes(role));

/** Whether she has come any way at all on this side. */
export const isOn = (side: PartnerSide, { roles }: User) =>
  roles.some((role) => role.startsWith(side === 'supplier' ? 'ROLE_SUPPLIER' : 'ROLE_RESELLER'));

/** One role takes the place of another; without a new one it is only taken away. */
export function moveOn(user: User, from: PartnerRole, to?: PartnerRole) {
  if (isIn(user, from)) user.roles = [...user.roles.filter((role) => role !== from), ...(to ? [to] : [])];
}

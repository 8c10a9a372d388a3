import type { PartnerSide } from '~/base/records/partner';
import type { PartnerRole } from '~/base/roles';
import type { User } from '../data/model';

export const isIn = ({ roles }: User, ...wanted: PartnerRole[]) =>
  wanted.some((role) => roles.includes(role));

/** Whether the user is on this side of the programme, also if her request is still pending. */
export const isOn = (side: PartnerSide, { roles }: User) =>
  roles.some((role) => role.startsWith(side === 'supplier' ? 'ROLE_SUPPLIER' : 'ROLE_RESELLER'));

/** Replaces one role by another. Without `to` the role is only removed. */
export function moveOn(user: User, from: PartnerRole, to?: PartnerRole) {
  if (isIn(user, from)) user.roles = [...user.roles.filter((role) => role !== from), ...(to ? [to] : [])];
}

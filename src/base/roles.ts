/** The type of a closet. Users have it as their `type` and among their roles. */
export type ClosetType =
  'ROLE_PREMIUM' | 'ROLE_CELEBRITY' | 'ROLE_VIP' | 'ROLE_SHOWROOM' | 'ROLE_MARKETPLACE' | 'ROLE_SOLIDARY';

const partnerRoles = [
  'ROLE_RESELLER',
  'ROLE_RESELLER_PENDING',
  'ROLE_RESELLER_PENDING_EVALUATION',
  'ROLE_RESELLER_PENDING_MATCH',
  'ROLE_SUPPLIER',
  'ROLE_SUPPLIER_PENDING',
] as const;
/** How far a user has come in the programme of resellers and suppliers. */
export type PartnerRole = (typeof partnerRoles)[number];

export type UserRole =
  | ClosetType
  | PartnerRole
  | 'ROLE_SHOWROOM_PENDING'
  /** The closet is paused. */
  | 'ROLE_VACATION'
  /** The closet is closed. */
  | 'ROLE_DISABLED'
  | 'ROLE_ROOT';

interface WithRoles {
  roles?: readonly string[] | null;
}
export const hasRole = (user: WithRoles | null | undefined, ...roles: UserRole[]): boolean =>
  roles.some((role) => user?.roles?.includes(role));

export const hasPartnerRole = (roles?: readonly string[] | null): boolean =>
  partnerRoles.some((role) => roles?.includes(role));

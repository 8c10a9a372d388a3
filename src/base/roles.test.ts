/*
 * Checks that one programme role among others is enough, and that null or missing lists give
 * false.
 */
import { hasPartnerRole } from './roles';

test('any role of the programme makes a member', () => {
  expect(hasPartnerRole(['ROLE_VIP', 'ROLE_SUPPLIER_PENDING'])).toBe(true);
  expect([hasPartnerRole(['ROLE_VIP']), hasPartnerRole(null), hasPartnerRole()]).toEqual([
    false,
    false,
    false,
  ]);
});

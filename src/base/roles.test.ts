import { hasPartnerRole } from './roles';

test('who takes part in the programme', () => {
  expect(hasPartnerRole(['ROLE_VIP', 'ROLE_SUPPLIER_PENDING'])).toBe(true);
  expect([hasPartnerRole(['ROLE_VIP']), hasPartnerRole(null), hasPartnerRole()]).toEqual([
    false,
    false,
    false,
  ]);
});

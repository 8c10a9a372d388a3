/*
 * Runs the rules for profile fields against tables of texts that must pass and texts that must
 * fail. The phone tests take two paths over the same cleaning step: `phoneOf` shows what is sent,
 * `checkPhone` which parts are marked. No state is shared except three constants that shorten the
 * last table.
 */
import * as rules from './fieldRules';

test.each<[string, (text: string) => boolean, string[], string[]]>([
  [
    'names',
    rules.isName,
    ['Al', 'María José', 'ana ', "O'Higgins", 'D’Angelo', 'Núñez-Agüero', 'Łukasz', 'Ольга'],
    ['', 'A', '  ', '--', 'Ana2', 'ana@zof'],
  ],
  [
    'e-mails',
    rules.isEmail,
    ['ana@zof.test', 'a.b-c_d@mail.zof.com.ar', 'ANA@Zof.COM', 'ana+ropa@zof.studio'],
    ['', 'ana', 'ana@zof', 'ana..b@zof.test', 'ana@zof.c', 'ana@zof..ar', 'ana@zof,com', 'ana@zof.ar '],
  ],
  [
    'nicknames',
    rules.isNickname,
    ['ana', 'ana.paz_1-2', 'a'.repeat(25)],
    ['an', 'a'.repeat(26), 'ana paz', 'añil'],
  ],
  [
    'account numbers',
    rules.isCbu,
    ['0000003100030555111409', '2850590940090418135201', '0'.repeat(22)],
    // Too short, two digits swapped in each block, one wrong digit in each block.
    [
      '000000310003055511140',
      '0000030100030555111409',
      '0000003100030555111490',
      '0000003200030555111409',
      '0000003100030555211409',
    ],
  ],
  [
    'web addresses',
    rules.isWebAddress,
    ['zof.com', 'https://www.zof.com.ar/ropa?talle=m', 'http://zof.com:8080'],
    ['', 'zof', 'www.', 'ftp://zof.com', 'zof com', 'https://'],
  ],
])('%s', (_, isOne, good, bad) => {
  // Comparing lists instead of booleans makes a failure name the texts that were judged wrongly.
  expect(good.filter((text) => !isOne(text))).toEqual([]);
  expect(bad.filter(isOne)).toEqual([]);
});

// Only the exact nickname or the part before the "@" is refused, so "AnaPaz2027" and the whole
// address pass. "ñññññ2027" fails because only a to z count as letters here.
test('a password is neither short nor simple, and not the name of its owner', () => {
  const owner = { username: 'anapaz2027', email: 'ana.paz99@zof.test' };
  const good = ['ropa2027', 'ropa 20ñ7', 'AnaPaz2027', 'ana.paz99@zof.test'];
  const bad = ['ropa202', 'roparopa', '20272027', 'ñññññ2027', 'anapaz2027', 'ana.paz99'];
  expect([...good, ...bad].filter((text) => rules.isPassword(text, owner))).toEqual(good);
  expect(rules.isPassword('anapaz2027', {})).toBe(true);
});

// Months of `Date` count from 0, so 2 is March. 31/04/1990 is null because no valid date formats
// back to that text.
test.each([
  ['05/03/1990', new Date(1990, 2, 5)],
  ['29/02/2000', new Date(2000, 1, 29)],
  // On this day the clocks went forward at midnight, so it had no midnight.
  ['01/12/1988', new Date(1988, 11, 1)],
  ['29/02/1999', null],
  ['31/04/1990', null],
  ['00/01/1990', null],
  ['01/13/1990', null],
  ['5/3/1990', null],
  ['', null],
])('the day %j', (text, day) => expect(rules.dayOf(text)).toEqual(day));

/**
 * Lets rows of the phone table write `{ areaCode, number }` for marks that are true.
 */
const { countryCode, areaCode, number } = { countryCode: true, areaCode: true, number: true };
test('the number of a house has digits, or is "S/N" however that is typed', () => {
  const typed = ['12a3', '123456', 'S/N', 's/n', 'sn', 'S', 's/', 'calle', ' s/n '].map(rules.houseNumberOf);
  expect(typed).toEqual(['123', '12345', 'S/N', 'S/N', 'S/N', 'S', 'S/', '', 'S/N']);
  // The error text is truthy, so the filter keeps the unfinished entries. An empty number gets no
  // error from this rule.
  expect(typed.filter(rules.houseNumberError)).toEqual(['S', 'S/']);
});

test('the 0 and the 15 of a call within Argentina are left out, but not a 15 that belongs to the number', () => {
  const sent = (countryCode: string, areaCode: string, number: string) =>
    rules.phoneOf({ countryCode, areaCode, number });
  // Without its 0 the area code has 2 digits and the number 10. Together they make 12, so the 15
  // is dropped.
  expect(sent('+549', '011', '15 4455-6677')).toBe('+5491144556677');
  expect(sent('+549', '02966', '15445566')).toBe('+5492966445566');
  // Here 2 and 8 digits make 10, already a full number, so the 15 stays.
  expect(sent('+549', '11', '15445566')).toBe('+5491115445566');
  expect(sent('+598', '09', '1544556677')).toBe('+598091544556677');
});

test.each<[string, string, string, rules.PhoneMarks, boolean?]>([
  ['+549', '11', '44556677', {}],
  ['+549', '2966', '445566', {}],
  ['+54 9', '11 ', '4455-6677', {}],
  ['+549', '011', '15 4455-6677', {}],
  ['+549', '02966', '15445566', {}],
  ['+549', '11', '15445566', {}],
  ['+549', '11', '4455667', { areaCode, number }, true],
  ['+54', '11', '44556677', { countryCode }, true],
  ['+54', ' ', '', { countryCode, areaCode, number }, true],
  ['+598', '9', '1', {}],
  ['+598', ' ', '1', { areaCode }],
  ['549', '11', '44556677', { countryCode }],
  ['+', '11', '  ', { countryCode, number }],
])('the phone %s %s %s', (country, area, rest, wrong, brokenArgentineRule = false) => {
  const check = rules.checkPhone({ countryCode: country, areaCode: area, number: rest });
  // `checkPhone` also returns false for correct parts, which `toEqual` would not treat as absent.
  const marks = Object.fromEntries(Object.entries(check.marks).filter(([, isWrong]) => isWrong));
  expect({ ...check, marks }).toEqual({
    accepted: Object.keys(wrong).length === 0,
    marks: wrong,
    brokenArgentineRule,
  });
});

/*
 * Checks the list search with town names, where accents, capitals and outer blanks make no
 * difference.
 */
import { matching } from './search';

const towns = ['Córdoba', 'Neuquén', 'Bahía Blanca', 'Núñez', 'SALTA', 'Villa Nueva'];

// Two blanks normalise to an empty text, which filters nothing.
test.each([
  ['cordoba', ['Córdoba']],
  ['CÓRDOBA', ['Córdoba']],
  ['neuquen', ['Neuquén']],
  ['bahia ', ['Bahía Blanca']],
  ['nuñe', ['Núñez']],
  ['salta', ['SALTA']],
  ['xilofón', []],
  ['  ', towns],
])('"%s" finds %j', (typed, found) => {
  expect(matching(towns, typed, (town) => town)).toEqual(found);
});

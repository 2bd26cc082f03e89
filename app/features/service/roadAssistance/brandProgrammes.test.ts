/*
 * Checks that numeric and string brand codes find their programme, and that other codes get
 * Arvel's terms with Tavrin in the disclaimer.
 */
import { getBrandProgramme } from './brandProgrammes';

test.each([
  [301, 'ARVEL', 'ARVEL_assistance'],
  ['302', 'LUNARO', 'LUNARO_assistance'],
  [340, 'TAVRIN', 'TAVRIN_assistance'],
  [201, 'TAVRIN', 'ARVEL_assistance'],
  [undefined, 'TAVRIN', 'ARVEL_assistance'],
])('brand %j has the name %s in the disclaimer, and the terms %s', (brand, disclaimerName, termsSlug) => {
  expect(getBrandProgramme(brand)).toMatchObject({ disclaimerName, termsSlug });
});

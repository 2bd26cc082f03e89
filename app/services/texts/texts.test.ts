import { en } from './en';
import { ru } from './ru';

/** The texts by their keys. A list counts as one text, since languages differ in their number of plural forms. */
function listTexts(value: unknown, key = ''): [key: string, text: string][] {
  if (typeof value === 'string') return [[key, value]];
  if (Array.isArray(value) && value.every((item) => typeof item === 'string'))
    return [[key, value.join('\n')]];
  return Object.entries(value as object).flatMap(([name, part]) => listTexts(part, `${key}.${name}`));
}

const outline = (table: object) =>
  Object.fromEntries(
    listTexts(table).map(([key, text]) => [key, [...new Set(text.match(/\{\d\}/g))].sort()]),
  );

// The compiler sees neither the length of a list of pages nor what stands inside a text.
it('has every text in both languages, with places for the same values', () => {
  const toldWithoutTheNumber = { '.profile.phoneChange.succeed': [] };
  expect(outline(ru)).toEqual({ ...outline(en), ...toldWithoutTheNumber });
});

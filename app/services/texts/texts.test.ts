import { en } from './en';
import { ru } from './ru';

/** A list counts as one text, because languages have different numbers of plural forms. */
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

// The compiler cannot check the length of lists and the placeholders in a text.
it('has all texts in both languages, with the same placeholders', () => {
  const toldWithoutTheNumber = { '.profile.phoneChange.succeed': [] };
  expect(outline(ru)).toEqual({ ...outline(en), ...toldWithoutTheNumber });
});

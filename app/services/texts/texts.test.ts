import { en } from './en';
import { ru } from './ru';

const countTexts = (value: unknown): number =>
  typeof value === 'string'
    ? 1
    : Object.values(value as object).reduce<number>((sum, part) => sum + countTexts(part), 0);

// The tables are complete: a text more or less means that a screen went its own way.
it('holds 56 groups and as many texts as the screens show', () => {
  expect([Object.keys(en).length, Object.keys(ru)]).toEqual([56, Object.keys(en)]);
  expect([countTexts(en), countTexts(ru)]).toEqual([2393, 2414]);
});

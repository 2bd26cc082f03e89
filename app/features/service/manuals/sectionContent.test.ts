/*
 * Checks which block a search reports, and how broken section bodies are parsed.
 */
import { findHits, readBlocks } from './sectionContent';

/**
 * The picture's address contains "масло" but is not searched, so the first hit is block 4. "axb"
 * shows that "a.b" is plain text, not a pattern. The prompt has no text, which must not be found
 * as "undefined".
 */
const body = JSON.stringify([
  null,
  { kind: 'image', data: { url: '/масло.png' } },
  { kind: 'text' },
  { kind: 'heading', data: { text: 'Уровень (щуп)' } },
  { kind: 'prompt', data: { title: 'Горячее МАСЛО' } },
  { kind: 'text', data: { text: 'Масло и axb, двигатель' } },
]);
const section = { id: '1', title: 'Двигатель', content: { body } };

test.each([
  ['двигатель', [undefined]],
  ['масло', [4]],
  ['(', [3]],
  ['a.b', []],
  ['undefined', []],
])('search for "%s" finds the blocks %j (undefined: the title)', (searchText, positions) => {
  expect(
    findHits([section], searchText).map(({ renderContent }) => renderContent?.renderComponentIndex),
  ).toEqual(positions);
});

test.each([
  ['', []],
  ['[{"kind":', []],
  ['{"kind":"text"}', []],
  ['[null,7]', [null, null]],
])('parses the body %j as %j', (text, blocks) => {
  expect(readBlocks({ content: { body: text } })).toEqual(blocks);
});

/*
 * Checks the font files against what the app displays. `readCharacters` parses the binary
 * character map of a font, and the tests compare the result with the icon table and with a sample
 * of letters and signs.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { IconEnum } from './icons';

const FONTS = join(__dirname, '../../assets/fonts');

/** The code points in a font, read from the format 4 table of its character map. */
function readCharacters(file: string): Set<number> {
  const font = readFileSync(join(FONTS, file));
  // The search starts after the 12-byte file header. The table's offset stands 8 bytes into its
  // directory entry, after the tag and the checksum.
  const cmap = font.subarray(font.readUInt32BE(font.indexOf('cmap', 12, 'latin1') + 8));
  const characters = new Set<number>();
  for (let part = 0; part < cmap.readUInt16BE(2); part++) {
    const table = cmap.subarray(cmap.readUInt32BE(8 + part * 8));
    if (table.readUInt16BE(0) !== 4) continue;
    // The column of range ends starts at byte 14, and the column of starts follows it after 2
    // bytes of padding. With three ranges the size is 6: ends are read at 14 and 16, their starts
    // at 22 and 24.
    const columnSize = table.readUInt16BE(6);
    // The last range only marks the end.
    for (let range = 14; range < 12 + columnSize; range += 2) {
      const end = table.readUInt16BE(range);
      for (let code = table.readUInt16BE(range + columnSize + 2); code <= end; code++) characters.add(code);
    }
  }
  return characters;
}

const codePoints = (text: string) => [...text].map((character) => character.codePointAt(0));

it('has every icon of the table in the icon font, and no other (else run `npm run icons`)', () => {
  const named = new Set(codePoints(Object.values(IconEnum).join('')));
  expect(readCharacters('icomoon.ttf')).toEqual(named);
});

it.each(['Light', 'Regular', 'SemiBold', 'Bold'])(
  'has all letters of both languages in the %s font',
  (face) => {
    const characters = readCharacters(`ALText-${face}.ttf`);
    const needed = 'Az09 ÀéßЁёЪъЯя«»„“”’—–…№₽€$°%·•×→\u00a0\u202f';
    expect(codePoints(needed).filter((code) => !characters.has(code!))).toEqual([]);
  },
);

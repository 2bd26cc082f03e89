/**
 * Creates `app/assets/fonts/icomoon.ttf` from the theme's icon table and the drawings in `glyphs.ts`. After a
 * change to either, run `npm run icons` and commit the font.
 *
 * A drawing is an SVG on a 24 by 24 grid with filled shapes. Strokes are lost, so convert them to outlines
 * first.
 */
import { createReadStream, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { buffer } from 'node:stream/consumers';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';

import { IconEnum, type IconName } from '@/ui/theme/icons';

import { glyphSources } from './glyphs';

const root = join(__dirname, '../..');

// The em box is the 24 by 24 grid, with 40 units per grid step. The baseline is 4 steps above its lower edge,
// which aligns icons with the middle of capital letters in the same line.
const EM = 960;
const DESCENT = 160;
const ASCENT = EM - DESCENT;

/**
 * Shown for missing characters. It fills the em box, so that the bounds of the font equal its ascent and
 * descent. Android uses the bounds as line height, and icons would otherwise not be centred.
 */
const MISSING_GLYPH =
  `<missing-glyph horiz-adv-x="${EM}" d="M0 ${ASCENT}H${EM}V${-DESCENT}H0Z` +
  `M40 ${ASCENT - 40}V${40 - DESCENT}H${EM - 40}V${ASCENT - 40}Z" />`;

function drawingPath(source: string): string {
  return source.startsWith('drawn/')
    ? join(__dirname, `${source}.svg`)
    : join(root, 'node_modules/@mdi/svg/svg', `${source}.svg`);
}

async function drawSvgFont(): Promise<string> {
  const font = new SVGIcons2SVGFontStream({
    fontName: 'icomoon',
    fontHeight: EM,
    descent: DESCENT,
    normalize: true,
    round: 10,
  });
  const result = buffer(font);
  const drawn = new Map<string, string>();
  for (const [name, character] of Object.entries(IconEnum)) {
    const source = glyphSources[name as IconName];
    const earlier = drawn.get(character);
    if (earlier === source) continue;
    if (earlier) throw new Error(`${name}: its code point already shows ${earlier}, not ${source}`);
    drawn.set(character, source);
    const glyph = createReadStream(drawingPath(source));
    font.write(Object.assign(glyph, { metadata: { name, unicode: [character] } }));
  }
  font.end();
  return (await result).toString().replace(/<missing-glyph[^>]*>/, MISSING_GLYPH);
}

function checksum(bytes: Buffer): number {
  let sum = 0;
  for (let at = 0; at < bytes.length; at += 4) sum = (sum + bytes.readUInt32BE(at)) >>> 0;
  return sum;
}

/** `svg2ttf` adds a line gap of 9 %. With it, browsers make the line higher than the icon. */
function removeLineGap(font: Buffer): void {
  const tables = new Map<string, { record: number; offset: number; length: number }>();
  for (let record = 12; record < 12 + 16 * font.readUInt16BE(4); record += 16) {
    const offset = font.readUInt32BE(record + 8);
    const length = font.readUInt32BE(record + 12);
    tables.set(font.toString('latin1', record, record + 4), { record, offset, length });
  }
  const os2 = tables.get('OS/2');
  const head = tables.get('head');
  if (!os2 || !head) throw new Error('The font lacks a table');
  font.writeInt16BE(0, os2.offset + 72); // sTypoLineGap
  font.writeUInt16BE(ASCENT, os2.offset + 74); // usWinAscent
  const paddedEnd = os2.offset + Math.ceil(os2.length / 4) * 4;
  font.writeUInt32BE(checksum(font.subarray(os2.offset, paddedEnd)), os2.record + 4);
  font.writeUInt32BE(0, head.offset + 8); // The checksum of the file is calculated without this field.
  font.writeUInt32BE((0xb1b0afba - checksum(font)) >>> 0, head.offset + 8);
}

async function build(): Promise<void> {
  const font = Buffer.from(
    svg2ttf(await drawSvgFont(), {
      copyright: 'Material Design Icons by Pictogrammers (Apache License 2.0) and own drawings',
      description: 'Icons of the A&L app',
      url: 'https://pictogrammers.com',
      ts: 0, // A fixed time, so that the same drawings create the same file.
    }).buffer,
  );
  removeLineGap(font);
  writeFileSync(join(root, 'app/assets/fonts/icomoon.ttf'), font);
  console.log(`icomoon.ttf: ${new Set(Object.values(IconEnum)).size} glyphs, ${font.length} bytes`);
}

build().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});

/*
 * Arranges captioned screenshots into PNG sheets that can be looked at side by side. Pictures are
 * cut into strips that fit a column, the strips are distributed over sheets, and each sheet is
 * rendered as HTML in a browser page and captured. Heights must agree between layout and
 * rendering, so both count the caption and the strip and nothing else.
 */
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import type { Browser } from 'playwright-core';

import type { Picture } from './Visitor';
import { resultsFolder } from '../support/journey';
import { SCREEN } from '../support/phone';

const FOLDER = `${resultsFolder}/tour`;
const COLUMNS = 4;
const GAP = 8;
const CAPTION = 24;
/** Two screens high, so that a sheet is readable without zooming. */
const COLUMN_HEIGHT = 2 * (CAPTION + SCREEN.height);

export type CaptionedPicture = Picture & { caption: string; isFaulty: boolean };
type Strip = { picture: CaptionedPicture; top: number; height: number };

/** Splits screenshots that are higher than a column. */
function cutIntoStrips(picture: CaptionedPicture): Strip[] {
  const longest = COLUMN_HEIGHT - CAPTION;
  // With a screen 800 high, a strip holds 2 * 824 - 24 = 1624 px, so a picture of 2000 px gives
  // strips of 1624 and 376.
  return Array.from({ length: Math.ceil(picture.height / longest) }, (_, index) => ({
    picture,
    top: index * longest,
    height: Math.min(longest, picture.height - index * longest),
  }));
}

const measure = (column: Strip[]) => column.reduce((sum, { height }) => sum + CAPTION + height, 0);

/** Returns sheets of columns of strips. Adds each strip to the shortest column of the last sheet. */
function layOut(strips: Strip[]): Strip[][][] {
  const sheets: Strip[][][] = [];
  for (const strip of strips) {
    // Sorts a copy, so the columns keep their places on the sheet, while the push below still
    // changes the real column. Empty columns measure 0 and are filled first.
    const [shortest] = [...(sheets.at(-1) ?? [])].sort((a, b) => measure(a) - measure(b));
    // A strip with its caption never exceeds an empty column, so a new sheet always has room for
    // it. Earlier sheets are not tried again.
    if (shortest && measure([...shortest, strip]) <= COLUMN_HEIGHT) shortest.push(strip);
    else sheets.push(Array.from({ length: COLUMNS }, (_, index) => (index === 0 ? [strip] : [])));
  }
  return sheets;
}

const renderStrip = ({ picture: { image, caption, isFaulty }, top, height }: Strip) => `
  <div style="height:${CAPTION}px;overflow:hidden;${isFaulty ? 'background:#c62828' : ''}">
    ${top > 0 ? '… ' : ''}${caption}
  </div>
  <div style="height:${height}px;overflow:hidden">
    <img style="margin-top:${-top}px" src="data:image/png;base64,${image.toString('base64')}">
  </div>`;

const renderSheet = (columns: Strip[][]) => `
  <body style="margin:0;font:bold 14px/${CAPTION}px sans-serif;color:#fff">
    <main style="display:inline-flex;gap:${GAP}px;padding:0 ${GAP}px;background:#596273">
      ${columns
        .filter((column) => column.length > 0)
        .map((column) => `<div style="width:${SCREEN.width}px">${column.map(renderStrip).join('')}</div>`)
        .join('')}
    </main>
  </body>`;

/** Writes "NAME.1.png" and so on, and deletes previous sheets of that name. Returns the paths. */
export async function writeContactSheets(browser: Browser, name: string, pictures: CaptionedPicture[]) {
  mkdirSync(FOLDER, { recursive: true });
  // A run with fewer sheets would otherwise leave old ones with higher numbers. The dot keeps
  // sheets whose longer names merely begin with this name.
  readdirSync(FOLDER)
    .filter((file) => file.startsWith(`${name}.`))
    .forEach((file) => rmSync(`${FOLDER}/${file}`));

  const width = COLUMNS * (SCREEN.width + GAP) + GAP;
  const page = await browser.newPage({ viewport: { width, height: COLUMN_HEIGHT } });
  const paths: string[] = [];
  for (const columns of layOut(pictures.flatMap(cutIntoStrips))) {
    const path = `${FOLDER}/${name}.${paths.length + 1}.png`;
    await page.setContent(renderSheet(columns));
    await page.locator('main').screenshot({ path });
    paths.push(path);
  }
  await page.close();
  return paths;
}

/*
 * Tests the inspections of the tour on small pages written by hand. Every table holds a name, the
 * HTML and the expected verdict, and the journey loads each page and runs the matching inspection
 * inside the browser. Faulty examples stand beside similar correct ones, so an inspection that
 * reports too much fails as well as one that reports too little.
 */
import assert from 'node:assert/strict';

import { journey } from '../../support/journey';
import {
  findCoveredControls,
  findCrampedTexts,
  findOutliers,
  findScrollbars,
  findTraces,
  findWait,
} from '../../tour/inspections';

const wide = '<p style="width:500px">Wide</p>';
/**
 * A full-height list that scrolls down and cuts off what is too wide. Content beyond its right
 * edge is therefore out of reach, which is what makes it an outlier.
 */
const list = (content: string) => `<div style="height:100vh;overflow:hidden auto">${content}</div>`;

/**
 * The hidden screen contains a trace but expects false, because a text that nobody can see is no
 * fault.
 */
const traceCases: [name: string, html: string, hasTrace: boolean][] = [
  ['a normal text', '<p>Nancy drives 12 km</p>', false],
  ['a missing value', '<p>Hello, undefined!</p>', true],
  ['an empty value', '<p>Car №null</p>', true],
  ['a missing number in a field', '<input value="NaN km">', true],
  ['an unfilled text for screen readers', '<button aria-label="Page {0}"></button>', true],
  ['a trace on a hidden screen', '<div style="display:none"><p>Invalid Date</p></div>', false],
];

/**
 * The same wide paragraph is a fault directly in the list but not inside a row that scrolls
 * sideways or has been moved by a transform, since its hidden part can be brought into view there.
 */
const outlierCases: [name: string, html: string, isOutlier: boolean][] = [
  ['a wide text in a list', list(wide), true],
  ['a button pushed out of its row', list('<button style="margin-left:380px">OK</button>'), true],
  ['a row that scrolls', list(`<div style="overflow:auto hidden">${wide}</div>`), false],
  [
    'a row that is moved by a transform',
    list(`<div style="transform:translateX(-40px)">${wide}</div>`),
    false,
  ],
];

/**
 * `aria-valuenow` separates a bar that displays steps from a spinner. The skeleton must count
 * although it is hidden from screen readers.
 */
const waitCases: [name: string, html: string, isWait: boolean][] = [
  ['a spinner', '<p role="progressbar">…</p>', true],
  ['a skeleton', '<p aria-hidden="true" aria-busy="true">…</p>', true],
  ['a progress bar of steps', '<p role="progressbar" aria-valuenow="2">…</p>', false],
  ['a spinner on another tab', '<div style="visibility:hidden"><p role="progressbar">…</p></div>', false],
];

/**
 * The empty toast container marks the height, 72 px, at which toasts would begin.
 */
const withToasts = (control: string) =>
  `<div data-testid="TOASTS" style="position:absolute;top:72px"></div>${control}`;
/**
 * The first button spans 12 to 56 px and ends above the toasts. The second spans 40 to 84 px and
 * must be reported. The third spans 64 to 108 px and also crosses 72 px, yet must be accepted, so
 * crossing that height cannot be the sole criterion.
 */
const controlCases: [name: string, html: string, isCovered: boolean][] = [
  ['a button of the top bar', '<button style="position:absolute;top:12px;height:44px">Back</button>', false],
  [
    'a button that reaches below the top bar',
    '<button style="position:absolute;top:40px;height:44px">Back</button>',
    true,
  ],
  ['the first button below', '<button style="position:absolute;top:64px;height:44px">Buy</button>', false],
];

/**
 * At 100 px, long words have to break, and `overflow-wrap` lets them do so inside the word. The
 * relative position makes the tile the reference for the glyph in its corner.
 */
const tile = (content: string) =>
  `<div style="position:relative;width:100px;background:white;overflow-wrap:break-word">${content}</div>`;
const glyph = '<span style="position:absolute;top:0;left:0">♫</span>';
/**
 * A line break between words or after a hyphen is fine, but one inside a word is not. The clipped
 * paragraph expects false because its broken word lies below the single visible line. The badge
 * may overlap the icon since it has a background of its own.
 */
const crampedCases: [name: string, html: string, isCramped: boolean][] = [
  ['words on two lines', tile('<p>Special offers for you</p>'), false],
  ['a word on two lines', tile('<p>Internationalization</p>'), true],
  ['a sentence that breaks at a hyphen', tile('<p>Schedule test-drive</p>'), false],
  [
    'a broken word below the last line',
    tile('<p style="height:18px;overflow:hidden">Our internationalization</p>'),
    false,
  ],
  ['a text over an icon', tile(`${glyph}<span>Support</span>`), true],
  ['a badge over an icon', tile(`${glyph}<span style="position:relative;background:red">3</span>`), false],
];

journey('the checks of the tour report faulty screens and accept correct ones', async ({ page }) => {
  for (const [name, html, hasTrace] of traceCases) {
    await page.setContent(html);
    // `evaluate` sends the source of the function to the page, so an inspection cannot use
    // variables from its module. The case name is the assertion message and tells which page
    // failed.
    assert.equal((await page.evaluate(findTraces)).length > 0, hasTrace, name);
  }
  for (const [name, html, isOutlier] of outlierCases) {
    await page.setContent(html);
    assert.equal((await page.evaluate(findOutliers)).length > 0, isOutlier, name);
  }
  for (const [name, html, isCovered] of controlCases) {
    await page.setContent(withToasts(html));
    assert.equal((await page.evaluate(findCoveredControls)).length > 0, isCovered, name);
  }
  for (const [name, html, isCramped] of crampedCases) {
    await page.setContent(html);
    assert.equal((await page.evaluate(findCrampedTexts)).length > 0, isCramped, name);
  }
  await page.setContent(list('<p style="height:2000px"></p>'));
  // Asks for exactly one finding: the 2000 px paragraph makes the list scroll, and nothing else on
  // the page should be reported.
  assert.equal((await page.evaluate(findScrollbars)).length, 1);
  for (const [name, html, isWait] of waitCases) {
    await page.setContent(html);
    // `findWait` is judged by whether it returns something, unlike the inspections whose results
    // are counted.
    assert.equal(!!(await page.evaluate(findWait)), isWait, name);
  }
});

/*
 * Measures text in a real browser to show that Russian screens still fit when the font grows. The
 * first two journeys enlarge elements in the open page through inline styles, while the last two
 * start the app with a text scale of 1.3. Functions given to `evaluate` run inside the page, so
 * they use only their argument and browser globals, and hand back plain data. Most checks repeat
 * until the layout has settled, so a function that changes the page has to give the same result
 * when it runs again.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { openRoute, startAt } from '../../support/startAt';
import { findCrampedTexts, findOutliers } from '../../tour/inspections';

/** Doubles the font size like the phone's setting. Returns the left edge of the words and the bottom of the box. */
const enlarge = (text: Locator) =>
  text.evaluate((element) => {
    // Both values are read before the first write, because the computed style is live. With 16px
    // text and a line height of 1.5 they are 16 and 24, and become 32 and 48. Read after the font
    // size had changed, the line height would already be 48 and end up as 96.
    const { fontSize, lineHeight } = getComputedStyle(element);
    element.style.fontSize = `${2 * parseFloat(fontSize)}px`;
    // A line height of `normal` parses to NaN and is left alone, since it grows with the font by
    // itself.
    if (parseFloat(lineHeight)) element.style.lineHeight = `${2 * parseFloat(lineHeight)}px`;
    // A range measures the words themselves. The element's box can be wider than its words, so its
    // left edge alone could lie under the arrow although no letter does.
    const words = document.createRange();
    words.selectNodeContents(element);
    const { left, bottom } = element.getBoundingClientRect();
    // If the words start further left than their box, the edge of the box counts.
    return { start: Math.max(left, words.getBoundingClientRect().left), bottom };
  });

journey(
  'with a double font size a title does not cover the Back button, and a prize name is not cut off',
  async (app) => {
    const { page, texts } = app;
    await startAt(app, 'ScheduleTestdrive');
    const screen = page.getByTestId('SCHEDULE_TESTDRIVE_SCREEN');
    const arrow = await screen.getByTestId('BACK_BUTTON').boundingBox();
    const title = await enlarge(screen.getByRole('heading', { name: texts.arvel.scheduleTestdrive }));
    // `boundingBox` returns null for an element that is not visible, and that fails here too. An
    // arrow at x 16 with a width of 24 needs a title that begins at 40 or later.
    assert.ok(arrow && title.start >= arrow.x + arrow.width, `the title begins at ${title.start}`);

    await openRoute(page, 'ContestDetail', { id: 'contest-picnic' });
    const name = page.getByTestId('CONTEST_DETAIL').getByText('Набор для пикника');
    // The label is enlarged before the name is measured, so any shift it causes is already part of
    // `bottom`.
    await enlarge(page.getByTestId('CONTEST_DETAIL').getByText(texts.contests.prizes.main));
    const { bottom } = await enlarge(name);
    // Climbs to the nearest ancestor that clips its content, because that is the edge where the
    // name would be cut. The name needs such an ancestor: without one the climb runs past the root
    // element and throws.
    const cardEnd = await name.evaluate((element) => {
      let card = element.parentElement!;
      while (getComputedStyle(card).overflowY !== 'hidden') card = card.parentElement!;
      return card.getBoundingClientRect().bottom;
    });
    assert.ok(cardEnd >= bottom, `the card ends ${bottom - cardEnd} px above the end of the name`);
  },
  { language: 'ru' },
);

/** Doubles the font size of all texts except icons. Returns the texts that their tiles cut off. */
function findCutTexts(screen: Element): string[] {
  // Elements that hold only white space are dropped as well, as they have nothing to cut off.
  const texts = [...screen.querySelectorAll<HTMLElement>('[dir="auto"]')].filter(
    (text) => getComputedStyle(text).fontFamily !== 'icomoon' && text.textContent?.trim(),
  );
  // The mark in `dataset` keeps a repeated call from doubling a text twice, while texts that
  // rendered since the last call still get their turn. All new sizes are computed before any is
  // written, because nested texts inherit: if a 16px parent were written first, its child would
  // already read 32 and become 64.
  const sizes = texts
    .filter(({ dataset }) => !dataset.isLarge)
    .map((text) => ({ text, style: getComputedStyle(text) }))
    .map(({ text, style }) => ({
      text,
      font: 2 * parseFloat(style.fontSize),
      line: 2 * parseFloat(style.lineHeight),
    }));
  for (const { text, font, line } of sizes) {
    text.dataset.isLarge = 'true';
    text.style.fontSize = `${font}px`;
    if (line) text.style.lineHeight = `${line}px`;
  }
  // Looks for the nearest ancestor that does not let its content show outside, and stops at the
  // screen itself. A scrolling ancestor also ends the search, but is not reported, because the
  // rest of the text can be scrolled into view.
  return texts.flatMap((text) => {
    let tile = text.parentElement!;
    while (tile !== screen && getComputedStyle(tile).overflowY === 'visible') tile = tile.parentElement!;
    // One pixel of tolerance absorbs fractions: with a tile that ends at 210, a text ending at
    // 210.5 passes and one ending at 212 is cut.
    const isCut = text.getBoundingClientRect().bottom > tile.getBoundingClientRect().bottom + 1;
    return isCut && getComputedStyle(tile).overflowY === 'hidden' ? [text.textContent!] : [];
  });
}

journey(
  'the tiles on the home and shop screens grow with the font size',
  async (app) => {
    const { page } = app;
    // Comparing with an empty list puts the cut texts into the failure message. A screen without
    // texts would pass too, so the journey first waits for its content.
    const untilNoTextIsCut = (testId: string) =>
      retryUntilPasses(async () =>
        assert.deepEqual(await page.getByTestId(testId).evaluate(findCutTexts), []),
      );
    await startAt(app, 'News');
    await page.getByTestId('NEWS_SCREEN.HELP').waitFor();
    await page
      .getByTestId(/^CONTESTS\./)
      .first()
      .waitFor();
    await untilNoTextIsCut('NEWS_SCREEN');

    await openRoute(page, 'Shop');
    await page.getByText('Всё для путешествия').waitFor();
    // The dots accept whichever character separates the thousands, such as a non-breaking space.
    await page.getByText(/^От 3.090.000/).waitFor();
    await page.getByTestId('SOLD_OUT').first().waitFor();
    await untilNoTextIsCut('SHOP_SCREEN');
  },
  { language: 'ru' },
);

journey(
  'with large texts the search field ends before its Cancel button',
  async (app) => {
    const { page, texts } = app;
    await startAt(app, 'ZeltoTelematicsMap');
    const field = page.getByTestId('ZELTO_MAP.SHEET').getByTestId('SEARCH_INPUT');
    await field.click();
    const cancel = page.getByTestId('ZELTO_MAP.SHEET').getByText(texts.common.cancel, { exact: true });
    // Both boxes are read anew in each attempt, so an attempt never compares a new position with
    // an old one.
    await retryUntilPasses(async () => {
      const [{ x, width }, { x: start }] = [(await field.boundingBox())!, (await cancel.boundingBox())!];
      assert.ok(x + width <= start, `the field ends ${x + width - start} px too late`);
    });
  },
  { language: 'ru', textScale: 1.3 },
);

/** Returns the texts that end outside their button. */
function findOverflowingTexts(screen: Element): string[] {
  const texts = document.createRange();
  // The range yields separate rectangles for wrapped lines, and the one that reaches furthest
  // right decides. A button without any text or content gives `-Infinity`, which is never beyond
  // the edge.
  return [...screen.querySelectorAll('[role="button"]')].flatMap((button) => {
    texts.selectNodeContents(button);
    const end = Math.max(...[...texts.getClientRects()].map(({ right }) => right));
    return end > button.getBoundingClientRect().right ? [button.textContent!] : [];
  });
}

journey(
  'with large texts on a narrow screen no word is broken, leaves its button or is covered by a picture',
  async (app) => {
    const { page, texts } = app;
    await startAt(app, 'Garage');
    const title = page.getByText(texts.myGarage.setupZavoz.title.split('\n')[0]!);
    await title.scrollIntoViewIfNeeded();
    // The picture comes before the title in the document but has to stand to its right on the
    // screen, so the end of the title is compared with the start of the picture.
    const icon = title.locator('xpath=preceding-sibling::*').locator('rect').first();
    const [{ x, width }, { x: iconStart }] = [(await title.boundingBox())!, (await icon.boundingBox())!];
    assert.ok(x + width <= iconStart, `the title ends ${x + width - iconStart} px too late`);

    await openRoute(page, 'MyOrders');
    const orders = page.getByTestId('MY_ORDERS');
    await orders.getByText(texts.shop.bookingCars.title).waitFor();
    await retryUntilPasses(async () => assert.deepEqual(await orders.evaluate(findOverflowingTexts), []));

    await openRoute(page, 'CalculatorTO');
    await page.getByText('Семейный X12').filter({ visible: true }).waitFor();
    await retryUntilPasses(async () => assert.deepEqual(await page.evaluate(findCrampedTexts), []));

    await openRoute(page, 'Community');
    await page.getByTestId('TAB_COMMUNITY').getByText(texts.community.community).waitFor();
    // Waits until the tab has grown to the width of its label.
    await (await page.getByTestId('TAB_PROFILE').elementHandle())!.waitForElementState('stable');
    await retryUntilPasses(async () => assert.deepEqual(await page.evaluate(findOutliers), []));
    await openRoute(page, 'ZeltoTelematicsSettings');
    await page.getByText(texts.telematics.settings.burglaryNotifications).waitFor();
    await retryUntilPasses(async () => assert.deepEqual(await page.evaluate(findOutliers), []));
  },
  { language: 'ru', textScale: 1.3, context: { viewport: { width: 320, height: 844 } } },
);

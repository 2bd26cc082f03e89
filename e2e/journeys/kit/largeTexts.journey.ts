import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { journey } from '../../support/journey';
import { openRoute, startAt } from '../../support/startAt';

/** As the phone does with twice the text size. Gives where the words begin and their box ends. */
const enlarge = (text: Locator) =>
  text.evaluate((element) => {
    const { fontSize, lineHeight } = getComputedStyle(element);
    element.style.fontSize = `${2 * parseFloat(fontSize)}px`;
    if (parseFloat(lineHeight)) element.style.lineHeight = `${2 * parseFloat(lineHeight)}px`;
    const words = document.createRange();
    words.selectNodeContents(element);
    const { left, bottom } = element.getBoundingClientRect();
    return { start: Math.max(left, words.getBoundingClientRect().left), bottom };
  });

journey(
  'a title leaves the back arrow free and a prize keeps its name, however large the texts are',
  async (app) => {
    const { page, texts } = app;
    await startAt(app, 'ScheduleTestdrive');
    const screen = page.getByTestId('SCHEDULE_TESTDRIVE_SCREEN');
    const arrow = await screen.getByTestId('BACK_BUTTON').boundingBox();
    const title = await enlarge(screen.getByRole('heading', { name: texts.arvel.scheduleTestdrive }));
    assert.ok(arrow && title.start >= arrow.x + arrow.width, `the title begins at ${title.start}`);

    await openRoute(page, 'ContestDetail', { id: 'contest-picnic' });
    const name = page.getByTestId('CONTEST_DETAIL').getByText('Набор для пикника');
    await enlarge(page.getByTestId('CONTEST_DETAIL').getByText(texts.contests.prizes.main));
    const { bottom } = await enlarge(name);
    const cardEnd = await name.evaluate((element) => {
      let card = element.parentElement!;
      while (getComputedStyle(card).overflowY !== 'hidden') card = card.parentElement!;
      return card.getBoundingClientRect().bottom;
    });
    assert.ok(cardEnd >= bottom, `the card ends ${bottom - cardEnd} px above the end of the name`);
  },
  { language: 'ru' },
);

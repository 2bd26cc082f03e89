import assert from 'node:assert/strict';

import { journey } from '../../support/journey';
import { startAt } from '../../support/startAt';

journey(
  'a title leaves the back arrow free, however large the texts are',
  async (app) => {
    await startAt(app, 'ScheduleTestdrive');
    const screen = app.page.getByTestId('SCHEDULE_TESTDRIVE_SCREEN');
    const arrow = await screen.getByTestId('BACK_BUTTON').boundingBox();
    const title = screen.getByRole('heading', { name: app.texts.arvel.scheduleTestdrive });
    const titleStart = await title.evaluate((element) => {
      element.style.fontSize = `${2 * parseFloat(getComputedStyle(element).fontSize)}px`;
      const words = document.createRange();
      words.selectNodeContents(element);
      return Math.max(words.getBoundingClientRect().left, element.getBoundingClientRect().left);
    });
    assert.ok(arrow && titleStart >= arrow.x + arrow.width, `the title begins at ${titleStart}`);
  },
  { language: 'ru' },
);

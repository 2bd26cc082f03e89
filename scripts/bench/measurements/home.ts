/*
 * Measures one movement of 2000 pixels down the home screen, about 1.3 seconds of scrolling, once
 * the contests show a button.
 */
import { startAt } from '../../../e2e/support/startAt';
import { measureScrolling } from '../measureScrolling';

export const measure = () =>
  measureScrolling('the home screen', {
    strokes: [2000],
    openList: async (phone) => {
      await startAt(phone, 'News');
      await phone.page.getByTestId('CONTESTS').getByRole('button').first().waitFor();
      return phone.page.getByTestId('NEWS_SCREEN.SCROLL_VIEW');
    },
  });

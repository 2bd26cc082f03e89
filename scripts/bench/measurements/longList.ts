/*
 * Measures 9000 pixels of scrolling, six seconds at the shared wheel speed, through a list in the
 * gallery.
 */
import { startAt } from '../../../e2e/support/startAt';
import { measureScrolling } from '../measureScrolling';

const CARD = 'GALLERY.LONG_LIST_CARD';

export const measure = () =>
  measureScrolling('1,000 cards', {
    strokes: [9000],
    cardTestId: CARD,
    openList: async (phone) => {
      await startAt(phone, 'Test', { screen: 'Gallery' });
      await phone.page.getByRole('button', { name: 'Long list', exact: true }).click();
      const list = phone.page.getByTestId('GALLERY.LONG_LIST');
      await list.getByTestId(CARD).first().waitFor();
      // The wheel turns at a fixed point in the middle of the screen, so the list must lie there.
      await list.evaluate((element) => element.scrollIntoView({ block: 'center' }));
      return list;
    },
  });

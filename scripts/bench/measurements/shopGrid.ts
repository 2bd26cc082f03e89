import type { Locator } from 'playwright-core';

import { startAt } from '../../../e2e/support/startAt';
import { measureScrolling } from '../measureScrolling';
import { atFullSpeed, type SlowPhone } from '../slowPhone';

const TILES = 500;
const TILE = 'PRODUCT_ITEM_';

async function openWholeGrid(phone: SlowPhone): Promise<Locator> {
  const { page, control } = phone;
  await control('products', { count: TILES });
  await startAt(phone, 'ProductsList');
  const grid = page.getByTestId('PRODUCTS_GRID');
  const firstTile = grid.getByTestId(`${TILE}1`);
  await firstTile.waitFor();

  // Load all pages first, so that the grid has its full length and does not wait for responses.
  const element = (await grid.elementHandle())!;
  await atFullSpeed(phone, () =>
    page.waitForFunction(
      ([list, lastTile]) => {
        // Scroll up and down at the end, because a list loads the next page only when it moves.
        const end = list.scrollHeight - list.clientHeight;
        list.scrollTop = list.scrollTop < end - 1 ? end : end - 20;
        return list.querySelector(`[data-testid="${lastTile}"]`);
      },
      [element, `${TILE}${TILES}`] as const,
      { polling: 100, timeout: 300_000 },
    ),
  );
  await grid.evaluate((list) => (list.scrollTop = 0));
  await grid.getByTestId(`${TILE}20`).waitFor();
  return grid;
}

export const measure = () =>
  measureScrolling(`a grid of ${TILES} tiles`, {
    strokes: [9000],
    cardTestId: TILE,
    openList: openWholeGrid,
  });

/*
 * Renders the card from incomplete orders and expects a dash in place of the visit date, whether
 * the date is absent or cannot be read.
 */
import { render, screen } from '@testing-library/react-native';

import type { UnifiedFormOrder } from '@/api/shop/UnifiedFormApi';

import { CarStickerOrdersListItem } from './CarStickerOrdersListItem';

// The card calls this hook on every render, even without a map button. An empty object is enough
// because the test presses nothing.
jest.mock('@/navigation/useAppNavigation', () => ({ useAppNavigation: () => ({}) }));

it.each([
  ['no sticker and no payload', { item: null, payload: null }],
  ['no date', { payload: { dealerName: 'Север', date: null } }],
  ['an invalid date', { payload: { dealerName: 'Север', date: 'завтра' } }],
])('shows a dash for the visit of an order with %s', (_name, order) => {
  render(<CarStickerOrdersListItem {...(order as unknown as UnifiedFormOrder)} />);
  expect(screen.getByText('—')).toBeTruthy();
});

/*
 * Renders the carousel and checks what it reports and shows. Taps go through the button role,
 * while visibility is simulated by calling the list's own callback with made-up items.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';

import { Carousel } from './Carousel';
import { CarouselDots } from './CarouselDots';

const list = () => screen.UNSAFE_getByType(FlatList);
const renderItem = () => <Typography>card</Typography>;
const dots = () => screen.UNSAFE_queryByType(CarouselDots);

it.each([
  [['a', 'b'], 'b'],
  [[{ id: 1 }, { id: 2 }], { id: 2, index: 1 }],
])('reports which card of %j was tapped', (data, item) => {
  const onPressItem = jest.fn();
  const props = { data: data as (string | object)[], renderItem, onPressItem };
  const { rerender } = render(<Carousel {...props} />);
  // The second button stands for index 1, which only object items are expected to carry.
  fireEvent.press(screen.getAllByRole('button')[1]!);
  expect(onPressItem).toHaveBeenCalledWith(item);

  // Without a tap handler in force the cards are plain views, so no button may remain.
  rerender(<Carousel {...props} disabledGesture />);
  expect(screen.queryByRole('button')).toBeNull();
});

it('reports the visible card to the latest `onChange`', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const { rerender } = render(<Carousel data={['a', 'b', 'c']} renderItem={renderItem} onChange={first} />);
  rerender(<Carousel data={['a', 'b', 'c']} renderItem={renderItem} onChange={second} />);
  // With two visible cards the first counts, giving 1; an empty report falls back to 0.
  for (const viewableItems of [[{ index: 1 }, { index: 2 }], []]) {
    act(() => list().props.onViewableItemsChanged({ viewableItems }));
  }
  // Fails if the list's unchanging callback had kept the handler from the first render.
  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toEqual([[1], [0]]);
});

it('shows dots only for several cards', () => {
  const { rerender } = render(<Carousel data={['a', 'b']} paginate renderItem={renderItem} />);
  expect(dots()?.props.pagesAmount).toBe(2);
  rerender(<Carousel data={['a']} paginate renderItem={renderItem} />);
  expect(dots()).toBeNull();
});

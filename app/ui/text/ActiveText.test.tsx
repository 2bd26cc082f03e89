/*
 * Renders the two text components and checks them through what a user sees and presses. Parts of a
 * paragraph are recognised as links by their `link` role, and a layout is simulated by firing
 * `textLayout` with a chosen number of lines. In the last test the order of the steps matters,
 * because each one starts from the state that the one before it left.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ActiveText } from './ActiveText';
import { TextWithExpand } from './TextWithExpand';

const getLinks = () => screen.queryAllByRole('link').map((link) => link.props.children as string);

test('only links with a handler can be tapped', () => {
  const text = '$https://a.ru:site$ #tag @anna';
  const onLinkPress = jest.fn();
  const onHashtagPress = jest.fn();
  const { rerender } = render(<ActiveText text={text} />);
  expect(screen.getByText(text)).toBeTruthy();

  rerender(<ActiveText text={text} onLinkPress={onLinkPress} onHashtagPress={onHashtagPress} />);
  expect(screen.getByText('site #tag @anna')).toBeTruthy();
  expect(getLinks()).toEqual(['site', '#tag']);

  fireEvent.press(screen.getByText('site'));
  fireEvent.press(screen.getByText('#tag'));
  expect(onLinkPress).toHaveBeenCalledWith('https://a.ru', 'site');
  expect(onHashtagPress).toHaveBeenCalledWith('#tag');
});

test('shortens a long URL only on the screen', () => {
  // 13 characters plus 37 make 50, the longest URL that is shown whole. The "y" below makes it 51.
  const address = `https://a.ru/${'x'.repeat(37)}`;
  const onLinkPress = jest.fn();
  // The third link has an empty label, which counts as none, so its address is shown.
  render(<ActiveText text={`${address} ${address}y $${address}:$`} onLinkPress={onLinkPress} />);
  expect(getLinks()).toEqual([address, `${address}...`, address]);

  fireEvent.press(screen.getByText(`${address}...`));
  expect(onLinkPress).toHaveBeenCalledWith(`${address}y`, undefined);
});

test('a long text can be expanded; a list cell resets that for its next item', () => {
  const layOut = (lineCount: number) =>
    fireEvent(screen.getByText('Long'), 'textLayout', { nativeEvent: { lines: Array(lineCount).fill({}) } });
  const getLimit = () => screen.getByText('Long').props.numberOfLines as number | undefined;
  const { rerender } = render(<TextWithExpand text="Long" maxLines={3} resetStateKey="1" />);

  layOut(3);
  expect([getLimit(), screen.queryByRole('button')]).toEqual([undefined, null]);
  layOut(4);
  expect(getLimit()).toBe(3);
  fireEvent.press(screen.getByText('More'));
  expect(getLimit()).toBeUndefined();
  fireEvent.press(screen.getByText('Hide'));
  expect(getLimit()).toBe(3);

  // A new key mounts a new component, so the limit and the button are gone until the next layout
  // reports its lines.
  rerender(<TextWithExpand text="Long" maxLines={3} resetStateKey="2" />);
  expect([getLimit(), screen.queryByRole('button')]).toEqual([undefined, null]);
});

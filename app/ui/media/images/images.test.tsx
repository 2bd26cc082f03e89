/*
 * Tests which URL the picture components show, when their spinner is visible and how a picture's
 * height is found. No picture is fetched: `load` and `fail` fire the native events by hand, and
 * the other helpers read the result from the rendered tree. Sizes of loaded pictures outlive a
 * single test, because they are kept in a map at module level.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, PixelRatio, StyleSheet } from 'react-native';

import { AutoSizeFastImage } from './AutoSizeFastImage';
import { ResizableImage } from './ResizableImage';

/**
 * The preset is chosen by the screen's pixel ratio, so the key is computed for the test device.
 */
const preset = `x${PixelRatio.get()}`;
const picture = {
  fullUrlOriginal: 'https://files/full.jpg',
  fullUrlPresets: { [preset]: 'https://files/preset.jpg' },
  width: 300,
  height: 150,
};

const image = () => screen.getByTestId('IMAGE');
/**
 * The native view of expo-image receives a list of sources, hence the index.
 */
const shownUri = () => image().props.source?.[0]?.uri;
const isSpinning = () => screen.UNSAFE_queryByType(ActivityIndicator) !== null;
const load = (width: number, height: number) =>
  fireEvent(image(), 'load', { nativeEvent: { source: { width, height } } });
const fail = () => fireEvent(image(), 'error', { nativeEvent: { error: 'gone' } });

// Each row holds the props, the URL shown at first and the URL after an error. A plain address has
// no second copy, so it stays the same.
it.each([
  ['a stored picture', { file: picture }, 'https://files/preset.jpg', 'https://files/full.jpg'],
  ['a record without presets', { file: { image: { fullUrlOriginal: 'a' } } }, 'a', 'a'],
  ['an address', { file: 'a' }, 'a', 'a'],
  ['a source before a file', { file: picture, source: { uri: 'a' } }, 'a', 'https://files/full.jpg'],
  ['a source alone', { source: { uri: 'a' } }, 'a', 'a'],
])('shows %s, and the full size after a failure', (_, props, first, second) => {
  render(<ResizableImage testID="IMAGE" {...props} />);
  expect([shownUri(), isSpinning()]).toEqual([first, true]);
  fail();
  expect([shownUri(), isSpinning()]).toEqual([second, false]);
});

// Without a usable URL no load event would ever arrive, and a spinner would turn forever.
it.each([
  ['file', { file: 5 }],
  ['record', { file: { fullUrlOriginal: 5 } }],
  ['source', { source: { uri: 5 } }],
])('does not wait for a %s whose URL is not a string', (_, props) => {
  render(<ResizableImage testID="IMAGE" {...(props as object)} />);
  expect([shownUri(), isSpinning()]).toEqual([undefined, false]);
});

// The failure belongs to the first URL. If it carried over, the next record would be asked for its
// original, which it lacks.
it('shows the next picture in a list cell after the previous one has failed', () => {
  const { rerender } = render(<ResizableImage testID="IMAGE" file={picture} />);
  fail();
  rerender(
    <ResizableImage testID="IMAGE" file={{ fullUrlPresets: { [preset]: 'https://files/next.jpg' } }} />,
  );
  expect(shownUri()).toBe('https://files/next.jpg');
});

describe('a picture of a given width', () => {
  const box = () => StyleSheet.flatten(screen.root.props.style);
  const isHidden = () => StyleSheet.flatten(image().props.style).opacity === 0;

  it('takes its height from the record', () => {
    render(<AutoSizeFastImage testID="IMAGE" file={picture} width={100} />);
    // 100 * 150 / 300 = 50, without any load event.
    expect(box()).toMatchObject({ width: 100, height: 50 });
    expect(isHidden()).toBe(false);
  });

  it.each([
    ['a source', { source: { uri: 'https://files/source.jpg' } }],
    ['a record without a size', { file: { ...picture, width: 0, height: 0 } }],
  ])('measures %s once and remembers it', (_, props) => {
    const first = render(<AutoSizeFastImage testID="IMAGE" width={100} {...props} />);
    expect(box()).toMatchObject({ height: '100%' });
    expect(isHidden()).toBe(true);
    load(400, 600);
    // 100 * 600 / 400 = 150.
    expect(box()).toMatchObject({ height: 150 });
    expect(isHidden()).toBe(false);
    first.unmount();

    render(<AutoSizeFastImage testID="IMAGE" width={50} {...props} />);
    // 50 * 600 / 400 = 75, taken from the remembered size, as this second mount gets no load
    // event.
    expect(box()).toMatchObject({ height: 75 });
  });
});

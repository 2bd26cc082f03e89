import {
  addItems,
  type FramingKey,
  type Gallery,
  getChosenItems,
  getFramings,
  toggleChoice,
  toggleImageConfig,
} from './gallery';
import type { PostMediaItem } from '../PostMediaItem';

const photo = (id: string, height = 300): PostMediaItem => ({
  id,
  type: 'image/jpeg',
  uri: '',
  image: { fullUrlOriginal: '', width: 400, height, aspectRatio: 'square', resizeMode: 'cover' },
});
const video: PostMediaItem = { id: 'v', type: 'video/mp4', uri: '' };
const galleryOf = (...items: PostMediaItem[]) => addItems({ items: [], chosenIds: [] }, items);
const press = (gallery: Gallery, ...keys: FramingKey[]) =>
  keys.reduce((known, key) => toggleImageConfig(known, 'a', key), gallery);

test('five items are chosen at most, in the order of choosing', () => {
  const full = addItems(
    galleryOf(photo('a'), photo('b')),
    [...'cdefg'].map((id) => photo(id)),
  );
  expect([full.items.length, full.chosenIds.join('')]).toEqual([7, 'abcde']);
  expect(toggleChoice(full, 'g')).toEqual(full);
  const changed = ['b', 'a', 'g', 'a'].reduce(toggleChoice, full);
  expect(getChosenItems(changed).map(({ id }) => id)).toEqual([...'cdega']);
});

test.each<[number, FramingKey[], string, string]>([
  [300, ['resizeMode'], 'square', 'contain'],
  [300, ['resizeMode', 'resizeMode'], 'square', 'cover'],
  [300, ['aspectRatio'], 'rectangle', 'cover'],
  [600, ['aspectRatio'], 'rectangle', 'contain'],
  [600, ['aspectRatio', 'aspectRatio'], 'square', 'contain'],
])('a photo of 400 by %i is, after %j, %s and %s', (height, keys, aspectRatio, resizeMode) => {
  const [chosen] = getChosenItems(press(galleryOf(photo('a', height)), ...keys));
  expect(chosen?.image).toMatchObject({ aspectRatio, resizeMode });
});

const plain = galleryOf(photo('a'), photo('b'), video);
const reframed = press(plain, 'resizeMode');

test.each([
  ['none of a new post that are as uploaded', plain, [], false, []],
  ['the changed ones of a new post', reframed, [], false, ['a']],
  ['one that a second visit has changed back', plain, reframed.items, false, ['a']],
  ['all photos of an edited post', plain, plain.items, true, ['a', 'b']],
])('the framings sent are %s', (_, gallery, earlierItems, isEdit, ids) => {
  expect(getFramings(gallery, earlierItems, isEdit).map(({ id }) => id)).toEqual(ids);
});

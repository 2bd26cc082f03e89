import {
  addItems,
  type CropKey,
  type Gallery,
  getChosenItems,
  getCropChanges,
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
const press = (gallery: Gallery, ...keys: CropKey[]) =>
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

test.each<[number, CropKey[], string, string]>([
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
const recropped = press(plain, 'resizeMode');

test.each([
  ['none for a new post with unchanged crops', plain, [], false, []],
  ['changed crops of a new post', recropped, [], false, ['a']],
  ['a crop that a second visit has reset', plain, recropped.items, false, ['a']],
  ['all photos of an edited post', plain, plain.items, true, ['a', 'b']],
])('crop changes to save: %s', (_, gallery, earlierItems, isEdit, ids) => {
  expect(getCropChanges(gallery, earlierItems, isEdit).map(({ id }) => id)).toEqual(ids);
});

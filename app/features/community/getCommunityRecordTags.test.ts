import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { getCommunityRecordTags } from './getCommunityRecordTags';

const tags = ['Arvel', 'lunaro', 'Trips'].map((name) => ({ id: name[0]!, name }));
const oddTags = [{ id: 'n' }, { name: 'Without an id' }] as never[];

it.each([
  ['no main brand', undefined, undefined, { A: true, l: true, T: false }],
  ['a main brand', BrandConfigEnum.Lunaro, undefined, { A: false, l: true, T: false }],
  ['tags of the post', BrandConfigEnum.Lunaro, ['A', 'T'], { A: true, l: true, T: true }],
])('ticks the tags for %s', (_name, brand, postTagIds, ticks) => {
  expect(getCommunityRecordTags(brand, [...tags, ...oddTags], postTagIds)).toEqual({ ...ticks, n: false });
});

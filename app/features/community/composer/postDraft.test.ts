import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { type DraftSources, getCheckedIds, getPostDraft, type PostDraft } from './postDraft';

const { Arvel } = BrandConfigEnum;
const [arvel, lunaro, trips] = [
  { id: 'arvel', name: 'Arvel' },
  { id: 'lunaro', name: 'Lunaro' },
  { id: 'trips', name: 'Поездки' },
] as const;
const tags = [arvel, lunaro, trips];
const post = { text: 'Было', tags: [trips], isAttached: true, isAdvertising: false };

test.each<[string, Partial<DraftSources>, PostDraft['tagIds'], string[]]>([
  ['both brands without a main one', {}, {}, ['arvel', 'lunaro']],
  ['the main brand alone', { mainBrand: Arvel }, {}, ['arvel']],
  [
    'what the user has checked',
    { mainBrand: Arvel },
    { lunaro: true, trips: true },
    ['arvel', 'lunaro', 'trips'],
  ],
  ['the brand tag, when the brand loads late', { mainBrand: Arvel }, { arvel: false }, ['arvel']],
  ["the post's own", { mainBrand: Arvel, post }, {}, ['arvel', 'trips']],
  ['no tag that the user has removed', { mainBrand: Arvel, post }, { trips: false }, ['arvel']],
  ['no tag that is missing from the list', { tags: [trips] }, { gone: true }, []],
])('the checked tags are %s', (_, sources, tagIds, expected) => {
  expect(getCheckedIds(getPostDraft({ tags, mainBrand: null, ...sources }, { tagIds }).tagIds)).toEqual(
    expected,
  );
});

test('a refetched post fills only fields that the user has not changed', () => {
  expect(getPostDraft({ post, tags, mainBrand: null }, { text: '' })).toMatchObject({
    text: '',
    isAttached: true,
  });
});

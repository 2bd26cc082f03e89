/*
 * Checks where a story starts for a given history, and how its cover is marked or added in the
 * list of groups.
 */
import type { StoryResponse } from '@/api/content/storyRecords';

import { findUnreadSlide, markCoverRead } from './readMarks';

const page = (id: string) => ({ id, isFeedback: false, isComments: false });
const cover = (id: string, isRead = false) => ({ id, isRead, imageUrl: '' });
const story: StoryResponse = { ...cover('b'), pages: [page('1'), page('2'), page('3')] };

// A mark of `false` counts as unread, just like a missing one. A read slide after a gap does not
// matter: with 1 and 3 read, the result is index 1.
test.each([
  [null, 0],
  [{ 1: true, 3: true }, 1],
  [{ 1: true, 2: false }, 1],
  [{ 1: true, 2: true, 3: true }, -1],
])('with the history %j the first unread slide is %i', (history, index) => {
  expect(findUnreadSlide({ ...story, history })).toBe(index);
});

test('marks only the cover of the read story', () => {
  const groups = { shopTop: [cover('a'), cover('b')], mainHeader: [cover('c')] };
  expect(markCoverRead(groups, { ...story, position: 'shopTop' })).toEqual({
    ...groups,
    shopTop: [cover('a'), cover('b', true)],
  });
});

// `story` has no `position`, which is why it lands in `mainHeader`.
test('adds a story that is missing in the list as the first cover of the main header', () => {
  expect(markCoverRead({ mainHeader: [cover('a')] }, story).mainHeader).toMatchObject([
    cover('b', true),
    cover('a'),
  ]);
});

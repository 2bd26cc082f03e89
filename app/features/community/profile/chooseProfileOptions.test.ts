/*
 * Checks which options come out, and in what order.
 */
import { chooseProfileOptions } from './chooseProfileOptions';

// Columns: title, signed in, relation, expected keys. The guest follows, which shows that being
// signed out wins.
it.each([
  ['a guest', false, { isFollow: true }, ['share']],
  ['a stranger', true, {}, ['share', 'warning', 'cross']],
  [
    'a follower who has blocked',
    true,
    { isFollow: true, isBlocked: true },
    ['share', 'trash', 'warning', 'unlock'],
  ],
  ['a follower of the brand', true, { isFollow: true, isFollowAlways: true }, ['share', 'warning', 'cross']],
])('offers its options to %s', (_name, isSignedIn, relation, options) => {
  expect(chooseProfileOptions(isSignedIn, relation)).toEqual(options);
});

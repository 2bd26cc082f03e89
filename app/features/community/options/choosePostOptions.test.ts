import { choosePostOptions } from './choosePostOptions';

type Post = Parameters<typeof choosePostOptions>[0];
const post = (user: Partial<Post['user']>, rest?: Partial<Post>): Post => ({
  isAttached: false,
  isAdvertising: false,
  user: { id: 'other', role: 'user', isFollow: false, ...user },
  ...rest,
});
const member = { isAuth: true, id: 'me' };
const ownOfficial = { id: 'me', role: 'official_dealer' } as const;

test.each([
  ['a guest', post({ isFollow: true }), { isAuth: null }, 'share', false],
  ['an own post', post({ id: 'me' }), member, 'share edit trash', false],
  ['an own pinned post', post(ownOfficial, { isAttached: true }), member, 'share edit trash', true],
  [
    'an own official repost',
    post(ownOfficial, { parent: {} as Post['parent'] }),
    member,
    'share edit trash',
    false,
  ],
  [
    "a followed author's periodic post",
    post({ isFollow: true }, { isAdvertising: true }),
    member,
    'share',
    false,
  ],
  ['an official post', post({ role: 'official_account', isFollow: true }), member, 'share', false],
  ['a followed author', post({ isFollow: true }), member, 'warning share trash', false],
  ['anybody else', post({ role: 'zez' }), member, 'warning share', false],
])('%s', (_, given, viewer, options, canPin) => {
  expect(choosePostOptions(given, viewer)).toMatchObject({ activeOptions: options.split(' '), canPin });
});

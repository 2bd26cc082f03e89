import { QueryClient } from '@tanstack/react-query';

import { finishNavigationReadyPromise } from '@/navigation/gates';
import { navigateTo } from '@/navigation/navigationRef';
import { getShareLink, SHARE_LINK_TEMPLATE, ShareCampaignsEnum } from '@/navigation/shareLinks';
import { CommunityProfileV3Api, CommunityUsersApi } from '@/services/backend/registry/community';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { showActionModalGlobal } from '@/ui/kit/actionModal/showActionModalGlobal';

import { handleAFDeepLinkPress } from './attributionLinks';

jest.mock('@/navigation/navigationRef', () => ({ getCurrentRoute: jest.fn(), navigateTo: jest.fn() }));
jest.mock('@/ui/kit/actionModal/showActionModalGlobal', () => ({
  showActionModalGlobal: jest.fn(() => Promise.resolve({ ok: true })),
}));
jest.mock('@/services/backend/registry/community', () => ({
  CommunityProfileV3Api: { communityProfileV3ControllerFind: jest.fn() },
  CommunityUsersApi: { communityUserControllerFind: jest.fn() },
}));

const { general } = storage;
const token = `x.${Buffer.from(JSON.stringify({ sub: 'me' })).toString('base64url')}.x`;
let client: QueryClient;

beforeEach(() => {
  jest.clearAllMocks();
  client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
  finishNavigationReadyPromise();
  general.clearAll();
  storage.setTokens(token, 'refresh');
  jest
    .mocked(CommunityProfileV3Api.communityProfileV3ControllerFind)
    .mockResolvedValue({ data: { id: 'my-profile' } } as never);
  jest.mocked(CommunityUsersApi.communityUserControllerFind).mockResolvedValue({ data: {} } as never);
});

/** Returns the calls of `navigateTo` for a link with these values. */
async function openLinkWith(value: string, ...ids: string[]) {
  const parameters = Object.fromEntries(ids.map((id, index) => [`deep_link_sub${index + 1}`, id]));
  await handleAFDeepLinkPress({ deep_link_value: value, ...parameters }, 'link', client);
  return jest.mocked(navigateTo).mock.calls;
}

it.each([
  ['store', '7', ['ProductDetails', { productId: '7' }]],
  ['posts', '7', ['CommunityPostDetail', { id: '7' }]],
  ['users', '7', ['CommunityProfile', { id: '7' }]],
  ['users', 'my-profile', ['CommunityMyProfile']],
  ['contest', '7', ['ContestDetail', { id: '7' }]],
  ['publications', '7', ['PublicationDetails', { id: '7' }]],
  ['car-share', '7', ['StockListModels']],
])('a link to %s %s', async (value, id, target) => expect(await openLinkWith(value, id)).toEqual([target]));

it('opens nothing for links without an id or of an unknown type', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await openLinkWith('store');
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('no product id'), expect.anything());
  await openLinkWith('car-share');
  await openLinkWith('constructor', '7');
  expect(warn).toHaveBeenCalledTimes(1);
  expect(navigateTo).not.toHaveBeenCalled();
});

it('remembers who shared a car, unless it is the user', async () => {
  await openLinkWith('car-share', '7', 'me');
  expect(general.getString(GeneralStorageKeysEnum.CAR_REFERRER)).toBeUndefined();
  await openLinkWith('car-share', '7', 'friend');
  expect(general.getString(GeneralStorageKeysEnum.CAR_REFERRER)).toBe('friend');
});

describe('an invitation', () => {
  const stored = () => [
    general.getString(GeneralStorageKeysEnum.REFERRER_CODE),
    general.getString(GeneralStorageKeysEnum.REFERRER_ID),
  ];

  it('opens the sign-up for a guest; a later one without an inviter removes the previous inviter', async () => {
    storage.clearTokens();
    expect(await openLinkWith('referral', 'CODE1', 'friend', 'profile')).toEqual([['SignUp']]);
    expect(stored()).toEqual(['CODE1', 'friend']);
    await openLinkWith('referral', 'CODE2');
    expect(stored()).toEqual(['CODE2', undefined]);
  });

  it.each([
    ['their-profile', ['CommunityProfile', { id: 'their-profile' }]],
    ['my-profile', ['CommunityMyProfile']],
  ])('opens %s for a member', async (profile, target) =>
    expect(await openLinkWith('referral', 'CODE', 'friend', profile)).toEqual([target]),
  );

  it('opens the community for a user who has not joined it', async () => {
    jest.mocked(CommunityProfileV3Api.communityProfileV3ControllerFind).mockRejectedValue(new Error());
    expect(await openLinkWith('referral', 'CODE', 'friend', 'p')).toEqual([
      ['Tabs', { screen: 'Community' }],
    ]);
  });

  it('says that the inviter is not in the community', async () => {
    jest.mocked(CommunityUsersApi.communityUserControllerFind).mockRejectedValue(new Error());
    expect(await openLinkWith('referral', 'CODE', 'friend', 'gone')).toEqual([]);
    expect(showActionModalGlobal).toHaveBeenCalledWith(expect.objectContaining({ variant: 'error' }));
  });
});

it('a share link contains only parameters with a value, the preview last', () => {
  const link = getShareLink({
    campaign: ShareCampaignsEnum.Posts,
    template: 'p',
    ogConfig: { af_og_title: 'a%20b' },
    additionalParams: { deep_link_sub1: 7, deep_link_sub2: '' },
  });
  expect(link).toBe(`${SHARE_LINK_TEMPLATE}/p?deep_link_value=posts&deep_link_sub1=7&af_og_title=a%20b`);
});

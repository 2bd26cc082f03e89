import { getForeignPage, getLinkTarget, linking } from './linking';

jest.mock('@/platform/links', () => ({}));
jest.mock('@/services/config/buildConfig', () => ({
  buildConfig: {
    REACT_WEBSITE_URL: 'https://ours.example/start',
    REACT_DOCUMENT_VIEWER_URL: 'https://viewer.example',
    REACT_PROD_MODE: '',
  },
}));

const target = (url: string) => {
  const route = getLinkTarget(url);
  return route && [route.name, route.params];
};

it.each([
  ['arvel://garage/add-car', 'AddCar', {}],
  ['arvel://lock/edit', 'LockEdit', {}],
  ['arvel://service/schedule?notificationTitle=Visit', 'ScheduleService', { notificationTitle: 'Visit' }],
  ['arvel://service/schedule/7', 'ScheduleService', { carId: '7' }],
  ['arvel://news/publication/12', 'PublicationDetails', { id: '12' }],
  ['arvel://community/profile/my', 'CommunityMyProfile', {}],
  ['arvel://community/profile/42', 'CommunityProfile', { id: '42' }],
  ['arvel://shop/products/details/5', 'ProductDetails', { productId: '5' }],
  // The search has no title.
  ['arvel://shop/products/5', 'ProductsList', { categoryId: '5' }],
  ['arvel://community/profile/people-list/1', 'CommunityPeopleList', { type: 1 }],
  [
    'arvel://web-view/modal/https%3A%2F%2Fa.example%2Fb/Terms',
    'WebViewModal',
    { url: 'https://a.example/b', title: 'Terms' },
  ],
  // A link must not set which screen receives the picked dealer, nor what a screen opens next.
  ['arvel://dealerLocator?backPickerToScreen=Logout&dealerPointId=5', 'DealersMap', { dealerPointId: '5' }],
  ['arvel://profile/change-password?isLogin=true', 'ChangePassword', {}],
  ['arvel://onboarding?isStartup=true', 'Onboarding', {}],
  ['arvel://support/asq-question?vin=A%26B+C&vin=D?&x=1', 'AskQuestion', { vin: 'A&B C' }],
])('%s opens %s', (url, name, params) => expect(target(url)).toEqual([name, params]));

it.each([
  ['modal', 'https://ours.example/terms', true],
  ['pdf', 'https://ours.example/terms.pdf', true],
  ['modal', 'https://stranger.example/sign-in', false],
  ['pdf', 'https://stranger.example/terms.pdf', false],
  ['modal', 'https://ours.example.stranger.example', false],
  ['modal', 'https://ours.example@stranger.example', false],
  ['modal', 'https://stranger.example\\@ours.example', false],
  // Without HTTPS, anybody in the same network can fake the response.
  ['modal', 'http://ours.example/terms', false],
  ['modal', 'https://viewer.example/gview?url=https://stranger.example/terms.pdf', false],
  ['modal', 'javascript:alert(1)', false],
])('a link to the %s page %s opens it inside the app: %s', (view, address, isOurs) => {
  const link = getLinkTarget(`arvel://web-view/${view}/${encodeURIComponent(address)}/x`);
  expect(getForeignPage(link!)).toBe(isOurs ? undefined : address);
});

it('opens tabs', () => {
  for (const link of ['arvel://garage', 'arvel://garage?dealerPointId=5&screen=Shop']) {
    expect(target(link)).toEqual([
      'Tabs',
      expect.objectContaining({
        screen: 'Garage',
        params: expect.not.objectContaining({ dealerPointId: '5' }),
      }),
    ]);
  }
  expect(target('arvel://')).toEqual(['Tabs', expect.objectContaining({ screen: 'News' })]);
});

it('ignores links that are not in the table', () => {
  expect(getLinkTarget('arvel://af-internal?deep_link_value=posts')).toBeUndefined();
  expect(getLinkTarget('https://a.example/garage')).toBeUndefined();
});

it('shows only path parameters in the address bar', () => {
  const addressOf = (name: string, params: object) =>
    linking.getPathFromState?.({ routes: [{ name, params }] }, linking.config);
  expect(addressOf('PhoneVerification', { phone: '+79990000000' })).toBe('/PhoneVerification');
  expect(addressOf('JobDetail', { id: 7, type: 'x' })).toBe('/job/7');
});

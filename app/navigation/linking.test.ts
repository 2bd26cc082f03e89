import { getLinkTarget, linking } from './linking';

jest.mock('@/platform/links', () => ({}));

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
  ['arvel://community/profile/people-list/1', 'CommunityPeopleList', { type: 1 }],
  [
    'arvel://web-view/modal/https%3A%2F%2Fa.example%2Fb/Terms',
    'WebViewModal',
    { url: 'https://a.example/b', title: 'Terms' },
  ],
])('%s opens %s', (url, name, params) => expect(target(url)).toEqual([name, params]));

it('opens tabs', () => {
  expect(target('arvel://garage')).toEqual(['Tabs', expect.objectContaining({ screen: 'Garage' })]);
  expect(target('arvel://')).toEqual(['Tabs', expect.objectContaining({ screen: 'News' })]);
});

it('ignores links that the table lacks', () => {
  expect(getLinkTarget('arvel://af-internal?deep_link_value=posts')).toBeUndefined();
  expect(getLinkTarget('https://a.example/garage')).toBeUndefined();
});

it('keeps what a screen was given out of the address bar, but for the path', () => {
  const addressOf = (name: string, params: object) =>
    linking.getPathFromState?.({ routes: [{ name, params }] }, linking.config);
  expect(addressOf('PhoneVerification', { phone: '+79990000000' })).toBe('/PhoneVerification');
  expect(addressOf('JobDetail', { id: 7, type: 'x' })).toBe('/job/7');
});

import { openLink } from '@/platform/links';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { aLogger } from '@/services/logger/aLogger';

import { handleDealerContactPressLegacy } from './contactLinks';

jest.mock('@/platform/links', () => ({ openLink: jest.fn() }));
jest.mock('@/services/analytics/analyticsTracking', () => ({ trackAnalyticsEvent: jest.fn() }));
jest.spyOn(aLogger, 'warn').mockImplementation(() => undefined);

it.each([
  [2, '9001234567', 'tel:+79001234567'],
  [2, '89001234567', 'tel:+79001234567'],
  [2, '8 (800) 123-45-67', 'tel:88001234567'],
  [3, 'sales@example.com', 'mailto:sales@example.com'],
  [4, 'https://dealer.example/a', 'https://dealer.example/a'],
  [4, 'javascript:alert(1)', undefined],
  [1, '9001234567', undefined],
  [2, '', undefined],
])('a contact with group %d and text "%s" opens %s', (GroupId, Info, link) => {
  jest.clearAllMocks();
  handleDealerContactPressLegacy({ GroupId, Info });
  expect(jest.mocked(openLink).mock.calls).toEqual(link ? [[link]] : []);
  expect(trackAnalyticsEvent).toHaveBeenCalledTimes(Info ? 1 : 0);
});

import { setPinExpiration } from '@/services/auth/pinUnlock';
import { storage } from '@/services/storage/storage';

import { getFirstScreens } from './BootstrapCover';

it.each([
  ['a valid unlock', { unlockLeft: 60_000, isRefused: false }, ['Tabs']],
  ['an unlock that expired during the start-up', { unlockLeft: -1, isRefused: false }, ['Tabs', 'Lock']],
  [
    'a sign-in that was rejected during the start-up',
    { unlockLeft: -1, isRefused: true },
    ['Tabs', 'Logout'],
  ],
])('opens the right screens after %s', (_, { unlockLeft, isRefused }, names) => {
  storage.setTokens('access', 'refresh');
  if (isRefused) storage.clearTokens();
  setPinExpiration(unlockLeft);
  expect(getFirstScreens('Tabs', true).map(({ name }) => name)).toEqual(names);
});

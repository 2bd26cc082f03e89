import { setPinExpiration } from '@/services/auth/pinUnlock';
import { storage } from '@/services/storage/storage';

import { getFirstScreens } from './BootstrapCover';

it.each([
  ['an unlock that holds', { unlockLeft: 60_000, isRefused: false }, ['Tabs']],
  ['an unlock that lapsed under the cover', { unlockLeft: -1, isRefused: false }, ['Tabs', 'Lock']],
  ['a sign-in that was refused under the cover', { unlockLeft: -1, isRefused: true }, ['Tabs', 'Logout']],
])('gives way to the right screens after %s', (_, { unlockLeft, isRefused }, names) => {
  storage.setTokens('access', 'refresh');
  if (isRefused) storage.clearTokens();
  setPinExpiration(unlockLeft);
  expect(getFirstScreens('Tabs', true).map(({ name }) => name)).toEqual(names);
});

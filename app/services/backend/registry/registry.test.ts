import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import type { BaseAPI } from '@/api/client/defineApi';

import { authorisedHttpInstance, publicHttpInstance } from '../httpInstances';

const instances = readdirSync(__dirname)
  .filter((file) => !file.includes('.test.'))
  .flatMap((file) => Object.entries<Partial<BaseAPI>>(require(join(__dirname, file))))
  .filter(([, api]) => typeof api === 'object');

// A public operation on the authorised instance would tell strangers' services who the user is, and
// the other way round every answer would be a refusal.
test('the services that need no sign-in, and only they, are asked without the token', () => {
  const isPublic = ([, { http }]: (typeof instances)[number]) => http === publicHttpInstance;
  const stock = instances.filter(([, { basePath }]) => basePath?.endsWith('/stock'));
  expect(stock.filter((entry) => !isPublic(entry)).map(([name]) => name)).toEqual(['RudeBookingRequestsApi']);
  const others = instances.filter((entry) => isPublic(entry) && !stock.includes(entry));
  expect(others.map(([name]) => name).sort()).toEqual([
    'AppVersionsApi',
    'ConfigApi',
    'ContentDataApi',
    'MaintenanceRegulationApi',
    'ReferralApi',
    'TechWorksApi',
    'TopDealersApi',
    'VersionsApi',
  ]);
  expect(instances.filter(([, { http }]) => http === authorisedHttpInstance)).toHaveLength(69);
  expect(instances).toHaveLength(96);
});

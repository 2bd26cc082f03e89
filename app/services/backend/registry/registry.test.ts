import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import type { BaseAPI } from '@/api/client/defineApi';

import { authorisedHttpInstance, publicHttpInstance } from '../httpInstances';

const instances = readdirSync(__dirname)
  .filter((file) => !file.includes('.test.'))
  .flatMap((file) => Object.entries<Partial<BaseAPI>>(require(join(__dirname, file))))
  .filter(([, api]) => typeof api === 'object');

// Security: with the authorised instance, public services would receive the access token. With the public
// instance, all secured requests would get 401.
test('uses the public instance only for services that need no sign-in', () => {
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

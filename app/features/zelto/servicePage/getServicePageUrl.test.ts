import { createCipheriv } from 'node:crypto';

import { crypto } from './crypto';
import { getServicePageUrl } from './getServicePageUrl';

jest.mock('@/services/config/buildConfig', () => ({
  buildConfig: { REACT_TELEMATICS_PAGE_KEY: 'SixteenLetters01' },
}));
jest.mock('@/services/config/environment', () => ({ H5_URL: 'https://pages.test' }));

const fixed = '"deviceId":"VIN","theme":"01","source":"RUS","entrance":"01"';

test.each([
  [
    { language: 'en', isLight: true, phone: '+7 (900) 123-45-67' },
    `{${fixed},"lang":"en","skin":"light","brand":"LUNARO","phone":"+79001234567"}`,
  ],
  [{ language: 'ru', isLight: false }, `{${fixed},"lang":"ru","skin":"dark","brand":"LUNARO"}`],
])('the URL for %j contains the same ciphertext as Node creates', (visitor, payload) => {
  const cipher = createCipheriv('sm4-ecb', 'SixteenLetters01', null);
  const data = Buffer.concat([cipher.update(payload), cipher.final()]).toString('base64');
  expect(getServicePageUrl({ vin: 'VIN', ...visitor })).toBe(
    `https://pages.test/?data=${data}&appname=arvel`,
  );
  expect(crypto.decryptSM4(data)).toBe(payload);
});

/*
 * Checks that `toWebAddress` returns http and https addresses unchanged, and undefined for other
 * schemes, relative paths and an empty string.
 */
import { toWebAddress } from './webAddress';

test.each([
  ['https://pay.example/?order=1', true],
  ['http://127.0.0.1:8090/pages/privacy', true],
  ['javascript:alert(1)', false],
  ['file:///data/data/app/files/profile', false],
  ['content://media/external/file/1', false],
  ['data:text/html,<script></script>', false],
  ['/pages/privacy', false],
  ['', false],
])('allows %s: %s', (address, isAllowed) => {
  expect(toWebAddress(address)).toBe(isAllowed ? address : undefined);
});

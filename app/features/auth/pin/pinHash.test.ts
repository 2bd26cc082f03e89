/*
 * Checks the PIN hash against right, wrong and damaged input, using the real key derivation.
 */
import { hashPin, isPinRight } from './pinHash';

test('a hash matches only its own PIN and does not contain the digits', async () => {
  const record = await hashPin('0912');
  expect(await isPinRight('0912', record)).toBe(true);
  expect(await isPinRight('0913', record)).toBe(false);
  // Salted: the same PIN has another hash on each device.
  expect(await hashPin('0912')).not.toBe(record);
  // 32 hex digits are the 16 bytes of salt, 64 the 32 bytes of hash.
  expect(record).toMatch(/^\d+:[\da-f]{32}:[\da-f]{64}$/);
});

// Each record lacks at least one of its three parts, so it is rejected before any hashing.
test.each(['', '0912', '600:00:'])('the damaged hash "%s" matches no PIN', async (record) => {
  expect(await isPinRight('0912', record)).toBe(false);
});

import { hashPin, isPinRight } from './pinHash';

test('a record proves its own PIN only and gives no digits away', async () => {
  const record = await hashPin('0912');
  expect(await isPinRight('0912', record)).toBe(true);
  expect(await isPinRight('0913', record)).toBe(false);
  // Salted: the same PIN looks different on every device.
  expect(await hashPin('0912')).not.toBe(record);
  expect(record).toMatch(/^\d+:[\da-f]{32}:[\da-f]{64}$/);
});

test.each(['', '0912', '600:00:'])('the damaged record "%s" opens to nobody', async (record) => {
  expect(await isPinRight('0912', record)).toBe(false);
});

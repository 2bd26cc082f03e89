import { pbkdf2Async } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';

import { randomBytes } from '@/platform/random';

/** JavaScript is slow on phones: 1000 rounds take about 60 ms on a fast processor and 240 ms on a slow one. */
const ROUNDS = 600;
const SALT_LENGTH = 16;
const HASH_LENGTH = 32;

const derive = (pin: string, salt: Uint8Array, rounds: number) =>
  // `asyncTick` yields to the event loop every 10 ms, so that the screen keeps rendering.
  pbkdf2Async(sha256, utf8ToBytes(pin), salt, { c: rounds, dkLen: HASH_LENGTH, asyncTick: 10 });

/** Returns rounds, salt and hash as "600:<hex>:<hex>". */
export async function hashPin(pin: string): Promise<string> {
  const salt = randomBytes(SALT_LENGTH);
  const hash = await derive(pin, salt, ROUNDS);
  return [ROUNDS, bytesToHex(salt), bytesToHex(hash)].join(':');
}

/** Takes the same time for a wrong and a correct PIN, so that the time reveals nothing. */
export async function isPinRight(pin: string, record: string): Promise<boolean> {
  const [rounds, salt, hash] = record.split(':');
  if (!rounds || !salt || !hash) return false;
  const expected = hexToBytes(hash);
  const given = await derive(pin, hexToBytes(salt), Number(rounds));
  const difference = given.reduce((sum, byte, index) => sum | (byte ^ (expected[index] ?? -1)), 0);
  return difference === 0;
}

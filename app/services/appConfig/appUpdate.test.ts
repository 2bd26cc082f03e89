/*
 * Checks how two dotted version strings compare, including shorter, empty and malformed ones.
 */
import { isVersionLegacy } from './appUpdate';

// With `IS_DEV` true the comparison returns false at once, and the rows expecting true would fail.
jest.mock('@/services/constants/flags', () => ({ IS_DEV: false }));
jest.mock('@/services/backend/registry/content', () => ({}));

it.each([
  ['1.3.0', '1.2.9', true],
  ['2.0', '1.9.9', true],
  ['1.10', '1.9', true],
  ['1.2', '1.2.1', false],
  ['1.2.1', '1.2', false],
  ['1.2.0', '1.2', false],
  ['1.2.3', '1.2.3', false],
  ['1.1', '1.2', false],
  ['', '1.2', false],
  ['1.x', '1.2', false],
])('newest %s, installed %s: outdated is %s', (newest, installed, expected) =>
  expect(isVersionLegacy(newest, installed)).toBe(expected),
);

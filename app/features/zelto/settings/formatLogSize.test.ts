import { formatLogSize } from './formatLogSize';

it.each([
  [0, '0 Kb'],
  [1536, '1,5 Kb'],
  [1_048_576, '1\u00a0024 Kb'],
  [1_048_577, '1 Mb'],
  [3_670_016, '3,5 Mb'],
])('shows %i bytes as %s', (bytes, text) => expect(formatLogSize(bytes)).toBe(text));

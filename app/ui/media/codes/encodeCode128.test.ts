import { encodeCode128 } from './encodeCode128';

/** The CODE128 standard defines each symbol by the widths of its bars and gaps. */
const toModules = (widths: string) =>
  widths
    .split(' ')
    .flatMap((symbol) => [...symbol].map((width, index) => (index % 2 ? '0' : '1').repeat(Number(width))))
    .join('');

test.each([
  // Start C, 12, 34, checksum 82, stop.
  ['1234', toModules('211232 112232 131123 121241 2331112')],
  // Start B, "a", "b", checksum 95, stop.
  ['ab', toModules('211214 121124 121421 114113 2331112')],
  ['кофе', null],
  ['', null],
])('encodes "%s"', (text, modules) => {
  expect(encodeCode128(text)).toBe(modules);
});

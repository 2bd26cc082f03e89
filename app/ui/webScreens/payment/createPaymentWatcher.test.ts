/*
 * Feeds lists of URLs to one watcher, in the order in which a payment page might open them, and
 * compares the results it reports. Order matters, because the watcher remembers the last address.
 */
import { createPaymentWatcher } from './createPaymentWatcher';

const PAID = 'https://shop.example/success';
const REFUSED = 'https://shop.example/fail';
/**
 * Contains the success marker on purpose: the opening address must never count as a result.
 */
const OPENING = 'https://bank.example/success-club/1';
const bank = (parameters: string) => `https://bank.example/card${parameters}`;
const encoded = encodeURIComponent(PAID);

// In the row of a second failure, the opening page lies between the two visits, so the same
// failing URL counts as new and gives `[false, false]`. Without a page in between, as in the first
// row, a repeated URL gives one result.
it.each([
  ['a page that is reported twice', [PAID, PAID], [true]],
  ['a success after a failure', [REFUSED, REFUSED, bank(''), PAID], [false, true]],
  ['a second failure', [REFUSED, OPENING, REFUSED], [false, false]],
  ["a failure after the bank's own success page", [bank('/3ds/success'), bank(''), REFUSED], [true, false]],
  ['no result in the first URL, also when it is opened again', [OPENING, bank(''), OPENING], []],
  ['both markers', [`${REFUSED}?or=success`], [true]],
  ['no result in capital letters', [bank('/SUCCESS'), bank('/Fail')], []],
  ['a marker in a plain parameter', [bank('?status=fail'), bank('#status=success')], [false, true]],
  ['no result in a return URL', [bank(`?next=${PAID}&else=${REFUSED}`), bank(`#next=${encoded}`)], []],
  ['no result in a return URL that is encoded twice', [bank(`?next=${encodeURIComponent(encoded)}`)], []],
  [
    'no result in a return path',
    [bank('?next=/success'), bank('?next=%2Fsuccess'), bank('?successUrl=done')],
    [],
  ],
  [
    'no result in the parameters of a return URL',
    [bank('?next=https://shop.example/?order=1&status=success')],
    [],
  ],
  ['a failure with a return URL for a success', [`${REFUSED}?again=${encoded}`], [false]],
  ['a result next to a return URL', [bank(`?next=${encodeURIComponent(REFUSED)}&is=success`)], [true]],
])('recognises %s', (_, addresses, results) => {
  const watch = createPaymentWatcher(OPENING, { success: 'success', failure: 'fail' });
  // `?? []` makes `flatMap` drop the URLs without a result but keep `false`, which is a reported
  // failure.
  expect(addresses.flatMap((address) => watch(address)?.isPaid ?? [])).toEqual(results);
});

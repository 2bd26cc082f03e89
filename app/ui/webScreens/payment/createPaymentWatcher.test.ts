import { createPaymentWatcher } from './createPaymentWatcher';

const PAID = 'https://shop.example/success';
const REFUSED = 'https://shop.example/fail';
const OPENING = 'https://bank.example/success-club/1';
const bank = (parameters: string) => `https://bank.example/card${parameters}`;
const encoded = encodeURIComponent(PAID);

it.each([
  ['a page that is reported twice', [PAID, PAID], [true]],
  ['a success after a refusal', [REFUSED, REFUSED, bank(''), PAID], [false, true]],
  ['a second refusal', [REFUSED, OPENING, REFUSED], [false, false]],
  ["a refusal after a bank's own success", [bank('/3ds/success'), bank(''), REFUSED], [true, false]],
  ['the opening address, also when it comes late', [OPENING, bank(''), OPENING], []],
  ['both markers', [`${REFUSED}?or=success`], [true]],
  ['capital letters', [bank('/SUCCESS'), bank('/Fail')], []],
  ['a marker in a plain parameter', [bank('?status=fail'), bank('#status=success')], [false, true]],
  ['a carried address', [bank(`?next=${PAID}&else=${REFUSED}`), bank(`#next=${encoded}`)], []],
  ['one that is encoded twice', [bank(`?next=${encodeURIComponent(encoded)}`)], []],
  ['a carried path', [bank('?next=/success'), bank('?next=%2Fsuccess'), bank('?successUrl=done')], []],
  ["a carried address's own parameters", [bank('?next=https://shop.example/?order=1&status=success')], []],
  ['a refusal that carries the way to success', [`${REFUSED}?again=${encoded}`], [false]],
  ['a result beside a carried address', [bank(`?next=${encodeURIComponent(REFUSED)}&is=success`)], [true]],
])('judges %s', (_, addresses, results) => {
  const watch = createPaymentWatcher(OPENING, { success: 'success', failure: 'fail' });
  expect(addresses.flatMap((address) => watch(address)?.isPaid ?? [])).toEqual(results);
});

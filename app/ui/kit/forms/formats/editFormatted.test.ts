/*
 * Tests `editFormatted` by simulating keys and pasting on texts in which a bar marks the caret and
 * two bars a selection. A table row holds the text before, the key or pasted text, and the
 * expected text after. `pressKey` builds the raw text that a field would report, has it formatted
 * and writes the result with its new caret. Each row of the table runs with and without a reported
 * caret, and both runs must give the same result.
 */
import { type CaretRange, editFormatted } from './editFormatted';
import { createMask, createMoneyFormat, showFormatted, type TextFormat } from './textFormats';

const phone = createMask('+7 (999) 999-99-99');
/**
 * Only five letters long, so that the limit is soon reached: `Анна` leaves room for one more.
 */
const name = createMask('A'.repeat(5), { translation: { A: /[A-Za-zА-Яа-яЁё]/ } });
const mileage = createMask('9999999');
const money = createMoneyFormat({ unit: '₽' });

const CARET = '|';
const showCaret = ({ text, caret }: { text: string; caret: number }) =>
  text.slice(0, caret) + CARET + text.slice(caret);

/**
 * The second bar's index is reduced by one because the first bar is removed too: `|+7 (900)| 12`
 * selects from 0 to 8. With a single bar the reduced index lies before `start`, so `Math.max`
 * makes the selection empty.
 */
const parse = (textWithCaret: string): { text: string; selection: CaretRange } => {
  const start = textWithCaret.indexOf(CARET);
  const end = Math.max(textWithCaret.lastIndexOf(CARET) - 1, start);
  return { text: textWithCaret.replaceAll(CARET, ''), selection: { start, end } };
};

/**
 * Symbols cannot be confused with typed text; both keys insert nothing.
 */
const del = Symbol('Delete');
const back = Symbol('Backspace');

/** Simulates how a text field changes its text, before the format is applied. */
function pressKey(
  format: TextFormat,
  textWithCaret: string,
  key: string | symbol,
  knowsCaret: boolean,
): string {
  // Without a selection, Backspace widens the range to the left and Delete to the right. In `+7
  // (912) |345`, Backspace removes the space at index 8, and `editFormatted` then deletes the 2
  // before it. `selection` itself keeps the range from before the key.
  const { text, selection } = parse(textWithCaret);
  let { start, end } = selection;
  if (start === end && key === back) start--;
  if (start === end && key === del) end++;
  const inserted = typeof key === 'string' ? key : '';
  const typed = text.slice(0, Math.max(start, 0)) + inserted + text.slice(end);
  const caret = knowsCaret ? Math.max(start, 0) + inserted.length : undefined;
  return showCaret(editFormatted(format, { shown: text, typed, caret, selection }));
}

// Without a caret, its position is derived from the length of the text behind the old selection.
// For a 2 typed in `+7 (91|2) 3`, 4 characters lie behind the caret and the new text has 11, which
// gives 7, the same as the reported caret.
describe.each([
  ['in the browser', true],
  ['on the phone, which does not report the caret', false],
])('%s', (_, knowsCaret) => {
  it.each<[string, TextFormat, string, string | symbol, string]>([
    ['the first digit', phone, '|', '9', '+7 (9|'],
    ['a bracket appears when it is needed', phone, '+7 (912|', '3', '+7 (912) 3|'],
    ['an eleventh digit', phone, '+7 (912) 345-67-89|', '0', '+7 (912) 345-67-89|'],
    ['no room in the middle either', phone, '+7 (91|2) 345-67-89', '0', '+7 (91|2) 345-67-89'],
    ['a letter', phone, '+7 (91|2) 3', 'x', '+7 (91|2) 3'],
    ['a digit in the middle', phone, '+7 (91|2) 3', '2', '+7 (912|) 23'],
    ['the country code typed by hand', phone, '|', '+', '+|'],
    ['and its digit', phone, '+|', '7', '+7|'],
    ['and the number after it', phone, '+7|', '9', '+7 (9|'],
    ['a number typed with the trunk prefix', phone, '+7 (891) 234-56-78|', '9', '+7 (912) 345-67-89|'],
    ['a landline number is no trunk prefix', phone, '+7 (812) 345-67-89|', '0', '+7 (812) 345-67-89|'],
    ['pasted with the country code', phone, '|', '+7 912 345-67-89', '+7 (912) 345-67-89|'],
    ['pasted with the trunk prefix', phone, '|', '8 (812) 345 67 89', '+7 (812) 345-67-89|'],
    ['pasted behind another number', phone, '+7 (900) 000-00-00|', '89123456789', '+7 (912) 345-67-89|'],
    ['pasted over a selection', phone, '|+7 (900)| 12', '91', '+7 (91|1) 2'],
    ['Backspace deletes the digit before a bracket', phone, '+7 (912) |345', back, '+7 (91|3) 45'],
    ['Backspace at the first digit', phone, '+7 (|912', back, '+7 (|912'],
    ['Backspace empties the field', phone, '+7 (9|', back, '|'],
    ['letters of both alphabets only', name, 'Ан|', 'ё-1 n', 'Анёn|'],
    ['no more letters than fit', name, 'Анна|', 'Мария', 'АннаМ|'],
    ['no point in a whole number', mileage, '12|', '.', '12|'],
    ['a pasted one without its fraction', mileage, '|', '28 300,4 км', '28300|'],
    ['thousands', money, '₽ 999|', '9', '₽ 9 999|'],
    ['an amount in the middle', money, '₽ 1| 000', '2', '₽ 12| 000'],
    ['Backspace over a delimiter', money, '₽ 1 |000', back, '₽ 0|'],
    ['pasted with kopecks', money, '|', '1 500 000,50 ₽', '₽ 1 500 000|'],
    ['a point behind an amount', money, '₽ 1 500|', '.', '₽ 1 500.|'],
    ['kopecks after it', money, '₽ 1 500.|', '5', '₽ 1 500.|'],
    ['a comma for a point', money, '₽ 1 500|', ',', '₽ 1 500,|'],
    ['Backspace deletes the point', money, '₽ 1 500.|', back, '₽ 1 500|'],
    ['a digit before the point', money, '₽ 1 500|.', '0', '₽ 15 000|.'],
    ['a point amid an amount', money, '₽ 1| 500', '.', '₽ 1| 500'],
    ['pasted without thousands', money, '|', '1,5', '₽ 1|'],
    ['pasted with points between thousands', money, '|', '1.500.000', '₽ 1 500 000|'],
    ['a point without an amount', money, '|', '.', '₽ 0.|'],
    ['a fraction of a rouble', money, '₽ 0.|', '5', '₽ 0.|'],
    ['a digit behind a leading zero', money, '₽ 0|', '5', '₽ 5|'],
  ])('%s', (_name, format, before, key, after) => {
    expect(pressKey(format, before, key, knowsCaret)).toBe(after);
  });
});

// Runs only with a known caret, as the derived one assumes that the text behind the selection is
// unchanged, and Delete shortens just that: it would give 6 instead of 7. The key removes the
// bracket where the selection ended, so the deletion counts as forwards and takes the 3, not the
// 2.
it('the Delete key removes the digit after a bracket', () => {
  expect(pressKey(phone, '+7 (912|) 345', del, true)).toBe('+7 (912|) 45');
});

// Stored numbers may come with or without the country code and punctuation. A bare `+7` stays as
// it is, and text without digits is shown as empty.
it.each([
  ['79123456789', '+7 (912) 345-67-89'],
  ['+7 912 345', '+7 (912) 345'],
  ['9123456789', '+7 (912) 345-67-89'],
  ['+7', '+7'],
  ['', ''],
  ['none', ''],
])('shows the stored phone "%s" as "%s"', (value, shown) => {
  expect(showFormatted(phone, value)).toBe(shown);
});

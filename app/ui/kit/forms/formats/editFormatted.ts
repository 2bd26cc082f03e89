import type { TextFormat } from './textFormats';

export interface CaretRange {
  start: number;
  end: number;
}

interface Typing {
  /** The text before the change. */
  shown: string;
  /** The text in the field after the change. */
  typed: string;
  /** The caret after the change. Unknown on the phone. */
  caret?: number;
  /** The selection before the change, if known. */
  selection?: CaretRange;
}

/** Finds the part of `shown` that was replaced, and its replacement. */
function findChange({ shown, typed, caret, selection }: Typing) {
  const tail = selection ? shown.length - selection.end : 0;
  const position = caret ?? typed.length - tail;
  // The text after the caret is unchanged, unless the system has replaced the whole text (autofill).
  const isKept = position >= 0 && shown.endsWith(typed.slice(position));
  const stop = isKept ? position : typed.length;

  const end = shown.length - (typed.length - stop);
  let start = 0;
  while (start < end && start < stop && shown[start] === typed[start]) start++;
  return { start, end, inserted: typed.slice(start, stop) };
}

export function editFormatted(format: TextFormat, typing: Typing): { text: string; caret: number } {
  const { shown, typed, selection } = typing;
  const { start, end, inserted } = findChange(typing);
  if (inserted && format.opening.startsWith(typed)) return { text: typed, caret: typed.length };

  const readOwn = (from: number, to: number) =>
    [...shown.slice(from, to)].filter((_, index) => format.isOwn(shown, from + index)).join('');
  let before = readOwn(0, start);
  let after = readOwn(end, shown.length);
  let added = format.read(inserted, before);

  const isComplete = added.length >= format.capacity;
  if (isComplete && inserted.length > 1) {
    before = '';
    after = '';
  }
  // Deleting a bracket or a space deletes the character next to it.
  const hasDeletedPunctuation = end - start === 1 && !inserted && !format.isOwn(shown, start);
  if (hasDeletedPunctuation) {
    const isForwards = selection?.start === selection?.end && selection?.end === start;
    if (isForwards) after = after.slice(1);
    else before = before.slice(0, -1);
  }

  const settled = format.settle(before + added + after);
  const surplus = Math.max(settled.length - format.capacity, 0);
  if (surplus > 0) added = added.slice(0, Math.max(added.length - surplus, 0));
  const own = surplus > 0 ? before + added + after : settled;

  const text = format.write(own);
  return { text, caret: findCaret(format, text, own.length - after.length) };
}

/** The position after the given number of own characters. In an empty field, the position of the first one. */
function findCaret(format: TextFormat, text: string, ownBefore: number): number {
  let passed = 0;
  for (let index = 0; index < text.length; index++) {
    if (!format.isOwn(text, index)) continue;
    if (ownBefore === 0) return index;
    if (++passed === ownBefore) return index + 1;
  }
  return text.length;
}

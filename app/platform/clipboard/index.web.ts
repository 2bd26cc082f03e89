/*
 * Copies text in the browser, first with the clipboard API and, if that fails, by selecting a
 * temporary field. It rejects only if both ways fail.
 */
import { UnavailableError } from '../UnavailableError';
import type { CopyText } from './types';

/** Fallback for `navigator.clipboard`, which needs a permission and https. */
function copyBySelection(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  // The fixed position keeps the page from scrolling to the field. It is made transparent rather
  // than hidden, because text in a hidden field cannot be selected.
  field.style.position = 'fixed';
  field.style.opacity = '0';
  document.body.appendChild(field);
  field.select();
  const copied = document.execCommand('copy');
  field.remove();
  return copied;
}

export const copyText: CopyText = async (text) => {
  try {
    await navigator.clipboard.writeText(text);
  } catch {
    if (!copyBySelection(text)) throw new UnavailableError('The clipboard');
  }
};

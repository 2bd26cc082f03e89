/**
 * Moves the focus to the next field in document order, skipping read-only, hidden and inert ones.
 * After the last field, nothing happens.
 */
const isUsable = (field: HTMLElement) =>
  field.matches(':read-write') &&
  !field.closest('[inert], [aria-hidden="true"]') &&
  field.offsetParent !== null;

export function focusNextField(): void {
  const fields = [...document.querySelectorAll<HTMLElement>('input, textarea')].filter(isUsable);
  const current = fields.indexOf(document.activeElement as HTMLElement);
  if (current >= 0) fields[current + 1]?.focus();
}

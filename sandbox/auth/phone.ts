/** Digits only, so that "+7 (900) 000-00-01", "8 900 000 00 01" and "79000000001" are equal. */
export function normalizePhone(value: unknown): string {
  const digits = String(value ?? '').replace(/\D/g, '');
  return digits.length === 11 && digits.startsWith('8') ? `7${digits.slice(1)}` : digits;
}

/** The format of responses: "+7 (900) 000-00-01". */
export function formatPhone(phone: string): string {
  return phone.replace(/^(\d)(\d{3})(\d{3})(\d{2})(\d{2})$/, '+$1 ($2) $3-$4-$5');
}

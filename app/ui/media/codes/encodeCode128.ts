import JsBarcode from 'jsbarcode';

/** Returns the barcode's modules, "1" for a dark one, or null for a text that CODE128 cannot encode. */
export function encodeCode128(text: string): string | null {
  // JsBarcode draws on a canvas; given a plain object, it only stores the encoded modules there.
  const drawing: { encodings?: { data: string }[] } = {};
  try {
    JsBarcode(drawing, text, { format: 'CODE128' });
  } catch {
    return null;
  }
  return drawing.encodings?.[0]?.data ?? null;
}

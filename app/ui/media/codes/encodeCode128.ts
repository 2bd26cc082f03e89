import JsBarcode from 'jsbarcode';

/** The modules of a barcode, "1" for a dark one; null for a text that the format cannot hold. */
export function encodeCode128(text: string): string | null {
  // Given a plain record in place of a canvas, the library only fills in what it would draw.
  const drawing: { encodings?: { data: string }[] } = {};
  try {
    JsBarcode(drawing, text, { format: 'CODE128' });
  } catch {
    return null;
  }
  return drawing.encodings?.[0]?.data ?? null;
}

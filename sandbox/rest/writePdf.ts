const LINES_PER_PAGE = 36;

/** ASCII only: the standard PDF fonts contain no Cyrillic letters. */
const toPdfText = (text: string) => `(${text.replace(/[^ -~]/g, '?').replace(/[\\()]/g, '\\$&')})`;

/** Creates a PDF with one A4 page. Lines that do not fit are left out. */
export function writePdf(title: string, lines: string[]): Uint8Array {
  const content = [
    `BT /F1 22 Tf 56 770 Td ${toPdfText(title)} Tj /F1 12 Tf 19 TL T*`,
    ...lines.slice(0, LINES_PER_PAGE).map((line) => `${toPdfText(line)} '`),
    'ET',
  ].join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F1 4 0 R >> >> /Contents 5 0 R >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
  ];

  let body = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  objects.forEach((object, index) => {
    table += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
  });
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
  return Buffer.from(body + table + trailer, 'ascii');
}

/**
 * Writes a small PDF by hand as one string, then encodes it. Backslashes and parentheses are
 * escaped because parentheses delimit PDF strings.
 */
const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&');

/** A PDF of one page that shows these lines, the first one as its title. */
export function pdf(lines: string[]): Uint8Array {
  const [title = '', ...rest] = lines.map((line) => `(${escaped(line)}) Tj T*`);
  const text = `BT /F 20 Tf 24 TL 40 520 Td ${title} /F 12 Tf 18 TL ${rest.join(' ')} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 420 595] /Contents 4 0 R /Resources << /Font << /F 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, i) => {
    // Latin-1 writes one byte per character, so string lengths serve as byte offsets: the first
    // object starts at 9, after the header.
    const place = file.length;
    file += `${i + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  // Counts the free entry 0 too: five objects give 6.
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  return Buffer.from(
    `${file}${table}trailer << /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`,
    'latin1',
  );
}

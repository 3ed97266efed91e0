const PAGE = { width: 595, height: 842, margin: 56, lineHeight: 18 };

/** The few characters of French texts that lie elsewhere in the encoding of a PDF's standard fonts. */
const SPECIAL: Record<string, number> = { '€': 0x80, Œ: 0x8c, œ: 0x9c, '‘': 0x91, '’': 0x92, '–': 0x96 };

function encode(text: string): Buffer {
  return Buffer.from(
    [...text].map((character) => SPECIAL[character] ?? Math.min(character.charCodeAt(0), 255)),
  );
}

const escapeText = (text: string) => text.replace(/[\\()]/g, '\\$&');

/** A plain PDF of one page: the lines below each other, the first one as its title. What doesn't fit is cut off. */
export function writePdf([title, ...lines]: string[]): Buffer {
  const content = [
    'BT',
    `/F2 18 Tf ${PAGE.margin} ${PAGE.height - PAGE.margin - 18} Td (${escapeText(title)}) Tj`,
    `/F1 11 Tf ${PAGE.lineHeight} TL 0 -14 Td`,
    ...lines.map((line) => `T* (${escapeText(line)}) Tj`),
    'ET',
  ].join('\n');
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents 4 0 R ` +
      '/Resources << /Font << /F1 5 0 R /F2 6 0 R >> >> >>',
    `<< /Length ${encode(content).length} >>\nstream\n${content}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
  ];

  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = encode(file).length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return place;
  });
  const table = places.map((place) => `${String(place).padStart(10, '0')} 00000 n \n`).join('');
  const tableStart = encode(file).length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${tableStart}\n%%EOF\n`;
  return encode(file);
}

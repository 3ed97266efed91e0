import { buffer } from 'node:stream/consumers';

interface Look {
  /** "#RRGGBB" or "#RGB", for the title. */
  color?: string;
  /** A PNG or a JPEG. */
  logo?: Buffer;
}

const MARGIN = 56;
const LOGO_HEIGHT = 60;

/** The standard fonts know the letters of French, "€" and the like; anything else would garble what follows it. */
const toKnownLetters = (text: string) =>
  text.replaceAll('\u202f', '\u00a0').replace(/[^\n -~\u00a0-\u00ffŒœŸ€‘’“”•…–—]/gu, '?');

/** A plain PDF: the logo, the title, then the lines below each other, on as many pages as they take. */
export async function writePdf([title, ...lines]: string[], { color, logo }: Look = {}): Promise<Buffer> {
  // It is heavy, and most runs of the sandbox print nothing.
  const { default: PDFDocument } = await import('pdfkit');
  const pdf = new PDFDocument({ size: 'A4', margin: MARGIN, info: { Title: title } });
  const content = buffer(pdf);
  if (logo) {
    try {
      pdf.image(logo, { height: LOGO_HEIGHT }).moveDown();
    } catch {
      pdf.fontSize(11).text('(Ce logo n’est ni un PNG ni un JPEG.)').moveDown();
    }
  }
  const isColor = /^#([\da-f]{3}){1,2}$/i.test(color ?? '');
  pdf.font('Helvetica-Bold').fontSize(18);
  pdf
    .fillColor(isColor ? color! : 'black')
    .text(toKnownLetters(title))
    .moveDown();
  pdf.font('Helvetica').fontSize(11).fillColor('black');
  // An empty text would take no room.
  for (const line of lines) pdf.text(toKnownLetters(line) || ' ', { lineGap: 4 });
  pdf.end();
  return content;
}

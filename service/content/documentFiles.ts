import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { linesOf } from '../data/books.ts';
import { DOCUMENTS, type Document } from '../data/documents.ts';

/** Readers bring this font themselves, and it takes its text as UTF-16. */
const FONT = `<</Type/Font/Subtype/Type0/BaseFont/STSong-Light/Encoding/UniGB-UCS2-H/DescendantFonts[<<
/Type/Font/Subtype/CIDFontType0/BaseFont/STSong-Light/W[1 95 560]
/CIDSystemInfo<</Registry(Adobe)/Ordering(GB1)/Supplement 4>>
/FontDescriptor<</Type/FontDescriptor/FontName/STSong-Light/Flags 6/FontBBox[-25 -254 1000 880]
/ItalicAngle 0/Ascent 880/Descent -120/CapHeight 880/StemV 93>>>>]>>`;

const text = (x: number, y: number, size: number, words: string) =>
  `BT /F ${size} Tf ${x} ${y} Td <${Buffer.from(words, 'utf16le').swap16().toString('hex')}> Tj ET`;

const contentOf = ({ title, pages }: Document, page: number) =>
  [
    `0.14 0.45 1 rg 56 738 483 3 re f 0.15 g`,
    text(56, 756, 24, title),
    ...linesOf(page).map((line, index) => text(56, 690 - index * 35, 22, line)),
    text(270, 40, 16, `${page} / ${pages}`),
  ].join('\n');

function pdfOf(document: Document) {
  // Each page is two objects, after the three that all share.
  const numbers = Array.from({ length: document.pages }, (_, index) => 4 + 2 * index);
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Count ${document.pages}/Kids[${numbers.map((number) => `${number} 0 R`).join(' ')}]>>`,
    FONT,
    ...numbers.flatMap((number, index) => {
      const content = contentOf(document, index + 1);
      return [
        `<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Resources<</Font<</F 3 0 R>>>>/Contents ${number + 1} 0 R>>`,
        `<</Length ${content.length}>>\nstream\n${content}\nendstream`,
      ];
    }),
  ];

  let body = '%PDF-1.4\n';
  let places = '0000000000 65535 f \n';
  objects.forEach((object, index) => {
    places += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
  });
  const size = objects.length + 1;
  return `${body}xref\n0 ${size}\n${places}trailer\n<</Size ${size}/Root 1 0 R>>\nstartxref\n${body.length}\n%%EOF\n`;
}

/** The documents' PDFs, and the library that draws them. */
export const documentFiles = new Hono()
  .get('/documents/:file{[^/]+\\.pdf}', (context) => {
    const document = DOCUMENTS.find(({ file }) => file === context.req.param('file'));
    return document
      ? context.body(pdfOf(document), 200, { 'Content-Type': 'application/pdf' })
      : context.notFound();
  })
  .get(
    '/pdfjs/*',
    serveStatic({
      root: 'node_modules/pdfjs-dist',
      rewriteRequestPath: (path) => path.replace('/pdfjs', ''),
    }),
  );

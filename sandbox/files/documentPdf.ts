/** A line of text at so many points from the left and from the bottom. */
export const pdfText = (text: string, size: number, left: number, bottom: number): string =>
  `BT /F1 ${size} Tf ${left.toFixed(1)} ${bottom} Td (${text.replace(/[\\()]/g, '\\$&')}) Tj ET`;

/** A document whose pages show these texts. */
export function pagesPdf(pages: readonly string[][], [width, height]: [number, number]): Buffer {
  // Catalogue, page list and font come first; then each page with its content.
  const pageObject = (page: number) => 4 + 2 * page;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${pages.map((_, page) => `${pageObject(page)} 0 R`).join(' ')}] /Count ${pages.length} >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    ...pages.flatMap((texts, page) => {
      const content = texts.join('\n');
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Contents ${pageObject(page) + 1} 0 R /Resources << /Font << /F1 3 0 R >> >> >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ];
    }),
  ];
  let document = '%PDF-1.4\n';
  const positions = objects.map((object, index) => {
    const position = document.length;
    document += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(position).padStart(10, '0')} 00000 n \n`;
  });
  const tableStart = document.length;
  document += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${positions.join('')}`;
  document += `trailer << /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${tableStart}\n%%EOF`;
  return Buffer.from(document, 'latin1');
}

/** A document of one page that shows its title. */
export const documentPdf = (title: string): Buffer => pagesPdf([[pdfText(title, 24, 72, 720)]], [595, 842]);

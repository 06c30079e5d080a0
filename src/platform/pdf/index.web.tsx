import type { PdfViewProps } from './types';

export function PdfView({ url }: PdfViewProps) {
  return (
    <object data={url} type="application/pdf" aria-label="PDF" style={{ flex: 1, width: '100%' }}>
      <a href={url} target="_blank" rel="noreferrer">
        {url}
      </a>
    </object>
  );
}

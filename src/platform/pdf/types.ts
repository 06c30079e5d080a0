export interface PdfViewProps {
  /** https address of the document. */
  url: string;
}

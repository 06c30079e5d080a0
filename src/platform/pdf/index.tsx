import Pdf from 'react-native-pdf';
import type { PdfViewProps } from './types';

/** The library accepts any certificate unless told otherwise. */
export function PdfView({ url }: PdfViewProps) {
  return <Pdf source={{ uri: url }} trustAllCerts={false} style={{ flex: 1 }} />;
}

/** The scanner's message while the phone is still fetching the code that reads barcodes. */
export const MODULE_DOWNLOADING = 'Waiting for the Barcode UI module to be downloaded.';
export const SCAN_CANCELLED = 'The scan was cancelled.';

/** A scanner covers the app for as long as it is mounted, and reads all formats of bar and QR codes. */
export interface CodeScannerProps {
  onRead: (code: string) => void;
  /** The scan has ended without a code, be it that the user left it. */
  onMessage: (message: string) => void;
}

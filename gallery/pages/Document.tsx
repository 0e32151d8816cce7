/*
 * Shows a PDF from the page's own origin in `PdfView`.
 */
import { PdfView } from '@/platform/PdfView';

export default function Document() {
  return <PdfView uri={`${location.origin}/m/doc.pdf`} style={{ flex: 1 }} />;
}

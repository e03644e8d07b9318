/** A whole document as one scroll, which fills its parent. */
export interface PdfViewProps {
  url: string;
  /** From 0 to 1. */
  onProgress?: (share: number) => void;
  onLoad: () => void;
  onError: (error: unknown) => void;
}

/** A file on the device, as a picker gives it. */
export interface LocalFile {
  uri: string;
  name: string;
  /** The MIME type. */
  type: string;
}

export interface Download {
  url: string;
  name: string;
}

/** Downloads give the saved file's path, and fail with a `DownloadError` on any status but 200. */
export interface Files {
  /** Also keeps a copy in the app's own folder, which this gives. */
  saveToDownloads: (download: Download & { mime: string }) => Promise<string>;
  /** Keeps the file in the app's own folder. A picture also goes to Downloads, but counts as saved without that. */
  saveToDocuments: (download: Download & { mime: string }) => Promise<string>;
  downloadToCache: (download: Download) => Promise<string>;
  /** What the server says that an address holds; empty when it does not say. */
  contentTypeOf: (url: string) => Promise<string>;
  /** Deletes a file that a download gave. It never fails. */
  discardFile: (path: string) => Promise<void>;
  /** Deletes the app's own copies of everything downloaded, viewed, picked or shared. It never fails. */
  discardAllFiles: () => Promise<void>;
  fileExists: (path: string) => Promise<boolean>;
  /** Shows a downloaded file in the app that handles its type. */
  openFile: (path: string, mime: string) => Promise<void>;
  appendFile: (form: FormData, field: string, file: LocalFile) => void;
}

export class DownloadError extends Error {
  constructor(readonly status: number) {
    super(`Download failed (HTTP ${status})`);
  }
}

/** All resolve when the share sheet has closed, whether or not anything was shared. */
export interface Sharing {
  shareText: (message: string) => Promise<void>;
  /** `title` heads the sheet; `subject` is for apps that have one, such as mail. */
  shareLink: (link: { url: string; message?: string; title: string; subject: string }) => Promise<void>;
  /** `path` is one that the files facility gave. */
  shareFile: (file: { path: string; mime: string; subject?: string }) => Promise<void>;
}

export type ShareTarget = "whatsapp" | "instagram" | "facebook" | "snapchat";

export interface SharedPicture {
  title?: string;
  message: string;
  /** The address of one of the app's own files. */
  url: string;
  /** The MIME type. */
  type: string;
}

/** A share that the user gives up, or that no app takes, fails with a `message` and perhaps a `code`. */
export interface ShareTargets {
  /** Android only admits to the packages that app.config.ts names. */
  isPackageInstalled: (androidPackage: string) => Promise<boolean>;
  canOpenLink: (url: string) => Promise<boolean>;
  shareToApp: (target: ShareTarget, picture: SharedPicture) => Promise<void>;
  openShareSheet: (picture: SharedPicture) => Promise<void>;
}

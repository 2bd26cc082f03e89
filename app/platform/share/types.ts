export interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

/** "copied": there is no share sheet, so the text was copied to the clipboard. */
export type ShareOutcome = 'shared' | 'dismissed' | 'copied';

/** Opens the system's share sheet. Android always reports "shared", even if the user has closed the sheet. */
export type ShareText = (content: ShareContent) => Promise<ShareOutcome>;

/** Shares a local file (in the browser also a blob URL). Browsers that cannot share files download it. */
export type ShareFile = (uri: string, mimeType?: string) => Promise<void>;

/** Shares several local files and removes the originals. Does not reject if the user closes the sheet. */
export type ShareFiles = (uris: readonly string[], title: string) => Promise<void>;

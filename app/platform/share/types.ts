export interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

/** "copied": there is no share sheet here, so the text went to the clipboard. */
export type ShareOutcome = 'shared' | 'dismissed' | 'copied';

/** Opens the system's share sheet. Android cannot tell a dismissed sheet from a used one: both are "shared". */
export type ShareText = (content: ShareContent) => Promise<ShareOutcome>;

/** Offers a local file (or, in the browser, a blob address) to other apps; a browser that cannot saves it. */
export type ShareFile = (uri: string, mimeType?: string) => Promise<void>;

/** Offers several local files in one sheet, and takes them away from where they lay. A dismissed sheet is no failure. */
export type ShareFiles = (uris: readonly string[], title: string) => Promise<void>;

/** Rejects when the system refuses. */
export type CopyText = (text: string) => Promise<void>;

/** The text on the clipboard; "" when there is none or the owner does not allow reading it. */
export type ReadCopiedText = () => Promise<string>;

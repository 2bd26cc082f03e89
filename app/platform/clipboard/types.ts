/** Rejects when the system refuses. */
export type CopyText = (text: string) => Promise<void>;

/** Rejects if the system does not allow it. */
export type CopyText = (text: string) => Promise<void>;

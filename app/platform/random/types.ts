/** Cryptographically secure random bytes. */
export type RandomBytes = (count: number) => Uint8Array;

/** A random UUID (version 4). */
export type RandomId = () => string;

/** Bytes of the system's secure random source, fit for keys and verifiers. */
export type RandomBytes = (count: number) => Uint8Array;

/** A random UUID (version 4). */
export type RandomId = () => string;

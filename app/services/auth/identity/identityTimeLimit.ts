/** Milliseconds that a form waits for one answer of the identity service; a dead connection gives none. */
export const IDENTITY_TIME_LIMIT = 30_000;

const secretKeys = new Set<string>();

/** Called by the operation tables, so every address that a client can build is known here. */
export function registerSecretParameter(key: string): void {
  secretKeys.add(key.toLowerCase());
}

/** Blanks the secret query values of every address in a text. For logs, crash reports and error texts. */
export function maskSecretParameters(text: string): string {
  return text.replace(/([?&])([^=&#?\s]+)=[^&#\s"'<>]*/g, (pair, separator: string, key: string) =>
    secretKeys.has(decodeKey(key).toLowerCase()) ? `${separator}${key}=***` : pair,
  );
}

function decodeKey(key: string): string {
  try {
    return decodeURIComponent(key);
  } catch {
    return key;
  }
}

/** The address when a web view may open it: pages of any other kind could reach files or run scripts as the app. */
export function toWebAddress(address: string): string | undefined {
  try {
    const { protocol } = new URL(address);
    return protocol === 'https:' || protocol === 'http:' ? address : undefined;
  } catch {
    return undefined;
  }
}

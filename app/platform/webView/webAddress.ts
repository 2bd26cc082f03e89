/** Only http and https: other schemes could read files or run scripts with the rights of the app. */
export function toWebAddress(address: string): string | undefined {
  try {
    const { protocol } = new URL(address);
    return protocol === 'https:' || protocol === 'http:' ? address : undefined;
  } catch {
    return undefined;
  }
}

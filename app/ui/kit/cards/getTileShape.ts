/** The size and shape of every tile with texts. The height is a minimum, so that the tile grows with large texts. */
export const getTileShape = (minHeight: number) =>
  ({ minHeight, borderRadius: 20, overflow: 'hidden' }) as const;

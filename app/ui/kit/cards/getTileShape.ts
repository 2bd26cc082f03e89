/** The box of every tile that holds texts. The height is the least one: large texts make the tile grow. */
export const getTileShape = (minHeight: number) =>
  ({ minHeight, borderRadius: 20, overflow: 'hidden' }) as const;

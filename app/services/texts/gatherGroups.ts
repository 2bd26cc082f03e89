/** A table whose groups are evaluated when they are first read: the start reads a handful of them. */
export function gatherGroups<Table>(groups: { [Name in keyof Table]: () => Table[Name] }): Table {
  const getters = Object.entries<() => unknown>(groups).map(([name, get]) => [
    name,
    { enumerable: true, get },
  ]);
  return Object.defineProperties({}, Object.fromEntries(getters)) as Table;
}

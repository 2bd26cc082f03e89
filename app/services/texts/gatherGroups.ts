/** Loads each group of texts on first use, because the start needs only a few of them. */
export function gatherGroups<Table>(groups: { [Name in keyof Table]: () => Table[Name] }): Table {
  const getters = Object.entries<() => unknown>(groups).map(([name, get]) => [
    name,
    { enumerable: true, get },
  ]);
  return Object.defineProperties({}, Object.fromEntries(getters)) as Table;
}

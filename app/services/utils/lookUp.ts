/** Finds an entry by a value of the backend. `table[value]` would also find "constructor". */
export function lookUp<Table extends object>(table: Table, key: unknown): Table[keyof Table] | undefined {
  const isKey = typeof key === 'string' || typeof key === 'number';
  return isKey && Object.hasOwn(table, key) ? table[key as keyof Table] : undefined;
}

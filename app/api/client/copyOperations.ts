import type { Operation, OperationTable } from './operation';

type CopiedTable<Table, From extends string, To extends string, Without extends string> = {
  readonly [
    Name in keyof Table as Name extends `${From}${infer Ending}`
      ? Ending extends Without
        ? never
        : `${To}${Ending}`
      : never
  ]: Table[Name];
};

/**
 * Copies operations for another version of a service, with other names and paths. `names` and `paths` are the
 * prefixes to replace. `without` lists operations that the other version does not have, by the rest of their
 * names.
 */
export function copyOperations<
  Table extends OperationTable,
  From extends string,
  To extends string,
  Without extends string = never,
>(
  table: Table,
  names: readonly [from: From, to: To],
  paths: readonly [from: string, to: string],
  without: readonly Without[] = [],
): CopiedTable<Table, From, To, Without> {
  const copies: [string, Operation][] = [];
  for (const [name, operation] of Object.entries(table)) {
    const ending = name.slice(names[0].length);
    if (!name.startsWith(names[0]) || (without as readonly string[]).includes(ending)) continue;
    if (!operation.path.startsWith(paths[0]))
      throw new Error(`${name} : its path does not start with ${paths[0]}.`);
    copies.push([
      names[1] + ending,
      { ...operation, path: paths[1] + operation.path.slice(paths[0].length) },
    ]);
  }
  return Object.fromEntries(copies) as unknown as CopiedTable<Table, From, To, Without>;
}

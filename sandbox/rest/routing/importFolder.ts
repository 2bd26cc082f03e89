import { existsSync, readdirSync } from 'node:fs';
import { basename, join } from 'node:path';

export interface FoundModule {
  name: string;
  exports: Record<string, unknown>;
}

/** Loads every module of a folder, so that new files need no registration. */
export function importFolder(folder: string): FoundModule[] {
  if (!existsSync(folder)) return [];
  const files = readdirSync(folder).filter((file) => /^[^.]+\.ts$/.test(file));
  // `require`, because Jest does not support `import()` with a variable path.
  return files.map((file) => ({ name: basename(file, '.ts'), exports: require(join(folder, file)) }));
}

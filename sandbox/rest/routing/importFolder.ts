import { existsSync, readdirSync } from 'node:fs';
import { basename, join } from 'node:path';

export interface FoundModule {
  name: string;
  exports: Record<string, unknown>;
}

/** Loads every module of a folder, so that a new file needs no entry in a common list. */
export function importFolder(folder: string): FoundModule[] {
  if (!existsSync(folder)) return [];
  const files = readdirSync(folder).filter((file) => /^[^.]+\.ts$/.test(file));
  // Jest cannot run a dynamic `import()` of a path.
  return files.map((file) => ({ name: basename(file, '.ts'), exports: require(join(folder, file)) }));
}

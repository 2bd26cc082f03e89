// Usage: npm run bench -- [NAME…]. A name is a file in measurements/ that exports `measure`. Default: all.
import { readdirSync } from 'node:fs';
import { basename } from 'node:path';

import { prepareBrowser } from '../prepareBrowser';

async function main(): Promise<void> {
  const known = readdirSync(`${__dirname}/measurements`).map((file) => basename(file, '.ts'));
  const chosen = process.argv.slice(2);
  if (chosen.some((name) => !known.includes(name)))
    throw new Error(`The measurements are: ${known.join(', ')}`);

  await prepareBrowser();
  for (const name of chosen.length > 0 ? chosen : known) {
    const { measure } = (await import(`./measurements/${name}.ts`)) as { measure: () => Promise<void> };
    await measure();
  }
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});

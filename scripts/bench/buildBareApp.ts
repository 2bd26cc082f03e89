/*
 * Creates a small Expo web project in the cache folder, exports it and returns the folder of the
 * result. The project gets copied sources, linked packages and generated configuration files, and
 * all of them must exist before the export starts.
 */
import { cpSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { resolve } from 'node:path';

import { expoEnvironment, run } from '../steps.mjs';

interface MetroConfig {
  transformer: { getTransformOptions: () => Promise<object> };
}

/** Builds a bare app as a separate project that uses the packages of this one. Returns its folder. */
export async function buildBareApp(entry: 'minimal' | 'withLibraries'): Promise<string> {
  const root = process.cwd();
  const project = resolve(`.cache/bench/${entry}`);
  // Starts from an empty folder, because old files would mix with the new ones and the link could
  // not be created again.
  rmSync(project, { recursive: true, force: true });
  cpSync('scripts/bench/bare', project, { recursive: true });
  symlinkSync(`${root}/node_modules`, `${project}/node_modules`);
  // Both entry files are copied, and `main` picks the one to build.
  writeFileSync(`${project}/package.json`, JSON.stringify({ name: 'bare', main: entry }));
  const expo = {
    name: 'bare',
    slug: 'bare',
    platforms: ['web'],
    web: { bundler: 'metro', output: 'single' },
  };
  writeFileSync(`${project}/app.json`, JSON.stringify({ expo }));
  // Lazy modules like in the app's Metro configuration, so that the comparison is fair.
  const appMetro = createRequire(`${root}/`)('./metro.config.js') as MetroConfig;
  // The options are read once and written as JSON, so only plain values reach the generated
  // configuration.
  const transformOptions = await appMetro.transformer.getTransformOptions();
  writeFileSync(
    `${project}/metro.config.js`,
    `const config = require('expo/metro-config').getDefaultConfig(__dirname);
config.watchFolders = [${JSON.stringify(`${root}/node_modules`)}];
config.transformer.getTransformOptions = async () => (${JSON.stringify(transformOptions)});
module.exports = config;
`,
  );
  const { code, output } = await run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'dist'], {
    env: expoEnvironment,
    cwd: project,
  });
  // Stops here with the log, so no caller measures an incomplete build.
  if (code !== 0) throw new Error(`The bare app could not be built:\n${output}`);
  return `${project}/dist`;
}

// Quick check: types, lint, format, import rules and the tests of changed files.
// `npm run check -- app/features/garage sandbox` checks only these folders.
import { relative } from 'node:path';

import { finish, jestCount, staticSteps, step } from './steps.mjs';

const paths = process.argv.slice(2).map((path) => relative('.', path) || '.');
const tests = paths.length > 0 ? paths : ['--onlyChanged'];

finish(
  await Promise.all([
    ...staticSteps(paths),
    step('tests near the change', 'npx', ['jest', '--passWithNoTests', ...tests], { count: jestCount }),
  ]),
);

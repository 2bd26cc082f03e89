// The quick check for every small step: types, lint and the tests near the change.
import { finish, jestCount, staticSteps, step } from './steps.mjs';

finish(
  await Promise.all([
    ...staticSteps(),
    step('tests near the change', 'npx', ['jest', '--onlyChanged', '--passWithNoTests'], {
      count: jestCount,
    }),
  ]),
);

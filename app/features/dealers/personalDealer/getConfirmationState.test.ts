/*
 * Checks the order of the rules: loading beats a failure, a listed dealer is found, and
 * "notAssigned" needs a ready client without a dealer, even if the dealers failed.
 */
import { getConfirmationState } from './getConfirmationState';

it.each([
  ['failed', 'loading', false, false, 'loading'],
  ['ready', 'ready', true, true, 'found'],
  ['ready', 'ready', true, false, 'loadError'],
  ['ready', 'failed', true, false, 'loadError'],
  ['offline', 'ready', false, false, 'loadError'],
  ['ready', 'failed', false, false, 'notAssigned'],
] as const)(
  'client %s, dealers %s, assigned %p, listed %p: %s',
  (client, dealers, isAssigned, isListed, state) => {
    expect(getConfirmationState({ client, dealers, isAssigned, isListed })).toBe(state);
  },
);

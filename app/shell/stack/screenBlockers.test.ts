import { block, type Blocker, isBlocked, unblock } from '@/platform/uiBlockers';

import { updateScreenBlockers } from './screenBlockers';

const ALL: Blocker[] = ['start', 'sign-in', 'set-up', 'lock', 'sign-out', 'policies'];
const show = (stack: string) => updateScreenBlockers(stack.split(' ').map((name) => ({ name })));

it.each<[string, string, Blocker[]]>([
  ['Bootstrap', 'Tabs', []],
  ['Bootstrap', 'Tabs Lock', ['lock']],
  ['Tabs Lock', 'Tabs Welcome', ['lock']],
  ['Tabs Welcome', 'Tabs Settings', []],
  // The unlock has ended below the welcome screen.
  ['Tabs Welcome Lock', 'Tabs', []],
  ['Tabs Lock Logout', 'Tabs', []],
  // Another user has signed in while the welcome screen was shown.
  ['Tabs Welcome', 'Tabs SuccessfulSignUp', ['set-up']],
  ['Tabs SuccessfulSignUp SetupAccount', 'Tabs SuccessfulSignUp Lock', ['set-up', 'lock']],
  ['Tabs PolicyConfirmation Lock', 'Tabs PolicyConfirmation', ['policies']],
  ['Tabs PolicyConfirmation', 'Tabs', []],
])('after %s, %s is blocked by %j', (before, after, blockers) => {
  show(before);
  show(after);
  expect(ALL.filter((blocker) => isBlocked(blocker))).toEqual(blockers);
  show('Tabs');
});

it('keeps the lock that was set before its screen opens', () => {
  show('Tabs');
  block('lock');
  show('Tabs Settings');
  expect(isBlocked('lock')).toBe(true);
  unblock('lock');
});

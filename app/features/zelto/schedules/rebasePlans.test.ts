import { rebasePlans } from './rebasePlans';

const plan = (startTime: number, isEnabled = true) => ({ startTime, weekDays: [1], isEnabled });
const [early, late] = [plan(240), plan(600)];
const theirs = plan(900);

it.each([
  ['adds', [early, late], [plan(300), early, late], [early, theirs], [plan(300), early, theirs]],
  ['replaces', [early, late], [plan(300), late], [late, early, theirs], [late, plan(300), theirs]],
  ['deletes', [early, late], [late], [theirs, early], [theirs]],
  [
    'prefers the unchanged one of two plans at the same time',
    [early],
    [],
    [plan(240, false), early],
    [plan(240, false)],
  ],
  ['finds a plan that was switched off meanwhile', [early], [plan(300)], [plan(240, false)], [plan(300)]],
  [
    'adds an edited plan again that was deleted elsewhere',
    [early],
    [plan(240, false)],
    [theirs],
    [plan(240, false), theirs],
  ],
  ['adds nothing twice after a lost response', [early], [late, early], [late, early], [late, early]],
  ['replaces once after a lost response', [early], [plan(300, false)], [plan(300)], [plan(300, false)]],
  ['ignores the deletion of a plan that is already deleted', [early], [], [theirs], [theirs]],
])('%s', (_, loaded, changed, current, expected) => {
  expect(rebasePlans(loaded, changed, structuredClone(current))).toEqual(expected);
});

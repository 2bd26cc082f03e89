/*
 * Walks the listed screens once to warm up, counts the leftovers, walks them `ROUNDS` more times
 * and fails if a kind has grown by at least one per round.
 */
import assert from 'node:assert/strict';

import { carWithoutUnit, journey } from '../../support/journey';
import { watchLeftovers } from '../../support/leftovers';
import { openByName, startAt } from '../../support/startAt';
import { listStops } from '../../tour/listStops';
import { Visitor } from '../../tour/Visitor';

const ROUTES = [
  'Community',
  'Garage',
  'ZeltoTelematicsRemoteControl',
  'ZavozTelematicsRemoteControl',
  'DealersMap',
  'Shop',
  'Profile',
];
/**
 * Also the threshold of growth: with 2, a rise from 10 to 11 is tolerated and a rise to 12 is not.
 */
const ROUNDS = 2;
/** A toast or a fading screen may still be there. */
const MOST_COUNTS = 8;

journey(
  'rounds through the tabs and their main screens leave nothing behind',
  async (app) => {
    const { page } = app;
    app.expectConsoleErrors(carWithoutUnit);
    const count = await watchLeftovers(page);
    const visitor = new Visitor(app);
    const stops = ROUTES.map((name) => listStops().find(({ route }) => route === name)!);
    const walk = async (rounds: number) => {
      // Repeats the whole list in order: two rounds of A and B give A, B, A, B.
      for (const stop of Array.from({ length: rounds }, () => stops).flat()) {
        await visitor.seeContent(stop, stop.params);
        await openByName(page, 'News');
      }
      await visitor.waitForSilence();
    };
    await startAt(app, 'News');

    // Tabs stay once they have been opened, and so do answers.
    await walk(1);
    const before = await count();
    await walk(ROUNDS);

    let grown: string[] = [];
    // `grown` starts empty, so `counts === 0` forces the first count. Further counts give a
    // temporary leftover time to go, and the loop ends early once nothing exceeds the threshold.
    for (let counts = 0; counts === 0 || (grown.length > 0 && counts < MOST_COUNTS); counts += 1) {
      grown = Object.entries(await count())
        .filter(([kind, now]) => now - before[kind]! >= ROUNDS)
        .map(([kind, now]) => `${kind}: ${before[kind]} -> ${now}`);
    }
    assert.deepEqual(grown, []);
  },
  { timeout: 240_000 },
);

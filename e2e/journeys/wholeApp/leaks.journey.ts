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
const MAX_ROUNDS = 8;

journey(
  'repeated visits to the tabs and main screens leak no timers, listeners or nodes',
  async (app) => {
    const { page } = app;
    app.expectConsoleErrors(carWithoutUnit);
    const count = await watchLeftovers(page);
    const visitor = new Visitor(app);
    const stops = ROUTES.map((name) => listStops().find(({ route }) => route === name)!);
    const walk = async () => {
      for (const stop of stops) {
        await visitor.checkContent(stop, stop.params);
        await openByName(page, 'News');
      }
      await visitor.waitForIdleNetwork();
    };
    await startAt(app, 'News');

    // The first round does not count: opened tabs stay mounted, and responses stay cached.
    await walk();
    const before = await count();

    // A leak grows in every round. A late query, a toast or a closing screen adds to the count only once.
    let growing = Object.entries(before);
    for (let rounds = 1; growing.length > 0 && rounds <= MAX_ROUNDS; rounds += 1) {
      await walk();
      const now = await count();
      growing = growing.filter(([kind, first]) => now[kind]! - first >= rounds);
    }
    assert.deepEqual(
      growing.map(([kind]) => kind),
      [],
    );
  },
  { timeout: 480_000 },
);

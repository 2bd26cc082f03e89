import type { Browser } from 'playwright-core';

import { basePaths } from '@/api/client/basePaths';
import { withTimeout } from '@/platform/withTimeout';

import type { NamedStop } from './listStops';
import { type Picture, Visitor } from './Visitor';
import { communityProfileOfGuest } from '../support/journey';
import { openPhone, type Phone, type PhoneOptions } from '../support/phone';
import { prepareStart, start } from '../support/startAt';

export interface Round extends PhoneOptions {
  name: string;
  isFailing?: boolean;
  /** The page's clock can be turned, as it also can while the backend fails. */
  hasClock?: boolean;
}

/** Stops that one start of the app can serve. */
export type Leg = { round: Round; stops: NamedStop[] };

export type Visit = { round: Round; stop?: NamedStop; problems: string[]; picture?: Picture };

/** Short enough to share the work out evenly. */
const MAX_LEG_LENGTH = 16;
/** What is asked of a page has no time limit of its own, and a page may hang. */
const TIME_LIMIT = 100_000;
const FAILURE = /status of 500/;

export function planLegs(round: Round, stops: NamedStop[]): Leg[] {
  const isAlone = (stop: NamedStop) => stop.prepare || stop.store || stop.isIsolated || stop.isFleeting;
  const getUserId = ({ user }: NamedStop) => (typeof user === 'object' ? user.id : user);
  // The states of a route look alike when nothing is answered.
  const isWanted = (stop: NamedStop) =>
    !round.isFailing || stop === stops.find(({ route }) => route === stop.route);
  const legs: NamedStop[][] = [];
  for (const stop of stops.filter(isWanted)) {
    const fits = (leg: NamedStop[]) =>
      leg.length < MAX_LEG_LENGTH && !isAlone(leg[0]!) && getUserId(leg[0]!) === getUserId(stop);
    const leg = isAlone(stop) ? undefined : legs.find(fits);
    if (leg) leg.push(stop);
    else legs.push([stop]);
  }
  // A stop without a way back ends its start.
  const byWayBack = (a: NamedStop, b: NamedStop) =>
    Number(a.wayBack === 'none') - Number(b.wayBack === 'none');
  return legs.map((leg) => ({ round, stops: leg.sort(byWayBack) }));
}

/** Visits the stops; after one that has failed or holds the user, the rest get a new start. */
export async function walk(
  browser: Browser,
  { round, stops }: Leg,
  { hasPictures, report }: { hasPictures: boolean; report: (visit: Visit) => void },
): Promise<void> {
  const rest = [...stops];
  while (rest.length > 0) {
    const phone = await openPhone(browser, round);
    try {
      const visitor = new Visitor(phone);
      const paramsByStop = await inTime(begin(phone, visitor, { round, stops: rest })).catch(
        (failure: unknown) => {
          const problems = [`no start: ${describe(failure)}`, ...phone.takeErrors()];
          rest.splice(0).forEach((stop) => report({ round, stop, problems }));
        },
      );
      if (!paramsByStop) return;
      const problems = phone.takeErrors();
      if (problems.length > 0) report({ round, problems });

      for (let isFit = true; isFit && rest.length > 0;) {
        const stop = rest.shift()!;
        const visit = await visitStop(phone, visitor, {
          round,
          stop,
          params: paramsByStop.get(stop),
          hasPictures,
        });
        report(visit);
        const isOver = rest.length === 0 || visit.problems.length > 0 || stop.wayBack === 'none';
        isFit = !isOver && (await inTime(visitor.returnToTabs()).catch(() => false));
      }
    } finally {
      await phone.close();
    }
  }
}

/** Starts the app for the stops. Gives their parameters, which are read while the backend still answers. */
export async function begin(phone: Phone, visitor: Visitor, { round, stops }: Leg) {
  const first = stops[0]!;
  const { control, sandboxUrl } = phone;
  const backstage = { control, sandboxUrl, request: await prepareStart(phone, first) };
  await first.prepare?.(backstage);

  const paramsByStop = new Map<NamedStop, object | undefined>();
  for (const stop of stops) {
    paramsByStop.set(stop, typeof stop.params === 'function' ? await stop.params(backstage) : stop.params);
  }

  // Also asked by whoever has just signed out.
  phone.expectConsoleErrors(communityProfileOfGuest);
  if (round.isFailing) {
    phone.expectConsoleErrors(FAILURE);
    for (const path of [...Object.values(basePaths), '/api']) {
      await control('faults', { path: `${path}/*`, status: 500 });
    }
  }
  if (round.isFailing || round.hasClock || first.isFleeting) await phone.page.clock.install();
  await start(phone, first);
  await visitor.waitForSilence();
  await visitor.returnToTabs();
  return paramsByStop;
}

async function visitStop(
  phone: Phone,
  visitor: Visitor,
  {
    round,
    stop,
    params,
    hasPictures,
  }: { round: Round; stop: NamedStop; params?: object; hasPictures: boolean },
): Promise<Visit> {
  const visit: Visit = { round, stop, problems: [] };
  // From now on: a refused request may be repeated when the next stop has begun. A missing handler is no refusal.
  const refusals = stop.refusals ?? [];
  phone.expectConsoleErrors(
    ...refusals.map(({ source, flags }) => new RegExp(`^(?!.*status of 501).*(?:${source})`, flags)),
  );
  const look = async () => {
    if (!hasPictures) return;
    visit.picture = await (round.isFailing || stop.isFleeting || stop.isOneScreen
      ? visitor.snap()
      : visitor.photograph());
  };
  try {
    await inTime(
      round.isFailing ? visitor.seeFailure(stop, params, look) : visitor.seeContent(stop, params, look),
    );
  } catch (failure) {
    visit.problems.push(describe(failure));
    visit.picture ??= await visitor.snap().catch(() => undefined);
  }
  visit.problems.push(...new Set(phone.takeErrors()));
  return visit;
}

export const describe = (failure: unknown) =>
  (failure instanceof Error ? failure.message : String(failure)).split('\n').slice(0, 8).join('\n');

export const inTime = <Result>(work: Promise<Result>) => withTimeout(work, TIME_LIMIT, 'the page');

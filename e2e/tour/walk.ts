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
  /** Installs a clock that tests can control. Rounds with a failing backend always have one. */
  hasClock?: boolean;
}

/** Stops that share one start of the app. */
export type Batch = { round: Round; stops: NamedStop[] };

export type Visit = { round: Round; stop?: NamedStop; problems: string[]; picture?: Picture };

/** Small enough to distribute the work evenly. */
const MAX_BATCH_SIZE = 16;
/** `page.evaluate` has no timeout of its own, and a page may hang. */
const TIMEOUT_MS = 100_000;
const FAILURE = /status of 500/;

export function planBatches(round: Round, stops: NamedStop[]): Batch[] {
  const isAlone = (stop: NamedStop) => stop.prepare || stop.store || stop.isIsolated || stop.isTransient;
  const getUserId = ({ user }: NamedStop) => (typeof user === 'object' ? user.id : user);
  // With a failing backend, all variants of a route look the same.
  const isIncluded = (stop: NamedStop) =>
    !round.isFailing || stop === stops.find(({ route }) => route === stop.route);
  const batches: NamedStop[][] = [];
  for (const stop of stops.filter(isIncluded)) {
    const fits = (batch: NamedStop[]) =>
      batch.length < MAX_BATCH_SIZE && !isAlone(batch[0]!) && getUserId(batch[0]!) === getUserId(stop);
    const batch = isAlone(stop) ? undefined : batches.find(fits);
    if (batch) batch.push(stop);
    else batches.push([stop]);
  }
  // No other stop can follow one that cannot be left, so it comes last.
  const byBackButton = (a: NamedStop, b: NamedStop) =>
    Number(a.backButton === 'none') - Number(b.backButton === 'none');
  return batches.map((batch) => ({ round, stops: batch.sort(byBackButton) }));
}

/** Opens the stops one after the other. Restarts the app after a stop that has failed or cannot be left. */
export async function walk(
  browser: Browser,
  { round, stops }: Batch,
  { hasPictures, report }: { hasPictures: boolean; report: (visit: Visit) => void },
): Promise<void> {
  const rest = [...stops];
  while (rest.length > 0) {
    const phone = await openPhone(browser, round);
    try {
      const visitor = new Visitor(phone);
      const paramsByStop = await withTimeLimit(startApp(phone, visitor, { round, stops: rest })).catch(
        (failure: unknown) => {
          const problems = [`the app has not started: ${describe(failure)}`, ...phone.takeErrors()];
          rest.splice(0).forEach((stop) => report({ round, stop, problems }));
        },
      );
      if (!paramsByStop) return;
      const problems = phone.takeErrors();
      if (problems.length > 0) report({ round, problems });

      for (let canContinue = true; canContinue && rest.length > 0;) {
        const stop = rest.shift()!;
        const visit = await visitStop(phone, visitor, {
          round,
          stop,
          params: paramsByStop.get(stop),
          hasPictures,
        });
        report(visit);
        const isOver = rest.length === 0 || visit.problems.length > 0 || stop.backButton === 'none';
        canContinue = !isOver && (await withTimeLimit(visitor.returnToTabs()).catch(() => false));
      }
    } finally {
      await phone.close();
    }
  }
}

/** Starts the app for the stops. Returns their route params, which are fetched before the backend starts to fail. */
export async function startApp(phone: Phone, visitor: Visitor, { round, stops }: Batch) {
  const first = stops[0]!;
  const { control, sandboxUrl } = phone;
  const sandbox = { control, sandboxUrl, request: await prepareStart(phone, first) };
  await first.prepare?.(sandbox);

  const paramsByStop = new Map<NamedStop, object | undefined>();
  for (const stop of stops) {
    paramsByStop.set(stop, typeof stop.params === 'function' ? await stop.params(sandbox) : stop.params);
  }

  // 401: also requested directly after a sign-out.
  phone.expectConsoleErrors(communityProfileOfGuest);
  if (round.isFailing) {
    phone.expectConsoleErrors(FAILURE);
    for (const path of [...Object.values(basePaths), '/api']) {
      await control('faults', { path: `${path}/*`, status: 500 });
    }
  }
  if (round.isFailing || round.hasClock || first.isTransient) await phone.page.clock.install();
  await start(phone, first);
  await visitor.waitForIdleNetwork();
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
  // Not reset after the stop, because a rejected request may be retried later. 501 means a missing sandbox route.
  const refusals = stop.refusals ?? [];
  phone.expectConsoleErrors(
    ...refusals.map(({ source, flags }) => new RegExp(`^(?!.*status of 501).*(?:${source})`, flags)),
  );
  const takePicture = async () => {
    if (!hasPictures) return;
    visit.picture = await (round.isFailing || stop.isTransient || stop.isOneScreen
      ? visitor.snap()
      : visitor.photograph());
  };
  try {
    await withTimeLimit(
      round.isFailing
        ? visitor.checkFailure(stop, params, takePicture)
        : visitor.checkContent(stop, params, takePicture),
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

export const withTimeLimit = <Result>(work: Promise<Result>) => withTimeout(work, TIMEOUT_MS, 'the page');

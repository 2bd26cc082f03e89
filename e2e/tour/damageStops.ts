/*
 * Checks that screens withstand malformed backend data. For each try, it records the responses
 * that a screen fetches, picks one field to damage, has the sandbox apply that damage, and opens
 * the screen again with cleared queries. Recorded responses are kept by screen title for the whole
 * batch, also when a new phone replaces one that had a problem. A try passes only if the damaged
 * response was really requested and no problem was seen.
 */
import type { Browser, Response } from 'playwright-core';

import { basePaths } from '@/api/client/basePaths';
import type { RoutesByName } from '@/shell/developer/routesByName';

import { type BackendResponse, type Damage, describeDamage, pickDamage } from './damages';
import type { NamedStop } from './listStops';
import { tabs, Visitor } from './Visitor';
import { startApp, describe, withTimeLimit, type Batch } from './walk';
import { openPhone, type Phone } from '../support/phone';

/** A global of the page. */
declare const appRoutes: RoutesByName;

interface Order {
  /** Number of tries for each stop. */
  tries: number;
  seed: string;
  report: (title: string, problem?: string) => void;
}

const clearQueries = (phone: Phone, type: 'inactive' | 'all') =>
  phone.page.evaluate((which) => appRoutes.clearQueries(which), type);

/** The returned function lists the responses of the backend since its last call. */
function listenToBackend({ page, sandboxUrl }: Phone): () => Promise<BackendResponse[]> {
  let responses: Promise<BackendResponse | undefined>[] = [];
  const read = async (response: Response): Promise<BackendResponse | undefined> => {
    const { origin, pathname } = new URL(response.url());
    const isOfBackend = Object.values(basePaths).some((base) => pathname.startsWith(`${base}/`));
    if (origin !== sandboxUrl || !isOfBackend || !response.ok()) return undefined;
    const body: unknown = await response.json().catch(() => undefined);
    return { method: response.request().method(), path: pathname, body };
  };
  page.on('response', (response) => responses.push(read(response)));

  return async () => {
    // Empties the list before waiting, so responses that arrive meanwhile are left for the next
    // call.
    const received = await Promise.all(responses.splice(0));
    // A later response replaces an earlier one with the same method and path. The sorting below
    // makes the result independent of the order of arrival.
    const byAddress = new Map(
      received.flatMap((response) => (response ? [[response.method + response.path, response]] : [])),
    );
    return [...byAddress.keys()].sort().map((address) => byAddress.get(address)!);
  };
}

type Screen = Pick<NamedStop, 'route' | 'title'>;

/** This tab shows data that is fetched at start-up and that most other screens also use. */
const home: Screen = { route: 'News', title: 'News' };

/** Opens each stop repeatedly, each time with another malformed field in a response. */
export async function damageStops(browser: Browser, { round, stops }: Batch, order: Order): Promise<void> {
  const plan = stops.flatMap((stop) => Array.from({ length: order.tries }, (_, index) => ({ stop, index })));
  const responsesByScreen = new Map<string, BackendResponse[]>();

  while (plan.length > 0) {
    const phone = await openPhone(browser, round);
    try {
      const visitor = new Visitor(phone);
      const listResponses = listenToBackend(phone);
      const paramsByStop = await withTimeLimit(startApp(phone, visitor, { round, stops }));

      const fetchResponses = async (screen: Screen, params?: object) => {
        // Discards what was received earlier, so that the result holds only the requests of this
        // screen.
        await listResponses();
        await clearQueries(phone, getKind(screen));
        await visitor.checkMalformed(screen.route, params);
        const responses = await listResponses();
        await visitor.returnToTabs();
        return responses;
      };

      for (let canContinue = true; canContinue && plan.length > 0;) {
        // The try leaves the plan before it runs, so one that fails is reported once and not
        // repeated on the next phone.
        const { stop, index } = plan.shift()!;
        const params = paramsByStop.get(stop);
        // Lives outside `visit`, so that the report names the damage even when the time limit ends
        // the visit.
        let { title } = stop;
        const visit = async () => {
          // Falls back to the start-up data: many screens send no requests, or only when they open for the first time.
          for (const screen of index % 2 === 0 ? [stop, home] : [home]) {
            const responses =
              responsesByScreen.get(screen.title) ??
              (await fetchResponses(screen, screen === stop ? params : undefined));
            responsesByScreen.set(screen.title, responses);
            // The index is part of the seed, so each try makes its own choice and a repeated run
            // makes the same one from the same responses. Of 8 tries, numbers 0, 2, 4 and 6 start
            // with the stop's own data.
            const damage = pickDamage(responses, `${order.seed} ${stop.title} ${index}`);
            if (!damage) continue;
            title = `${stop.title} with ${describeDamage(damage)}`;
            await listResponses();
            const problem = await tryDamage(phone, visitor, { stop, params, kind: getKind(screen), damage });
            // Damage that the app never fetched proves nothing. In that case the loop goes on to
            // the start-up data.
            const wasRequested = (await listResponses()).some(
              ({ method, path }) => method === damage.method && path === damage.path,
            );
            if (problem || wasRequested) return problem;
          }
          return 'no malformed response was requested';
        };
        const problem = await withTimeLimit(visit()).catch(describe);
        order.report(title, problem);
        // After a problem the state of the app is unknown, so the outer loop continues the plan on
        // a new phone.
        canContinue = !problem && (await withTimeLimit(visitor.returnToTabs()).catch(() => false));
      }
    } finally {
      await phone.close();
    }
  }
}

/** A tab stays mounted, so its queries are active and must be cleared too. */
const getKind = ({ route }: Screen) => (tabs.includes(route) ? 'all' : 'inactive');

async function tryDamage(
  phone: Phone,
  visitor: Visitor,
  { stop, params, kind, damage }: { stop: Screen; params?: object; kind: 'inactive' | 'all'; damage: Damage },
): Promise<string | undefined> {
  const { isInRow, ...rule } = damage;
  // Drops earlier errors, so that they are not blamed on this damage.
  phone.takeErrors();
  await phone.control('faults', rule);
  let problem: string | undefined;
  try {
    // Must follow the fault rule, or the data could be fetched again undamaged.
    await clearQueries(phone, kind);
    await visitor.checkMalformed(stop.route, params);
    // A failure message is acceptable when the whole response is unusable, but not when one row of
    // several is malformed.
    const failures = phone.page.getByTestId('LOAD_FAILURE').filter({ visible: true });
    if (isInRow && (await failures.count()) > 0) problem = 'one malformed row hides all others';
  } catch (failure) {
    problem = describe(failure);
  }
  const errors = phone.takeErrors();
  const uncaught = errors.find((error) => error.startsWith('uncaught'));
  await fetch(`${phone.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  // An uncaught error fails the try even if the screen looked right. Other errors are only added
  // to a problem that was already found.
  if (!problem) return uncaught;
  return [problem, ...errors.slice(0, 1)].join('\n').slice(0, 600);
}

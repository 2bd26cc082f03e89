import type { Browser, Response } from 'playwright-core';

import { basePaths } from '@/api/client/basePaths';
import type { RoutesByName } from '@/shell/developer/routesByName';

import { type Answer, type Damage, describeDamage, drawDamage } from './damages';
import type { NamedStop } from './listStops';
import { tabs, Visitor } from './Visitor';
import { begin, describe, inTime, type Leg } from './walk';
import { openPhone, type Phone } from '../support/phone';

/** Of the page. */
declare const appRoutes: RoutesByName;

interface Order {
  /** For each stop. */
  tries: number;
  seed: string;
  report: (title: string, problem?: string) => void;
}

const clearQueries = (phone: Phone, type: 'inactive' | 'all') =>
  phone.page.evaluate((which) => appRoutes.clearQueries(which), type);

/** Gives what the backend has answered since the last call. */
function listenToBackend({ page, sandboxUrl }: Phone): () => Promise<Answer[]> {
  let answers: Promise<Answer | undefined>[] = [];
  const read = async (response: Response): Promise<Answer | undefined> => {
    const { origin, pathname } = new URL(response.url());
    const isOfBackend = Object.values(basePaths).some((base) => pathname.startsWith(`${base}/`));
    if (origin !== sandboxUrl || !isOfBackend || !response.ok()) return undefined;
    const body: unknown = await response.json().catch(() => undefined);
    return { method: response.request().method(), path: pathname, body };
  };
  page.on('response', (response) => answers.push(read(response)));

  return async () => {
    const heard = await Promise.all(answers.splice(0));
    const byAddress = new Map(
      heard.flatMap((answer) => (answer ? [[answer.method + answer.path, answer]] : [])),
    );
    return [...byAddress.keys()].sort().map((address) => byAddress.get(address)!);
  };
}

type Place = Pick<NamedStop, 'route' | 'title'>;

/** What it draws was read at the start and lives behind every other screen, most of which draw some of it. */
const home: Place = { route: 'News', title: 'News' };

/** Opens each stop again and again, with another field of its answers damaged each time. */
export async function damageStops(browser: Browser, { round, stops }: Leg, order: Order): Promise<void> {
  const plan = stops.flatMap((stop) => Array.from({ length: order.tries }, (_, index) => ({ stop, index })));
  const answersByPlace = new Map<string, Answer[]>();

  while (plan.length > 0) {
    const phone = await openPhone(browser, round);
    try {
      const visitor = new Visitor(phone);
      const listAnswers = listenToBackend(phone);
      const paramsByStop = await inTime(begin(phone, visitor, { round, stops }));

      const listen = async (place: Place, params?: object) => {
        await listAnswers();
        await clearQueries(phone, getKind(place));
        await visitor.seeOddities(place.route, params);
        const answers = await listAnswers();
        await visitor.returnToTabs();
        return answers;
      };

      for (let isFit = true; isFit && plan.length > 0;) {
        const { stop, index } = plan.shift()!;
        const params = paramsByStop.get(stop);
        let { title } = stop;
        const visit = async () => {
          // Many a screen asks for nothing, or only when it is first opened.
          for (const place of index % 2 === 0 ? [stop, home] : [home]) {
            const answers =
              answersByPlace.get(place.title) ?? (await listen(place, place === stop ? params : undefined));
            answersByPlace.set(place.title, answers);
            const damage = drawDamage(answers, `${order.seed} ${stop.title} ${index}`);
            if (!damage) continue;
            title = `${stop.title} with ${describeDamage(damage)}`;
            await listAnswers();
            const problem = await tryDamage(phone, visitor, { stop, params, kind: getKind(place), damage });
            const isMet = (await listAnswers()).some(
              ({ method, path }) => method === damage.method && path === damage.path,
            );
            if (problem || isMet) return problem;
          }
          return 'no damaged answer was asked for';
        };
        const problem = await inTime(visit()).catch(describe);
        order.report(title, problem);
        isFit = !problem && (await inTime(visitor.returnToTabs()).catch(() => false));
      }
    } finally {
      await phone.close();
    }
  }
}

/** The tabs stay, and one behind the others is damaged with them. */
const getKind = ({ route }: Place) => (tabs.includes(route) ? 'all' : 'inactive');

async function tryDamage(
  phone: Phone,
  visitor: Visitor,
  { stop, params, kind, damage }: { stop: Place; params?: object; kind: 'inactive' | 'all'; damage: Damage },
): Promise<string | undefined> {
  const { isInRow, ...rule } = damage;
  phone.takeErrors();
  await phone.control('faults', rule);
  let problem: string | undefined;
  try {
    await clearQueries(phone, kind);
    await visitor.seeOddities(stop.route, params);
    const failures = phone.page.getByTestId('LOAD_FAILURE').filter({ visible: true });
    if (isInRow && (await failures.count()) > 0) problem = 'one row has taken all others away';
  } catch (failure) {
    problem = describe(failure);
  }
  const errors = phone.takeErrors();
  const uncaught = errors.find((error) => error.startsWith('uncaught'));
  await fetch(`${phone.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  if (!problem) return uncaught;
  return [problem, ...errors.slice(0, 1)].join('\n').slice(0, 600);
}

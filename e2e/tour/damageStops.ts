import type { Browser, Response } from 'playwright-core';

import { basePaths } from '@/api/client/basePaths';
import type { RoutesByName } from '@/shell/developer/routesByName';

import { type Answer, type Damage, describeDamage, drawDamage, seedRandom } from './damages';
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

const forgetAnswers = (phone: Phone, type: 'inactive' | 'all') =>
  phone.page.evaluate((which) => appRoutes.forgetAnswers(which), type);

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

/** Opens each stop again and again, with another field of its answers damaged each time. */
export async function damageStops(browser: Browser, { round, stops }: Leg, order: Order): Promise<void> {
  const plan = stops.flatMap((stop) => Array.from({ length: order.tries }, (_, index) => ({ stop, index })));
  const answersByStop = new Map<NamedStop, Answer[]>();

  while (plan.length > 0) {
    const phone = await openPhone(browser, round);
    try {
      const visitor = new Visitor(phone);
      const listAnswers = listenToBackend(phone);
      const paramsByStop = await inTime(begin(phone, visitor, { round, stops }));

      const listen = async (stop: NamedStop) => {
        await listAnswers();
        await forgetAnswers(phone, getKind(stop));
        await visitor.seeOddities(stop.route, paramsByStop.get(stop));
        answersByStop.set(stop, await listAnswers());
        await visitor.returnToTabs();
      };

      for (let isFit = true; isFit && plan.length > 0;) {
        const { stop, index } = plan.shift()!;
        const params = paramsByStop.get(stop);
        let title = stop.title;
        const visit = async () => {
          if (!answersByStop.has(stop)) await listen(stop);
          const random = seedRandom(`${order.seed} ${stop.title} ${index}`);
          const damage = drawDamage(answersByStop.get(stop) ?? [], random);
          if (!damage) return undefined;
          title += ` with ${describeDamage(damage)}`;
          return (await tryDamage(phone, visitor, stop, params, damage)) ?? '';
        };
        const problem = await inTime(visit()).catch(describe);
        if (problem !== undefined) order.report(title, problem);
        isFit = !problem && (await inTime(visitor.returnToTabs()).catch(() => false));
      }
    } finally {
      await phone.close();
    }
  }
}

/** The tabs stay, and one behind the others is damaged with them. */
const getKind = ({ route }: NamedStop) => (tabs.includes(route) ? 'all' : 'inactive');

async function tryDamage(
  phone: Phone,
  visitor: Visitor,
  stop: NamedStop,
  params: object | undefined,
  { isInRow, ...rule }: Damage,
): Promise<string | undefined> {
  phone.takeErrors();
  await phone.control('faults', rule);
  let problem: string | undefined;
  try {
    await forgetAnswers(phone, getKind(stop));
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

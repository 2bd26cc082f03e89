import { setTimeout as wait } from 'node:timers/promises';

import { users } from '@sandbox/data/users';

import type { Journey } from './phone';

/** Waits for the WebSocket connection of the owner's app. Messages that are sent earlier are lost. */
export async function untilConnected({ control }: Pick<Journey, 'control'>): Promise<void> {
  const isConnected = async () =>
    (await control<{ userId: string }[]>('gateway')).some(({ userId }) => userId === users[0]!.id);
  while (!(await isConnected())) await wait(100);
}

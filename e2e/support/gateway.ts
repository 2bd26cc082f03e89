import { setTimeout as wait } from 'node:timers/promises';

import { users } from '@sandbox/data/users';

import type { Journey } from './phone';

/** Ends once the owner's app is connected to the realtime gateway: what is pushed earlier reaches nobody. */
export async function untilConnected({ control }: Pick<Journey, 'control'>): Promise<void> {
  const isConnected = async () =>
    (await control<{ userId: string }[]>('gateway')).some(({ userId }) => userId === users[0]!.id);
  while (!(await isConnected())) await wait(100);
}

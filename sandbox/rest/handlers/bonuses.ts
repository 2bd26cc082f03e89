import { BonusesApi } from '@/api/bonuses/BonusesApi';

import type { BonusEntry } from '../../data/loyalty';
import { handlersFor, paginate, type RestCall } from '../handler';

const EXPIRES_SOON_MS = 60 * 24 * 3600 * 1000;

function findOwn({ world, requireUser }: RestCall): BonusEntry[] {
  const { id } = requireUser();
  return world.bonusLog.filter(({ userId }) => userId === id);
}

export const handlers = handlersFor(BonusesApi, {
  bonusControllerCount: (call) =>
    findOwn(call).reduce((sum, { type, amount }) => sum + (type === 'accrual' ? amount : -amount), 0),

  bonusControllerFindActualVersions: (call) =>
    findOwn(call)
      .filter(({ expiresAt }) => expiresAt && Date.parse(expiresAt) < Date.now() + EXPIRES_SOON_MS)
      .map(({ amount, expiresAt }) => ({ amount, date: expiresAt! }))
      .sort((a, b) => Date.parse(a.date) - Date.parse(b.date)),

  bonusControllerFindMany: (call) =>
    paginate(
      findOwn(call).map(({ userId: _, ...entry }) => entry),
      call.query,
    ),
});

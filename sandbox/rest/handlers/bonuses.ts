/*
 * Answers requests about bonuses from the log entries that listOwn selects for the call: the
 * balance, the entries with an expiry date, and the paged log.
 */
import { BonusesApi } from '@/api/bonuses/BonusesApi';

import { listOwn } from '../listOwn';
import { handlersFor, paginate, type RestCall } from '../routing/handler';

const EXPIRES_SOON_MS = 60 * 24 * 3600 * 1000;

const listEntries = (call: RestCall) => listOwn(call, call.world.bonusLog);

/**
 * The balance adds accruals and subtracts all other types: an accrual of 500 and another entry of
 * 200 give 300.
 */
export const handlers = handlersFor(BonusesApi, {
  bonusControllerCount: (call) =>
    listEntries(call).reduce((sum, { type, amount }) => sum + (type === 'accrual' ? amount : -amount), 0),

  bonusControllerFindActualVersions: (call) =>
    listEntries(call)
      .filter(({ expiresAt }) => expiresAt && Date.parse(expiresAt) < Date.now() + EXPIRES_SOON_MS)
      .map(({ amount, expiresAt }) => ({ amount, date: expiresAt! }))
      .sort((a, b) => Date.parse(a.date) - Date.parse(b.date)),

  bonusControllerFindMany: (call) =>
    paginate(
      listEntries(call).map(({ userId: _, ...entry }) => entry),
      call.query,
    ),
});

/*
 * Shows contests and prizes won, and takes applications from signed-in users. Reading is open to
 * guests: listContests filters and sorts for both lists, and withApplications adds the caller's
 * own applications. Saving adds to world.contestApplications, which later reads search by user and
 * contest.
 */
import type { ContestApplicationBody } from '@/api/users/contestRecords';
import { ContestsApi } from '@/api/users/ContestsApi';

import type { Contest } from '../../../data/contests';
import { refuse } from '../../../Refusal';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, openToGuests, paginate, type RestCall } from '../../routing/handler';

const APPLICATION_FIELDS = [
  'lastName',
  'phoneNumber',
  'linkToPost',
  'dealerPointId',
  'dealerId',
  'carModel',
] as const;

/** Contests that end after the given time. */
function listContests({ world, query }: RestCall): Contest[] {
  // A missing or unreadable date parses to NaN and becomes 0, the start of 1970, so it hides no
  // contest that ended since then.
  const from = Date.parse(query.get('filter[fromDate]') ?? '') || 0;
  const sign = query.get('sort[dateStart]') === 'asc' ? 1 : -1;
  // The filter makes a new array, so sorting leaves the order in world.contests alone. Without an
  // explicit asc the latest start comes first.
  return world.contests
    .filter(({ dateEnd }) => Date.parse(dateEnd) >= from)
    .sort((a, b) => sign * (Date.parse(a.dateStart) - Date.parse(b.dateStart)));
}

const withApplications = ({ world, user }: RestCall, contest: Contest) => ({
  ...contest,
  applications: world.contestApplications.filter(
    ({ userId, contestId }) => userId === user?.id && contestId === contest.id,
  ),
});

export const handlers = handlersFor(ContestsApi, {
  contestControllerFind: openToGuests((call) =>
    withApplications(call, findOrRefuse(call.world.contests, call.params.id)),
  ),
  contestControllerFindMany: openToGuests((call) =>
    paginate(
      listContests(call).map((contest) => withApplications(call, contest)),
      call.query,
    ),
  ),
  contestControllerFindManyVictories: openToGuests((call) => {
    // Each prize won gives its own entry, so two prizes in one contest appear as two items with
    // the same contest id.
    const victories = listContests(call).flatMap(({ id, prizes }) =>
      (prizes ?? [])
        .filter(({ winners }) => winners?.some(({ userId }) => userId === call.user?.id))
        .map((prize) => ({ id, prize })),
    );
    return paginate(victories, call.query);
  }),
  contestControllerSaveContestApplication: ({ world, params, body, requireUser }) => {
    const contest = findOrRefuse(world.contests, params.id);
    const userId = requireUser().id;
    const { data } = readRecord<ContestApplicationBody>(body);
    // An opened status is not enough: the end date must not have passed either.
    if (contest.status !== 'opened' || Date.parse(contest.dateEnd) < Date.now()) {
      refuse(400, 'bad_request', 'Приём заявок завершён.');
    }
    if (
      world.contestApplications.some((known) => known.userId === userId && known.contestId === contest.id)
    ) {
      refuse(409, 'conflict', 'Вы уже подали заявку на этот конкурс.');
    }
    // Absent data fails on the first field, and an empty string counts as missing.
    if (APPLICATION_FIELDS.some((field) => !data?.[field]))
      refuse(400, 'bad_request', 'Заполните все поля заявки.');
    world.contestApplications.push({ userId, contestId: contest.id, data });
  },
});

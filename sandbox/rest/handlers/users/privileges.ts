/*
 * Lists the privileges on offer and issues a personal code for one of them on request. Codes are
 * kept in `world.privilegeCodes` by user and privilege, and both handlers read them through
 * `findCodes`, so a code issued by one appears in the list of the other.
 */
import { randomInt } from 'node:crypto';

import { UserPrivilegesApi } from '@/api/users/UserPrivilegesApi';

import { privileges } from '../../../data/privileges';
import { findOrRefuse } from '../../findOrRefuse';
import { handlersFor, paginate, type RestCall } from '../../routing/handler';

function findCodes({ world, requireUser }: RestCall, id: string) {
  const user = requireUser();
  return world.privilegeCodes
    .filter(({ userId, privilegeId }) => userId === user.id && privilegeId === id)
    .map(({ code, usedAt }) => ({ code, usedAt }));
}

export const handlers = handlersFor(UserPrivilegesApi, {
  /** Only for users who have a car. */
  userPrivilegeControllerFindMany: (call) => {
    const isOwner = call.world.cars.some(({ ownerId }) => ownerId === call.requireUser().id);
    const vendor = call.query.get('filter[vendor]');
    const offered = privileges.filter((privilege) => isOwner && (!vendor || privilege.vendor === vendor));
    return paginate(
      offered.map((privilege) => ({ ...privilege, codes: findCodes(call, privilege.id) })),
      call.query,
    );
  },
  userPrivilegeControllerFind: (call) => {
    const { id } = findOrRefuse(privileges, call.params.typeId);
    // The code is created on the first request only; later requests return the same one.
    if (!findCodes(call, id).length) {
      // `randomInt` excludes its upper bound, so the code has exactly 12 digits.
      call.world.privilegeCodes.push({
        userId: call.requireUser().id,
        privilegeId: id,
        code: String(randomInt(1e11, 1e12)),
      });
    }
    return findCodes(call, id)[0]!;
  },
});

/*
 * Answers requests about who follows, blocks or reports whom in the community. A follow is stored
 * once, in the followingIds of the member who follows, so removing a follower edits the other
 * member's list and not the caller's. Blocks are kept in the caller's own blockedIds. The handlers
 * that change these lists find the target through findOther first, so a refused id leaves the
 * lists untouched.
 */
import { CommunityProfileV3Api } from '@/api/community/CommunityProfileV3Api';
import { ProfileReportReasonsApi } from '@/api/community/ProfileReportReasonsApi';
import type {
  CommunityProfileFollowerDto,
  CommunityProfileFollowingDto,
  CommunityProfileReportDto,
} from '@/api/community/userRecords';

import { profileReportReasons } from '../../../data/community/catalogues';
import type { Member } from '../../../data/community/records';
import { refuse } from '../../../Refusal';
import {
  hasBlocked,
  isFollowedByAll,
  listFollowers,
  listFollowings,
  requireActiveMember,
  requireMember,
  setListed,
  toSummary,
} from '../../community/members';
import { refuseBody } from '../../community/rules';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, paginate, type RestCall } from '../../routing/handler';

const SHORTEST_COMPLAINT = 5;

/**
 * The check for the caller's own profile compares object references. It needs requireMember to
 * return the very object held in world.members, not a copy.
 */
function findOther(call: RestCall, id: unknown): Member {
  const other = findOrRefuse(call.world.members, id);
  return other === requireMember(call) ? refuse(400, 'bad_request', 'Это ваш собственный профиль') : other;
}

const findFollowed = (call: RestCall) =>
  findOther(call, readRecord<CommunityProfileFollowingDto>(call.body).followId);

const listPeople = (list: typeof listFollowers) => (call: RestCall) =>
  paginate(
    list(call.world, requireMember(call)).map((member) => ({
      ...toSummary(member),
      status: member.status,
      isFollowAlways: isFollowedByAll(member),
    })),
    call.query,
  );

/**
 * The flag is fixed when the handler table is built; the request supplies only the id in the path.
 */
const setBlocked = (isBlocked: boolean) => (call: RestCall) =>
  setListed(requireMember(call).blockedIds, findOther(call, call.params.id).id, isBlocked);

export const handlers = {
  ...handlersFor(CommunityProfileV3Api, {
    communityProfileV3ControllerFollowers: listPeople(listFollowers),
    communityProfileV3ControllerFollowings: listPeople(listFollowings),
    communityProfileV3ControllerAddFollowing: (call) => {
      const self = requireActiveMember(call);
      const other = findFollowed(call);
      // The order of arguments matters: the question is whether the other member has blocked the
      // caller, not the reverse.
      if (hasBlocked(other, self)) refuse(403, 'forbidden', 'Пользователь ограничил вам доступ');
      setListed(self.followingIds, other.id, true);
    },
    communityProfileV3ControllerRemoveFollowing: (call) => {
      const other = findFollowed(call);
      // listPeople sends the same condition as isFollowAlways, so a client can tell beforehand
      // that this refusal will come.
      if (isFollowedByAll(other)) refuse(400, 'bad_request', 'От этого аккаунта нельзя отписаться');
      setListed(requireMember(call).followingIds, other.id, false);
    },
    communityProfileV3ControllerRemoveFollower: (call) => {
      // If B follows A and A removes B, A's id is taken out of B's followingIds.
      const follower = findOther(call, readRecord<CommunityProfileFollowerDto>(call.body).followerId);
      setListed(follower.followingIds, requireMember(call).id, false);
    },
    communityProfileV3ControllerAddProfileToBlackList: setBlocked(true),
    communityProfileV3ControllerRemoveProfileFromBlackList: setBlocked(false),
    communityProfileV3ControllerSetProfileReport: (call) => {
      const { reasonId, description = '' } = readRecord<CommunityProfileReportDto>(call.body);
      // An absent description has become an empty text by now, so it is refused like any text of
      // up to 4 characters.
      if (description.length < SHORTEST_COMPLAINT) refuseBody('Опишите, что случилось');
      // The record is built before push runs, so an unknown profile or reason is refused and
      // nothing is stored.
      call.world.communityReports.push({
        subject: 'profile',
        subjectId: findOther(call, call.params.id).id,
        authorId: requireMember(call).id,
        reason: findOrRefuse(profileReportReasons, reasonId).id,
        description,
      });
    },
  }),

  ...handlersFor(ProfileReportReasonsApi, {
    communityProfileReportReasonControllerFindMany: ({ query }) => paginate(profileReportReasons, query),
  }),
};

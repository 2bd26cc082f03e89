import { CommunityProfileV3Api } from '@/api/community/CommunityProfileV3Api';
import { CommunityUsersApi } from '@/api/community/CommunityUsersApi';
import type { CommunityUserResponse } from '@/api/community/userRecords';

import { communityBackgrounds, type Member } from '../../../data/community';
import { findOrRefuse } from '../../findOrRefuse';
import { handlersFor, openToGuests, paginate, type RestCall } from '../../handler';
import { countFollowers, openOwnMember, toSummary } from '../../members';

const findBackground = (member: Member) => communityBackgrounds.find(({ id }) => id === member.backgroundId);

function toUser({ world, requireUser }: RestCall, member: Member): CommunityUserResponse {
  const self = openOwnMember(world, requireUser());
  return {
    ...toSummary(member),
    backgroundImage: findBackground(member),
    aboutMe: member.aboutMe,
    amountFollowers: countFollowers(world, member.id),
    amountFollowings: member.followingIds.length,
    isFollow: self.followingIds.includes(member.id),
    // Everybody follows the brand.
    isFollowAlways: member.role === 'official_account',
    isBlocked: self.blockedIds.includes(member.id),
    isBlocking: member.blockedIds.includes(self.id),
  };
}

const findUser = (call: RestCall) => toUser(call, findOrRefuse(call.world.members, call.params.id));

function findUsers(call: RestCall) {
  const nickname = call.query.get('filter[nickname]')?.toLowerCase() ?? '';
  const found = call.world.members.filter(({ name }) => name.toLowerCase().includes(nickname));
  return paginate(
    found.map((member) => toUser(call, member)),
    call.query,
  );
}

export const handlers = {
  ...handlersFor(CommunityProfileV3Api, {
    communityProfileV3ControllerFind: openToGuests(({ world, user }) => {
      // The app asks at every start, signed in or not.
      if (!user) return null;
      const member = openOwnMember(world, user);
      return {
        id: member.id,
        status: member.status,
        role: member.role,
        privacyType: member.privacyType,
        agreeWithPolicy: member.agreeWithPolicy,
        mainProfile: {
          username: user.username,
          aboutMe: member.aboutMe,
          ...(member.photo ? { photo: member.photo } : {}),
        },
        backgroundImage: findBackground(member),
        tags: world.communityTags.filter(({ id }) => member.tagIds.includes(id)),
        amountFollowers: countFollowers(world, member.id),
        amountFollowings: member.followingIds.length,
      };
    }),
  }),

  ...handlersFor(CommunityUsersApi, {
    communityUserControllerFind: findUser,
    communityUserV3ControllerFind: findUser,
    communityUserControllerFindMany: findUsers,
    communityUserV3ControllerFindMany: findUsers,
  }),
};

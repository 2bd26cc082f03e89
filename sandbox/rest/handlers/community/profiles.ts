/*
 * Serves the profile of the signed-in user and the public view of other members. Both get their
 * picture and follower counts from describe; toUser adds how the viewer and the member relate to
 * each other. Updates write straight to the stored member, so later responses show them at once.
 */
import { CommunityProfileV3Api } from '@/api/community/CommunityProfileV3Api';
import { CommunityUsersApi } from '@/api/community/CommunityUsersApi';
import type { CommunityBackground } from '@/api/community/mediaRecords';
import type { CommunityProfileUpdateDto, CommunityUserResponse } from '@/api/community/userRecords';

import { communityBackgrounds } from '../../../data/community/catalogues';
import type { Member } from '../../../data/community/records';
import type { World } from '../../../data/world';
import { refuse } from '../../../Refusal';
import {
  findViewer,
  hasBlocked,
  isFollowedByAll,
  isFollowing,
  listFollowers,
  listFollowings,
  openOwnMember,
  renameMember,
  requireMember,
  toSummary,
} from '../../community/members';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, openToGuests, paginate, type RestCall } from '../../routing/handler';

/** A predefined picture or an uploaded one. */
const findBackground = (world: World, backgroundId: string | null): CommunityBackground | undefined =>
  [...communityBackgrounds, ...world.uploads].find(({ id }) => id === backgroundId) as
    CommunityBackground | undefined;

/**
 * The picture is checked before the first assignment, so a refused request leaves the profile as
 * it was.
 */
function updateOwnProfile(call: RestCall) {
  const { world } = call;
  const member = requireMember(call);
  const { tags, backgroundImageId, privacyType } = readRecord<CommunityProfileUpdateDto>(call.body);
  if (backgroundImageId != null && !findBackground(world, backgroundImageId)) {
    refuse(400, 'bad_request', 'No picture with this id was uploaded.');
  }
  // Null removes the background, while an omitted field keeps it. That is why this line tests for
  // undefined and the check above lets null pass.
  if (backgroundImageId !== undefined) member.backgroundId = backgroundImageId;
  // Null or an omitted list keeps the tags; an empty list clears them.
  member.tagIds = tags ?? member.tagIds;
  member.privacyType = privacyType ?? member.privacyType;
  // Gets the account and not the body, because no name is read from the request. It runs on every
  // update.
  renameMember(world, call.requireUser());
}

/**
 * Followers are counted anew on each call. Without a background id no picture matches, so
 * backgroundImage is undefined and drops out of the JSON.
 */
const describe = (world: World, member: Member) => ({
  backgroundImage: findBackground(world, member.backgroundId),
  amountFollowers: listFollowers(world, member).length,
  amountFollowings: listFollowings(world, member).length,
});

/**
 * The two block flags look in opposite directions: isBlocked means that the viewer has blocked
 * this member, isBlocking that this member has blocked the viewer.
 */
function toUser(call: RestCall, member: Member): CommunityUserResponse {
  const viewer = findViewer(call);
  return {
    ...toSummary(member),
    ...describe(call.world, member),
    aboutMe: member.aboutMe,
    isFollow: isFollowing(viewer, member),
    isFollowAlways: isFollowedByAll(member),
    isBlocked: hasBlocked(viewer, member),
    isBlocking: hasBlocked(member, viewer),
  };
}

/**
 * Shared by both versions of the API, so a change here affects both routes.
 */
const findUser = openToGuests((call) => toUser(call, findOrRefuse(call.world.members, call.params.id)));

function findUsers(call: RestCall) {
  // Without the filter this is an empty string, which every name includes, so all members are
  // returned. Unlike the community search, this one does not look at the status.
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
      // The app sends this request at every start, even without a user.
      if (!user) return null;
      const member = openOwnMember(world, user);
      // The username comes from the account and the rest from the member. A missing photo is left
      // out entirely and not sent as null.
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
        tags: world.communityTags.filter(({ id }) => member.tagIds.includes(id)),
        ...describe(world, member),
      };
    }),
    communityProfileV3ControllerUpdate: updateOwnProfile,
    communityProfileV3ControllerAgreeWithPolicy: (call) => {
      // Creating a post is refused with 403 until this flag is set.
      requireMember(call).agreeWithPolicy = true;
    },
  }),

  ...handlersFor(CommunityUsersApi, {
    communityUserControllerFind: findUser,
    communityUserV3ControllerFind: findUser,
    communityUserControllerFindMany: findUsers,
    communityUserV3ControllerFindMany: findUsers,
  }),
};

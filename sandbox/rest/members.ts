/*
 * Links accounts to their community members and derives what others see of them. Members live in
 * `world.members`, at most one is added here per user, and the returned object is the stored one,
 * so changes to it persist.
 */
import type { CommunityUserSummary } from '@/api/community/userRecords';

import type { Member } from '../data/community';
import type { User } from '../data/users';
import type { World } from '../data/world';

/** The user's community profile; the first look at it makes one for a new account. */
export function openOwnMember(world: World, user: User): Member {
  const known = world.members.find(({ userId }) => userId === user.id);
  if (known) return known;
  const member: Member = {
    id: `member-${user.id}`,
    userId: user.id,
    name: user.username,
    role: 'user',
    status: 'active',
    privacyType: 'username',
    agreeWithPolicy: false,
    aboutMe: '',
    photo: null,
    backgroundId: null,
    tagIds: [],
    followingIds: [],
    blockedIds: [],
  };
  world.members.push(member);
  return member;
}

/**
 * Without a photo the key is left out, not sent as null.
 */
export const toSummary = ({ id, name, photo, role }: Member): CommunityUserSummary => ({
  id,
  name,
  role,
  ...(photo ? { photo } : {}),
});

/**
 * Followers are not stored on the followed member; they are counted from everyone's
 * `followingIds`.
 */
export const countFollowers = (world: World, id: string) =>
  world.members.filter(({ followingIds }) => followingIds.includes(id)).length;

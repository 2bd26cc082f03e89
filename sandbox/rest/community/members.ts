import type { CommunityUserSummary } from '@/api/community/userRecords';

import { communityBackgrounds } from '../../data/community/catalogues';
import type { Member } from '../../data/community/records';
import type { User } from '../../data/users';
import type { World } from '../../data/world';
import { refuse } from '../../Refusal';
import type { RestCall } from '../routing/handler';

/** The user's community profile. It is created on first use. */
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
    backgroundId: communityBackgrounds[0]!.id,
    tagIds: [],
    followingIds: [],
    blockedIds: [],
  };
  world.members.push(member);
  return member;
}

/** Call it after the user has changed their names or which of them is shown. */
export function renameMember(world: World, user: User): void {
  const member = openOwnMember(world, user);
  const names = {
    username: user.username,
    first_name: user.firstName,
    full_name: `${user.lastName} ${user.firstName}`.trim(),
  };
  member.name = names[member.privacyType] || user.username;
}

export const toSummary = ({ id, name, photo, role }: Member): CommunityUserSummary => ({
  id,
  name,
  role,
  ...(photo ? { photo } : {}),
});

/** The profile of the caller. Undefined for a guest. */
export const findViewer = ({ world, user }: RestCall) => (user ? openOwnMember(world, user) : undefined);

export const requireMember = ({ world, requireUser }: RestCall) => openOwnMember(world, requireUser());

/** Required for everything that others can see: banned members can only read. */
export function requireActiveMember(call: RestCall): Member {
  const member = requireMember(call);
  if (member.status === 'await') refuse(403, 'forbidden', 'Ваш профиль ещё на проверке');
  if (member.status !== 'active') refuse(403, 'forbidden', 'Ваш профиль заблокирован');
  return member;
}

/** All members follow the official account of the brand. */
export const isFollowedByAll = ({ role }: Member) => role === 'official_account';

export const isFollowing = (follower: Member | undefined, member: Member) =>
  !!follower && follower !== member && (isFollowedByAll(member) || follower.followingIds.includes(member.id));

export const listFollowers = (world: World, member: Member) =>
  world.members.filter((other) => isFollowing(other, member));

export const listFollowings = (world: World, member: Member) =>
  world.members.filter((other) => isFollowing(member, other));

export const hasBlocked = (member: Member | undefined, other: Member | undefined) =>
  !!member && !!other && member.blockedIds.includes(other.id);

/** Adds or removes an id. Safe to repeat. */
export function setListed(ids: string[], id: string, isListed: boolean): void {
  const index = ids.indexOf(id);
  if (isListed && index < 0) ids.push(id);
  if (!isListed && index >= 0) ids.splice(index, 1);
}

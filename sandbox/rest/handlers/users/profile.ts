/*
 * Serves the personal profile, the invite and referral codes, and the user's acceptance of data
 * policies. Names come from the account and the other fields from a separate profile record, which
 * `openProfile` finds or creates. An update writes to that record first and then copies the photo
 * and the text about the user to the community member. Acceptances are separate entries in
 * `world.policyAcceptances`, looked up by user and policy.
 */
import type { DataPolicyTypeEnum } from '@/api/users/enumerations';
import { InviteLinksApi } from '@/api/users/InviteLinksApi';
import { PersonalDataPolicyApi } from '@/api/users/PersonalDataPolicyApi';
import { ProfileApi, type ProfileUpdateDto } from '@/api/users/ProfileApi';
import type { StoredPictureResponse } from '@/api/users/StoredPictureResponse';

import type { Profile } from '../../../data/profiles';
import type { World } from '../../../data/world';
import { refuse } from '../../../Refusal';
import { requireMember } from '../../community/members';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, type RestCall } from '../../routing/handler';

/** The profile is created on first use. */
function openProfile({ world, requireUser }: RestCall): Profile {
  const { id, username } = requireUser();
  const known = world.profiles.find(({ userId }) => userId === id);
  if (known) return known;
  // The referral code keeps only Latin letters, digits and underscores of the username:
  // "vera.roads" becomes "VERAROADS".
  const profile: Profile = {
    userId: id,
    photo: null,
    birthDate: null,
    gender: null,
    aboutMe: '',
    referralCode: username.replace(/\W/g, '').toUpperCase(),
  };
  world.profiles.push(profile);
  return profile;
}

function findPhoto(world: World, profile: Profile, photoId: string): StoredPictureResponse {
  // A client may send back the id of the photo it already has. That photo is returned as it is,
  // without a search in the uploads.
  if (profile.photo?.id === photoId) return profile.photo;
  const image = world.uploads.find(({ id }) => id === photoId)?.image;
  if (!image) return refuse(400, 'bad_request', 'No picture with this id was uploaded.');
  // `original` becomes a path without the origin and the first "/images": an address with the path
  // "/images/cars/1.jpg" gives "/cars/1.jpg".
  return {
    id: photoId,
    image: { ...image, original: new URL(image.fullUrlOriginal).pathname.replace('/images', '') },
  };
}

const findAcceptance = ({ world, requireUser }: RestCall, policyId: string) => {
  const { id } = requireUser();
  return world.policyAcceptances.find((entry) => entry.userId === id && entry.policyId === policyId);
};

export const handlers = {
  ...handlersFor(ProfileApi, {
    profileControllerFind: (call) => {
      const { firstName, lastName } = call.requireUser();
      const { photo, birthDate, gender, aboutMe } = openProfile(call);
      return { firstName, lastName, photo, birthDate, gender, aboutMe };
    },
    profileControllerUpdate: (call) => {
      const profile = openProfile(call);
      const { photoId, birthDate, gender, aboutMe } = readRecord<ProfileUpdateDto>(call.body);
      // An absent field leaves the stored value alone, while a null or empty `photoId` removes the
      // photo. An unknown id is refused here, before any field has changed.
      if (photoId !== undefined) profile.photo = photoId ? findPhoto(call.world, profile, photoId) : null;
      if (birthDate !== undefined) profile.birthDate = String(birthDate);
      if (gender !== undefined) profile.gender = gender;
      if (aboutMe !== undefined) profile.aboutMe = aboutMe;
      const member = requireMember(call);
      // The community shows its own copy of the photo, so it must be renewed on each update. A
      // null photo stays null.
      member.photo = profile.photo && { ...profile.photo, mimetype: 'image/jpeg' };
      member.aboutMe = profile.aboutMe;
    },
    profileControllerFindReferalCode: (call) => ({ code: openProfile(call).referralCode }),
  }),

  ...handlersFor(InviteLinksApi, {
    userInviteLinkControllerFindOrCreate: (call) => ({ code: `invite-${call.requireUser().id.slice(-6)}` }),
  }),

  ...handlersFor(PersonalDataPolicyApi, {
    dataPolicyControllerFindMany: (call) => {
      const types = call.query.getAll('filter[type][]') as DataPolicyTypeEnum[];
      return call.world.policies
        .filter(({ type }) => types.length === 0 || types.includes(type))
        .map(({ id, type }) => ({
          policyId: id,
          type,
          dateReading: findAcceptance(call, id)?.acceptedAt ?? null,
        }));
    },
    dataPolicyControllerGetOne: ({ world, params }) => ({
      data: findOrRefuse(world.policies, params.id).data,
    }),
    dataPolicyControllerSaveHistory: (call) => {
      const policyId = findOrRefuse(call.world.policies, call.params.id).id;
      // A repeated acceptance changes nothing, so the date of the first one is kept.
      if (findAcceptance(call, policyId)) return;
      const acceptedAt = new Date().toISOString();
      call.world.policyAcceptances.push({ userId: call.requireUser().id, policyId, acceptedAt });
    },
    dataPolicyControllerRemoveHistory: (call) => {
      const acceptance = findAcceptance(call, call.params.id ?? '');
      // If there was no acceptance, `acceptance` is undefined, equals no entry, and the list keeps
      // all its entries. The array is replaced, so don't hold a reference to the old one.
      call.world.policyAcceptances = call.world.policyAcceptances.filter((entry) => entry !== acceptance);
    },
  }),
};

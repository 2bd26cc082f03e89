/*
 * Profile records for three of the sandbox users, joined to them by the user ids from `users`. The
 * array is built once, when the module loads, so everything that imports it shares the same
 * objects.
 */
import type { ProfileUpdateDtoGenderEnum } from '@/api/users/enumerations';
import type { StoredPictureResponse } from '@/api/users/StoredPictureResponse';

import { CLUB_MEMBER_ID, FRIEND_ID, OWNER_ID } from './users';
import { square } from '../pictures/pictures';

export interface Profile {
  userId: string;
  photo: StoredPictureResponse | null;
  birthDate: string | null;
  gender: ProfileUpdateDtoGenderEnum | null;
  aboutMe: string;
  referralCode: string;
}

/**
 * The name serves twice, as the source of the file id and as the argument of `square`. Two photos
 * with the same name would therefore share one id.
 */
const photo = (name: string): StoredPictureResponse => ({ id: `file-${name}`, image: square(name) });

export const profiles: Profile[] = [
  {
    userId: OWNER_ID,
    photo: photo('woman-3683F6-vera'),
    birthDate: '1988-04-12T00:00:00.000Z',
    gender: 'female',
    aboutMe: 'Три машины, одна собака и бесконечные выходные за городом.',
    referralCode: 'VERA2024',
  },
  {
    userId: FRIEND_ID,
    photo: photo('man-63AEC1-gleb'),
    birthDate: null,
    gender: 'male',
    aboutMe: 'Недавно за рулём Y25.',
    referralCode: 'GLEB2025',
  },
  {
    userId: CLUB_MEMBER_ID,
    photo: photo('man-E4574C-timur'),
    birthDate: null,
    gender: 'male',
    aboutMe: 'В клубе с первого дня.',
    referralCode: 'TIMUR2027',
  },
];

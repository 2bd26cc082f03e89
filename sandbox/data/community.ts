/*
 * Builds the seed data of a community feed, where records point to one another by string ids
 * instead of nesting. Tags, backgrounds and members are built once, when the module loads. Posts
 * and comments come from factories, so each call returns newly built records whose dates are
 * counted from the day of the call. Members must be defined before posts are created, because the
 * likes of a generated post are picked from the member list by position.
 */
import type { CommunityPostCommentResponse } from '@/api/community/commentRecords';
import type { CommunityPostTagResponse } from '@/api/community/CommunityPostTagsV3Api';
import type {
  CommunityPostResponseStatusEnum,
  CommunityProfileResponsePrivacyTypeEnum,
  CommunityProfileResponseStatusEnum,
  CommunityUserResponseRoleEnum,
} from '@/api/community/enumerations';
import type { MediaFileResponse } from '@/api/community/mediaRecords';

import { isoFromNow } from './dates';
import { FRIEND_ID, OWNER_ID } from './users';
import { landscape, square } from '../pictures/pictures';

/** A community profile. Its id differs from the account's. */
export interface Member {
  /**
   * The id that authorId, likedBy, followingIds and blockedIds hold. Vera is "member-vera" there,
   * while OWNER_ID appears only in her userId.
   */
  id: string;
  /** None for members who never sign in here. */
  userId: string | null;
  name: string;
  role: CommunityUserResponseRoleEnum;
  status: CommunityProfileResponseStatusEnum;
  privacyType: CommunityProfileResponsePrivacyTypeEnum;
  agreeWithPolicy: boolean;
  aboutMe: string;
  photo: MediaFileResponse | null;
  backgroundId: string | null;
  tagIds: string[];
  /**
   * Member ids, in one direction only. Vera and Gleb list each other, but "member-arvel" is
   * followed without following anyone back.
   */
  followingIds: string[];
  blockedIds: string[];
}

export interface Post {
  id: string;
  authorId: string;
  text: string;
  media: MediaFileResponse[];
  tagIds: string[];
  /** The reposted post. */
  parentId: string | null;
  status: CommunityPostResponseStatusEnum;
  isAttached: boolean;
  isAdvertising: boolean;
  /**
   * An ISO string in UTC, as toISOString writes it, so comparing two of them as text also compares
   * them in time.
   */
  createdAt: string;
  /** Members who like it. */
  likedBy: string[];
}

export type PostComment = Pick<CommunityPostCommentResponse, 'id' | 'postId' | 'createdAt'> & {
  authorId: string;
  parentId: string | null;
  comment: string;
  images: MediaFileResponse[];
  isDeleted: boolean;
  likedBy: string[];
  dislikedBy: string[];
};

export const communityTags: CommunityPostTagResponse[] = [
  // The composer finds the brands' tags by their names.
  { id: 'tag-arvel', name: 'Arvel' },
  { id: 'tag-lunaro', name: 'Lunaro' },
  { id: 'tag-trips', name: 'Путешествия' },
  { id: 'tag-advice', name: 'Советы' },
  { id: 'tag-questions', name: 'Вопросы' },
];

/**
 * The id is written after the spread and so replaces the picture's own id. Members store this bare
 * name, such as "road-3683F6-bg", in backgroundId.
 */
export const communityBackgrounds = ['road-3683F6-bg', 'city-63AEC1-bg', 'winter-F5F7FA-bg'].map((name) => ({
  ...landscape(name),
  id: name,
}));

/**
 * The file id derives from the name alone, so two files built with the same name share an id.
 */
const photo = (name: string): MediaFileResponse => ({
  id: `file-${name}`,
  mimetype: 'image/svg+xml',
  image: square(name),
});
const wide = (name: string): MediaFileResponse => ({
  id: `file-${name}`,
  mimetype: 'image/svg+xml',
  image: landscape(name),
});

/**
 * The spread comes last, so a given value wins over its default, even when it is null. The type
 * forces callers to give id, name and aboutMe, which have no sensible default. The default arrays
 * are created anew for each member.
 */
const person = (values: Pick<Member, 'id' | 'name' | 'aboutMe'> & Partial<Member>): Member => ({
  userId: null,
  role: 'user',
  status: 'active',
  privacyType: 'full_name',
  agreeWithPolicy: true,
  photo: null,
  backgroundId: communityBackgrounds[0]!.id,
  tagIds: [],
  followingIds: [],
  blockedIds: [],
  ...values,
});

/**
 * The order matters: createPosts uses a member's place here to decide which posts they like.
 * Moving an entry changes the likes of the generated posts.
 */
export const members: Member[] = [
  person({
    id: 'member-vera',
    userId: OWNER_ID,
    name: 'Дорожная Вера',
    aboutMe: 'Две машины, одна собака и бесконечные выходные за городом.',
    photo: photo('portrait-3683F6-vera'),
    tagIds: ['tag-trips', 'tag-advice'],
    followingIds: ['member-arvel', 'member-gleb', 'member-rita'],
  }),
  person({
    id: 'member-gleb',
    userId: FRIEND_ID,
    name: 'Тихий Глеб',
    aboutMe: 'Недавно за рулём Y25.',
    photo: photo('portrait-63AEC1-gleb'),
    backgroundId: communityBackgrounds[1]!.id,
    followingIds: ['member-arvel', 'member-vera'],
  }),
  person({
    id: 'member-arvel',
    name: 'Команда ARVEL',
    role: 'official_account',
    aboutMe: 'Официальная страница марки. Отвечаем на вопросы по будням.',
    photo: photo('car-3683F6-official'),
  }),
  person({
    id: 'member-rita',
    name: 'Озёрная Рита',
    aboutMe: 'Собираю карту придорожных кафе.',
    photo: photo('portrait-F39222-rita'),
    backgroundId: communityBackgrounds[2]!.id,
    followingIds: ['member-vera'],
  }),
];

type PostSeed = Pick<Post, 'authorId' | 'text'> & Partial<Post>;

/**
 * The texts repeat in this order, so the third entry always becomes "post-3", the post that
 * createComments replies to. An entry without a picture gives a post without media.
 */
const texts: [authorId: string, text: string, tagId: string, picture?: string][] = [
  [
    'member-rita',
    'Нашла идеальное место для завтрака по дороге на север. Пироги с брусникой! #дорога',
    'tag-trips',
    'road-F39222-cafe',
  ],
  ['member-gleb', 'Первая тысяча на Y25. Расход по трассе 7,4 литра, я доволен. #лунаро', 'tag-lunaro'],
  [
    'member-vera',
    'Подскажите, какие коврики не скользят зимой? Собаке важно ваше мнение.',
    'tag-questions',
    'winter-5B6168-dog',
  ],
  ['member-arvel', 'Собрали ответы на частые вопросы о гарантии. Спрашивайте в комментариях.', 'tag-arvel'],
  [
    'member-rita',
    'Ночной город после дождя: стоит выбраться хотя бы ради отражений. #город',
    'tag-trips',
    'city-E4574C-night',
  ],
  ['member-gleb', 'Поставил напоминание о давлении в шинах на первое число. Рекомендую всем.', 'tag-advice'],
];

export const createPosts = (): Post[] => {
  const seeds: PostSeed[] = [
    {
      id: 'post-pinned',
      authorId: 'member-arvel',
      text: 'Друзья, до встречи на набережной! Приезжайте с семьёй, программа в разделе «События». #встреча',
      media: [wide('city-3683F6-event')],
      tagIds: ['tag-arvel'],
      isAttached: true,
      createdAt: isoFromNow(-3),
      likedBy: ['member-vera', 'member-gleb', 'member-rita'],
    },
    // Enough for several pages of the feed.
    ...Array.from({ length: 36 }, (_, index): PostSeed => {
      // Six texts serve 36 posts by wrapping around: index 8 takes the entry at 8 % 6 = 2.
      const [authorId, text, tagId, picture] = texts[index % texts.length]!;
      // Later rounds must differ from the first. Index 8 adds the note number floor(8 / 6) + 1 = 2
      // to the text and the index to the picture name, "winter-5B6168-dog8", which keeps file ids
      // distinct.
      const isFirstRound = index < texts.length;
      // Two posts fall on each day, at 20:00 and 14:00 local time, so the list runs from newest to
      // oldest: index 0 is yesterday at 20:00, index 1 yesterday at 14:00, index 2 the day before
      // at 20:00. Likes go to members whose place has the same parity as the index, except the
      // author. Index 1 is written by Gleb at place 1, which leaves only Rita at place 3.
      return {
        id: `post-${index + 1}`,
        authorId,
        text: isFirstRound ? text : `${text}\n\nЗаметка ${Math.floor(index / texts.length) + 1}.`,
        tagIds: [tagId],
        media: picture ? [wide(`${picture}${isFirstRound ? '' : index}`)] : [],
        createdAt: isoFromNow(-1 - Math.floor(index / 2), 20 - (index % 2) * 6),
        likedBy: members
          .map(({ id }) => id)
          .filter((id, place) => id !== authorId && (index + place) % 2 === 0),
      };
    }),
  ];
  // Fills the fields a seed leaves out. The seed is spread last, so its own id replaces the
  // positional one and the pinned post keeps isAttached true.
  return seeds.map((seed, index) => ({
    id: `post-seed-${index}`,
    media: [],
    tagIds: [],
    parentId: null,
    status: 'approved',
    isAttached: false,
    isAdvertising: false,
    createdAt: isoFromNow(-1),
    likedBy: [],
    ...seed,
  }));
};

/**
 * The comments answer "post-3", the question about mats, and are dated yesterday at 12:00, 13:00
 * and 14:00, after the post itself. Here the seed is spread first, so the shared fields below it
 * win. A like added to a seed would be overwritten by the index rule.
 */
export const createComments = (): PostComment[] =>
  [
    {
      id: 'comment-1',
      authorId: 'member-gleb',
      parentId: null,
      comment: 'Резиновые с высоким бортом, проверено.',
    },
    { id: 'comment-2', authorId: 'member-vera', parentId: 'comment-1', comment: 'Спасибо, закажу!' },
    { id: 'comment-3', authorId: 'member-rita', parentId: null, comment: 'Собаке привет!' },
  ].map((comment, index) => ({
    ...comment,
    postId: 'post-3',
    images: [],
    isDeleted: false,
    likedBy: index === 0 ? ['member-vera'] : [],
    dislikedBy: [],
    createdAt: isoFromNow(-1, 12 + index),
  }));

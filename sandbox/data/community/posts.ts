/*
 * Builds the posts of the community feed from partial seeds, which `toPostRecord` completes.
 * `createPosts` joins the pinned post, one post of each special kind and one post per note, with
 * dates that descend through the last two groups. `createMixedPosts` reuses the notes for a list
 * of any length, replacing their media, ids and dates. Dates are computed on each call, while the
 * share link is built once at load.
 */
import { clip } from '../../pictures/clips';
import { ORIGIN } from '../../pictures/pictures';
import { getBuildSettings } from '../../settings';
import { isoFromNow } from '../dates';
import { crowd } from './members';
import { notes } from './notes';
import { squarePhoto, tallPhoto, widePhoto } from './photos';
import type { Post } from './records';

/**
 * The id is required because posts are referred to by it, as in the parentId of a repost or the
 * postId of a comment.
 */
type PostSeed = Pick<Post, 'id' | 'authorId' | 'text'> & Partial<Post>;

/**
 * The seed wins over the defaults. A seed without tagIds carries the tags of both brands, and one
 * without a date counts as created now.
 */
export const toPostRecord = (seed: PostSeed): Post => ({
  media: [],
  tagIds: ['tag-arvel', 'tag-lunaro'],
  parentId: null,
  status: 'approved',
  isAttached: false,
  isAdvertising: false,
  isDeleted: false,
  createdAt: new Date().toISOString(),
  likedBy: [],
  ...seed,
});

const settings = getBuildSettings(ORIGIN);
/**
 * Points to "post-3", the third note, which the default comments belong to as well. The text of
 * "post-links" embeds it, so reordering the notes changes where that link leads.
 */
const shareLinkOfPost = `https://${settings.REACT_ONELINK_SUBDOMAIN}.${settings.REACT_ONELINK_HOST}/${settings.REACT_ONELINK_TEMPLATE}/${settings.REACT_ONELINK_POSTS_SLUG}?deep_link_value=posts&deep_link_sub1=post-3`;

/** One post of each kind, newest first. */
const createSpecialPosts = (): PostSeed[] => [
  {
    id: 'post-video',
    authorId: 'member-zez',
    text: 'Утро, пустая трасса и четыреста километров впереди. #дорога',
    media: [clip('day')],
    likedBy: crowd.map(({ id }) => id),
  },
  {
    id: 'post-album',
    authorId: 'member-vera',
    text: 'Выходные в пяти кадрах. Выехали затемно, к обеду были в снегу, а вернулись уже под фонарями. Собака проспала всю дорогу и считает, что поездка удалась. #выходные #дорога',
    media: [
      squarePhoto('road-3683F6-album'),
      clip('snow'),
      tallPhoto('winter-E4574C-album'),
      widePhoto('city-63AEC1-album', { resizeMode: 'contain' }),
      clip('evening'),
    ],
    likedBy: ['member-gleb', 'member-rita'],
  },
  {
    id: 'post-night',
    authorId: 'member-gleb',
    text: 'Город после полуночи. #город',
    media: [clip('night')],
    tagIds: ['tag-lunaro'],
  },
  {
    id: 'post-repost',
    authorId: 'member-rita',
    text: 'Вот так и надо встречать рассвет.',
    parentId: 'post-video',
  },
  {
    id: 'post-portrait',
    authorId: 'member-rita',
    text: 'Первый снег на перевале.',
    media: [tallPhoto('winter-F39222-pass'), tallPhoto('city-3683F6-tower', { resizeMode: 'contain' })],
  },
  {
    id: 'post-links',
    authorId: 'member-gleb',
    text: [
      'Что пригодилось за первый месяц: https://tyres.example.com/pressure',
      '$HTTPS://maps.example.com/fuel:карта заправок$',
      '$arvel://service/warranty:условия гарантии$',
      '$arvel://web-view/modal/https%3A%2F%2Fclub.example.com/Club:сайт клуба$',
      `и вопрос про коврики ${shareLinkOfPost}`,
    ].join('\n'),
  },
  {
    id: 'post-dealer',
    authorId: 'member-dealer',
    text: 'По субботам проверяем аккумулятор бесплатно. Подробности: https://dealer.example.com/battery',
    media: [squarePhoto('service-3683F6-battery')],
    isAdvertising: true,
  },
  { id: 'post-repost-bare', authorId: 'member-vera', text: '', parentId: 'post-1' },
  { id: 'post-repost-orphan', authorId: 'member-vera', text: '', parentId: 'post-deleted' },
  { id: 'post-deleted', authorId: 'member-rita', text: 'Отдам багажник на крышу.', isDeleted: true },
  {
    id: 'post-canceled',
    authorId: 'member-vera',
    text: 'Продам зимние шины, недорого.',
    media: [squarePhoto('service-5B6168-tyres')],
    status: 'canceled',
  },
  { id: 'post-await', authorId: 'member-vera', text: 'Кто поедет на слёт в мае?', status: 'await' },
  {
    id: 'post-unchecked',
    authorId: 'member-zez',
    text: 'Составляю список вещей для зимней поездки. Что бы вы добавили?',
    status: 'await_approved',
  },
  { id: 'post-of-blocker', authorId: 'member-blocker', text: 'Встречаемся где обычно.' },
];

/**
 * The place in this list decides who likes a note, so reordering it changes the likes.
 */
const regulars = ['member-vera', 'member-gleb', 'member-arvel', 'member-rita'];

/**
 * Notes start two days back so that they stay older than the special posts, which are all dated
 * yesterday. Index 0 is dated 20:00, index 1 14:00 the same day, and index 2 20:00 a day earlier.
 * At index 0 the even places match, so Vera and "member-arvel" like it unless one of them wrote
 * it.
 */
function createNote(index: number): PostSeed {
  // The index wraps around, since createMixedPosts may ask for more posts than there are notes.
  const [authorId, text, tagIds, picture] = notes[index % notes.length]!;
  return {
    id: `post-${index + 1}`,
    authorId,
    text,
    tagIds: [...tagIds],
    media: picture ? [squarePhoto(picture)] : [],
    createdAt: isoFromNow(-2 - Math.floor(index / 2), 20 - (index % 2) * 6),
    likedBy: regulars.filter((id, place) => id !== authorId && (index + place) % 2 === 0),
  };
}

/**
 * The special posts get hourly dates down from 22:00 yesterday, so the fourteenth is at 9:00. The
 * date is set after the seed is spread and would replace one given there. The pinned post comes
 * first although its date is older.
 */
export const createPosts = (): Post[] =>
  [
    {
      id: 'post-pinned',
      authorId: 'member-arvel',
      text: 'Друзья, до встречи на набережной! Приезжайте с семьёй, программа в разделе «События». #встреча',
      media: [squarePhoto('city-3683F6-event')],
      isAttached: true,
      createdAt: isoFromNow(-3),
      likedBy: ['member-vera', 'member-gleb', 'member-rita'],
    },
    ...createSpecialPosts().map((seed, index) => ({ ...seed, createdAt: isoFromNow(-1, 22 - index) })),
    ...notes.map((_, index) => createNote(index)),
  ].map(toPostRecord);

/** Alternates texts, photos, albums, videos and reposts. Each is a second older than the one before. */
export function createMixedPosts(count: number, idPrefix: string): Post[] {
  const newest = Date.now() - 1000;
  return Array.from({ length: count }, (_, index) => {
    const id = `${idPrefix}-${index + 1}`;
    // Built for each post, because the id goes into the picture names. Each kind sets media, so a
    // note's own picture never remains. The cycle has five steps: index 4 reposts "post-1" and
    // index 5 is a video again.
    const kinds: Partial<Post>[] = [
      { media: [clip('day', id)] },
      { media: [widePhoto(`road-${id}`)] },
      { media: [] },
      { media: [squarePhoto(`city-${id}`), tallPhoto(`winter-${id}`), clip('snow', id)] },
      { media: [], parentId: 'post-1' },
    ];
    // The order of the spreads matters: the kind replaces the note's media, then id and createdAt
    // replace the note's "post-N" and its date. Index 9 is dated ten seconds before the call.
    return toPostRecord({
      ...createNote(index),
      ...kinds[index % kinds.length],
      id,
      createdAt: new Date(newest - index * 1000).toISOString(),
    });
  });
}

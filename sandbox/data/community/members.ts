/*
 * Builds the community's members: a few hand-written profiles that cover different roles,
 * statuses, blocking and missing data, followed by a generated crowd. Both go through `person`,
 * which supplies the defaults. The crowd follows by position: all 25 follow "member-arvel", the
 * first six follow Vera and the 12 with an odd index follow Rita. Everything is built once at
 * load, and the crowd is also exported alone for lists of likes.
 */
import { CLUB_MEMBER_ID, FRIEND_ID, OWNER_ID } from '../users';
import { communityBackgrounds } from './catalogues';
import { squarePhoto } from './photos';
import type { Member } from './records';

/**
 * Given values are spread last and win over the defaults, including null: "member-await" ends up
 * with no background because it passes null. Without a userId a member has no account to sign in
 * with.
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

/** Female and male names alternate. */
const readerNames = [
  'Анна на Y25',
  'Белов Борис',
  'Дарья из Твери',
  'Егор',
  'Орлова Злата',
  'Костя и фаркоп',
  'Лебедева Мария',
  'Никита 4×4',
  'Ольга',
  'Сомов Павел',
  'Соня без пробок',
  'Руслан',
  'Крылова Татьяна',
  'Дядя Юра',
  'Алиса',
  'Громов Виктор',
  'Галина Петровна',
  'Денис на X12',
  'Ветрова Елена',
  'Игорь',
  'Ксения',
  'Миша с Урала',
  'Зорина Надежда',
  'Степан',
  'Юлия за рулём',
];
/**
 * Seven colours against two alternating portraits: because seven is odd, a colour that falls on a
 * woman at index 0 falls on a man at index 7.
 */
const SHIRTS = ['63AEC1', 'E4574C', '3683F6', 'F39222', '5B6168', '5E8F84', '5B6FB5'];

/**
 * Relies on the alternation of readerNames: an even index is a woman, an odd one a man. Inserting
 * a single name would mismatch the portraits after it. Index 8 gives "woman-E4574C-8reader", and
 * the index in the name keeps portraits distinct once the colours repeat.
 */
const getPortrait = (index: number) =>
  squarePhoto(`${index % 2 ? 'man' : 'woman'}-${SHIRTS[index % SHIRTS.length]}-${index}reader`);

/** Members who fill the lists of likes and followers. Every fifth has no photo. */
export const crowd = readerNames.map((name, index) =>
  person({
    id: `member-crowd-${index + 1}`,
    name,
    aboutMe: '',
    photo: index % 5 === 4 ? null : getPortrait(index),
    followingIds: [
      'member-arvel',
      ...(index < 6 ? ['member-vera'] : []),
      ...(index % 2 ? ['member-rita'] : []),
    ],
  }),
);

/**
 * Only Vera, Gleb and "member-zez" are tied to accounts. "member-blocker" blocks Vera, the owner's
 * profile, and "post-of-blocker" gives that member something to hide. The crowd must be defined
 * above, since it is spread here while the module loads.
 */
export const members: Member[] = [
  person({
    id: 'member-vera',
    userId: OWNER_ID,
    name: 'Дорожная Вера',
    aboutMe: 'Три машины, одна собака и бесконечные выходные за городом.',
    photo: squarePhoto('woman-3683F6-vera'),
    tagIds: ['tag-trips', 'tag-advice'],
    followingIds: ['member-arvel', 'member-gleb', 'member-rita'],
  }),
  person({
    id: 'member-gleb',
    userId: FRIEND_ID,
    name: 'Тихий Глеб',
    aboutMe: 'Недавно за рулём Y25.',
    photo: squarePhoto('man-63AEC1-gleb'),
    backgroundId: communityBackgrounds[1]!.id,
    followingIds: ['member-arvel', 'member-vera'],
  }),
  person({
    id: 'member-arvel',
    name: 'Команда ARVEL',
    role: 'official_account',
    aboutMe: 'Официальная страница марки. Отвечаем на вопросы по будням.',
    photo: squarePhoto('city-3683F6-official'),
  }),
  person({
    id: 'member-rita',
    name: 'Озёрная Рита',
    aboutMe: 'Собираю карту придорожных кафе: https://cafes.example.com/map #дорога',
    photo: squarePhoto('woman-F39222-rita'),
    backgroundId: communityBackgrounds[2]!.id,
    followingIds: ['member-vera'],
  }),
  person({
    id: 'member-dealer',
    name: 'ARVEL Центр Север',
    role: 'official_dealer',
    aboutMe: 'Официальный дилер. Запись на сервис: https://dealer.example.com/service',
    photo: squarePhoto('service-3683F6-dealer'),
    backgroundId: communityBackgrounds[1]!.id,
  }),
  person({
    id: 'member-zez',
    userId: CLUB_MEMBER_ID,
    name: 'Северов Тимур',
    role: 'zez',
    aboutMe:
      'В клубе с первого дня. Проехал от Калининграда до Владивостока и обратно, сменил три комплекта шин и ни одной машины.\nСобираю попутчиков на зимний Байкал, отвечаю на вопросы о дальних поездках и ночёвках в дороге. #дорога',
    photo: squarePhoto('man-E4574C-timur'),
    followingIds: ['member-arvel', 'member-rita'],
  }),
  person({
    id: 'member-blocker',
    name: 'Закрытый Лев',
    aboutMe: 'Пишу только для своих.',
    photo: squarePhoto('man-5B6168-lev'),
    blockedIds: ['member-vera'],
  }),
  person({ id: 'member-await', name: 'Новикова Ия', aboutMe: '', status: 'await', backgroundId: null }),
  person({ id: 'member-banned', name: 'Шумный Марк', aboutMe: '', status: 'banned' }),
  person({ id: 'member-expelled', name: 'Скидки каждый день', aboutMe: '', status: 'permanent_banned' }),
  ...crowd,
];

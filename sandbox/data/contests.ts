/*
 * Builds contests in different stages, from one that has not started to ones with winners, with
 * dates relative to the day of the call. The winner records are built once at load and reused,
 * both in a contest's own list and under its prizes. Each carries an account id and, for community
 * members, a profile id as well. Applications are left out of the contests and have a record type
 * of their own, linked by contest id.
 */
import type { ContestResponse, ContestWinnerResponse } from '@/api/users/contestRecords';

import { isoFromNow } from './dates';
import { FRIEND_ID, OWNER_ID } from './users';
import { landscape, square } from '../pictures/pictures';

/**
 * Anything that needs a full ContestResponse has to add the applications itself.
 */
export type Contest = Omit<ContestResponse, 'applications'>;

export interface ContestApplication {
  userId: string;
  contestId: string;
  /**
   * Unknown on purpose of the type: code that reads it has to check its shape first.
   */
  data: unknown;
}

/**
 * comUserId must match the id of a community member. The portrait name is the one used for Vera's
 * profile in the member seeds, so both show the same picture.
 */
const owner: ContestWinnerResponse = {
  id: 'winner-vera',
  userId: OWNER_ID,
  comUserId: 'member-vera',
  firstName: 'Вера',
  lastName: 'Дорожная',
  photo: square('woman-3683F6-vera'),
};
const friend: ContestWinnerResponse = {
  id: 'winner-gleb',
  userId: FRIEND_ID,
  comUserId: 'member-gleb',
  firstName: 'Глеб',
  lastName: 'Тихий',
  photo: square('man-63AEC1-gleb'),
};

/**
 * The key makes the winner id and account id, so it must be unique. The last name comes before the
 * first, and both are strings, so swapping them would still compile. With a portrait, "man-E4574C"
 * and "mark" give the picture "man-E4574C-mark"; without one, as for Nina, the photo is null.
 * comUserId starts as null, and Rita's entry overrides it after the call.
 */
const winner = (
  key: string,
  lastName: string,
  firstName: string,
  portrait?: string,
): ContestWinnerResponse => ({
  id: `winner-${key}`,
  userId: `account-${key}`,
  comUserId: null,
  firstName,
  lastName,
  photo: portrait ? square(`${portrait}-${key}`) : null,
});

/** One more than the contest screen lists. The last four are not members of the community. */
const sixWinners = [
  friend,
  { ...winner('rita', 'Озёрная', 'Рита', 'woman-F39222'), comUserId: 'member-rita' },
  winner('mark', 'Полевой', 'Марк', 'man-E4574C'),
  winner('nina', 'Заречная', 'Нина'),
  winner('oleg', 'Лесков', 'Олег', 'man-5B6168'),
  winner('yana', 'Снегирёва', 'Яна', 'woman-3683F6'),
];

/**
 * Status and dates vary independently, so the stage follows from both. "contest-snow" is opened
 * but starts in five days, "contest-pets" is opened though its entries ended yesterday and no
 * winners are named, and "contest-track" is closed ten days before its end date. End dates use
 * 23:59 local time so that the last day counts almost in full. Winners appear twice, in the
 * contest and under its prizes, and the two must agree: "contest-picnic" lists both people, one
 * per prize. "contest-track" also covers null for detailImage, colorVariant and prizes.
 */
export const createContests = (): Contest[] => [
  {
    id: 'contest-route',
    title: 'Мой лучший маршрут',
    subTitle: 'Расскажите о дороге, которую хочется повторить',
    description:
      'Опубликуйте в сообществе рассказ о поездке с фотографиями и отправьте ссылку на публикацию через форму участия.\n\nПобедителей выберет жюри. Правила: https://club.example.com/konkurs',
    status: 'opened',
    dateStart: isoFromNow(-10),
    dateEnd: isoFromNow(20, 23, 59),
    previewImage: landscape('road-3683F6-contest-banner'),
    detailImage: landscape('road-3683F6-contest'),
    isDarkPreview: true,
    colorVariant: 'arvelPrimary200BG',
    tags: ['Путешествия'],
    prizes: [
      {
        id: 'prize-box',
        name: 'Багажник на крышу',
        description: 'С установкой у дилера',
        image: square('gift-3683F6-box'),
      },
      {
        id: 'prize-thermos',
        name: 'Дорожный термос',
        description: 'Держит тепло двенадцать часов',
        image: square('gift-F39222-thermos'),
      },
    ],
    winners: [],
  },
  {
    id: 'contest-snow',
    title: 'Первый снег',
    subTitle: 'Фотография автомобиля под первым снегом',
    description: 'Приём работ начнётся совсем скоро. Следите за прогнозом погоды!',
    status: 'opened',
    dateStart: isoFromNow(5),
    dateEnd: isoFromNow(40, 23, 59),
    previewImage: landscape('winter-E4574C-contest-banner'),
    detailImage: landscape('winter-E4574C-contest'),
    isDarkPreview: true,
    colorVariant: 'lunaroPrimary200BG',
    tags: ['Фото'],
    prizes: [{ id: 'prize-tyres', name: 'Комплект зимних шин', image: square('gift-63AEC1-tyres') }],
    winners: [],
  },
  {
    id: 'contest-picnic',
    title: 'Пикник на обочине мечты',
    subTitle: 'Итоги подведены',
    description: 'Спасибо всем участникам! Мы прочитали каждую историю и выбрали двух победителей.',
    status: 'closed',
    dateStart: isoFromNow(-5),
    dateEnd: isoFromNow(-2, 23, 59),
    previewImage: landscape('city-63AEC1-contest-banner'),
    detailImage: landscape('city-63AEC1-contest'),
    isDarkPreview: true,
    colorVariant: 'arvelPrimary400BG',
    tags: ['Завершён'],
    prizes: [
      {
        id: 'prize-picnic',
        name: 'Набор для пикника',
        description: 'Плед, посуда и корзина',
        image: square('gift-E4574C-picnic'),
        winners: [owner],
      },
      {
        id: 'prize-lamp',
        name: 'Походный фонарь',
        image: square('gift-F5F7FA-lamp'),
        winners: [friend],
      },
    ],
    winners: [owner, friend],
    contactPhone: '+7 (800) 000-00-10',
  },
  {
    id: 'contest-quiz',
    title: 'Знатоки дорог',
    subTitle: 'Шесть человек ответили на все вопросы викторины',
    description: 'Призы ждут победителей у их дилеров. Следующая викторина пройдёт весной.',
    status: 'closed',
    dateStart: isoFromNow(-30),
    dateEnd: isoFromNow(-4, 23, 59),
    previewImage: landscape('city-F39222-quiz-banner'),
    detailImage: landscape('city-F39222-quiz'),
    isDarkPreview: true,
    colorVariant: 'lunaroPrimary400BG',
    tags: ['Викторина'],
    prizes: [{ id: 'prize-wash', name: 'Год бесплатной мойки', winners: sixWinners }],
    winners: sixWinners,
  },
  {
    id: 'contest-pets',
    title: 'Хвостатый штурман',
    subTitle: 'Фотографии питомцев в дороге',
    description: 'Приём работ окончен. Жюри уже рассматривает снимки.',
    status: 'opened',
    dateStart: isoFromNow(-25),
    dateEnd: isoFromNow(-1, 23, 59),
    previewImage: landscape('service-63AEC1-pets'),
    detailImage: landscape('road-63AEC1-pets'),
    isDarkPreview: false,
    colorVariant: 'arvelPrimary200BG',
    tags: ['Фото', 'Питомцы'],
    prizes: [
      {
        id: 'prize-hammock',
        name: 'Автогамак для собаки',
        image: square('gift-F39222-hammock'),
        winners: [],
      },
    ],
    winners: [],
  },
  {
    id: 'contest-track',
    title: 'День на треке',
    subTitle: 'Места закончились раньше срока',
    description: 'Заявок пришло втрое больше, чем мы ждали, поэтому приём закрыт досрочно.',
    status: 'closed',
    dateStart: isoFromNow(-15),
    dateEnd: isoFromNow(10, 23, 59),
    previewImage: landscape('city-E4574C-track-banner'),
    detailImage: null,
    isDarkPreview: true,
    colorVariant: null,
    tags: ['Спорт'],
    prizes: null,
    winners: [],
  },
];

import type { ContestResponse, ContestWinnerResponse } from '@/api/users/contestRecords';

import { isoFromNow } from './dates';
import { FRIEND_ID, OWNER_ID } from './users';
import { landscape, square } from '../pictures/pictures';

export type Contest = Omit<ContestResponse, 'applications'>;

export interface ContestApplication {
  userId: string;
  contestId: string;
  data: unknown;
}

const owner: ContestWinnerResponse = {
  id: 'winner-vera',
  userId: OWNER_ID,
  comUserId: 'member-vera',
  firstName: 'Вера',
  lastName: 'Дорожная',
  photo: square('portrait-3683F6-vera'),
};
const friend: ContestWinnerResponse = {
  id: 'winner-gleb',
  userId: FRIEND_ID,
  comUserId: 'member-gleb',
  firstName: 'Глеб',
  lastName: 'Тихий',
  photo: square('portrait-63AEC1-gleb'),
};

export const createContests = (): Contest[] => [
  {
    id: 'contest-route',
    title: 'Мой лучший маршрут',
    subTitle: 'Расскажите о дороге, которую хочется повторить',
    description:
      'Опубликуйте в сообществе рассказ о поездке с фотографиями и отправьте ссылку на публикацию через форму участия.\n\nПобедителей выберет жюри.',
    status: 'opened',
    dateStart: isoFromNow(-10),
    dateEnd: isoFromNow(20, 23, 59),
    previewImage: landscape('road-3683F6-contest'),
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
    previewImage: landscape('winter-E4574C-contest'),
    detailImage: landscape('winter-E4574C-contest'),
    isDarkPreview: false,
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
    previewImage: landscape('city-63AEC1-contest'),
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
];

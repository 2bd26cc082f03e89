import type { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import type { StoryPageResponse, StoryReaction, StoryResponse } from '@/api/content/storyRecords';

import { OWNER_ID } from './users';
import { fullScreen, square } from '../pictures/pictures';

export type Story = Omit<StoryResponse, 'isRead' | 'history'>;

interface StorySeed {
  id: string;
  position: StoriesResponsePositionEnum;
  buttonText: string;
  picture: string;
  pages: (Pick<StoryPageResponse, 'title' | 'text'> & Partial<StoryPageResponse>)[];
}

const seeds: StorySeed[] = [
  {
    id: 'story-welcome',
    position: 'mainHeader',
    buttonText: 'Знакомство',
    picture: 'road-3683F6-welcome',
    pages: [
      { title: 'Добро пожаловать!', text: 'Всё об автомобиле теперь в одном приложении.' },
      {
        title: 'Гараж всегда под рукой',
        text: 'Записывайтесь на сервис и следите за обслуживанием.',
        isFeedback: true,
      },
      {
        title: 'Присоединяйтесь к сообществу',
        text: 'Делитесь поездками и задавайте вопросы другим владельцам.',
        buttonText: 'В сообщество',
        buttonLink: 'arvel://community',
        isComments: true,
      },
    ],
  },
  {
    id: 'story-tradein',
    position: 'mainSpecialOffers',
    buttonText: 'Обмен с выгодой',
    picture: 'city-F5F7FA-tradein',
    pages: [
      {
        title: 'Меняем старый на новый',
        text: 'Оценим автомобиль за час и учтём его стоимость.',
        isFeedback: true,
      },
      {
        title: 'Выгода до 200 000 ₽',
        text: 'Предложение действует до конца месяца.',
        buttonText: 'Выбрать',
        buttonLink: 'arvel://shop/car-stock/models',
      },
    ],
  },
  {
    id: 'story-tyres',
    position: 'mainSpecialOffers',
    buttonText: 'Сезон шин',
    picture: 'winter-E4574C-tyres',
    pages: [
      { title: 'Пора менять шины', text: 'Запишитесь заранее: в первый снег свободных мест не бывает.' },
    ],
  },
  {
    id: 'story-rules',
    position: 'communityFeedHeader',
    buttonText: 'Правила общения',
    picture: 'city-3683F6-rules',
    pages: [{ title: 'Будьте вежливы', text: 'Спорить можно, обижать нельзя.' }],
  },
  {
    id: 'story-garage',
    position: 'garageMiddle',
    buttonText: 'Тёплый старт',
    picture: 'winter-3683F6-start',
    pages: [
      {
        title: 'Запуск из дома',
        text: 'Прогрейте салон, не выходя на мороз.',
        isFeedback: true,
        isComments: true,
      },
    ],
  },
  {
    id: 'story-shop',
    position: 'shopTop',
    buttonText: 'Подарки',
    picture: 'gift-E4574C-shop',
    pages: [{ title: 'Подарки автолюбителям', text: 'Собрали вещи, которые пригодятся в любой поездке.' }],
  },
];

export const stories: Story[] = seeds.map(({ pages, picture, ...story }) => ({
  ...story,
  imageUrl: square(picture).fullUrlOriginal,
  textColor: picture.startsWith('gift') ? 'black' : 'white',
  pages: pages.map((page, index) => ({
    id: `${story.id}-${index + 1}`,
    duration: 6000,
    backgroundImageUrl: fullScreen(`${picture}${index || ''}`),
    isFeedback: false,
    isComments: false,
    ...page,
  })),
}));

/** What one user has seen and said of one story. */
export interface StoryProgress {
  userId: string;
  storyId: string;
  seenPages: Record<string, boolean>;
  reactions: Record<string, StoryReaction>;
  comments: { pageId: string; comment: string }[];
}

export const storyProgress: StoryProgress[] = [
  {
    userId: OWNER_ID,
    storyId: 'story-tyres',
    seenPages: { 'story-tyres-1': true },
    reactions: {},
    comments: [],
  },
];

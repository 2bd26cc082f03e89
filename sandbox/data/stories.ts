/*
 * Turns compact seeds into full stories and keeps a separate record of how each reader got on with
 * them. A seed gives a story's place, label, picture name and pages; the mapping at the end
 * derives the cover, text colour, page ids and default page fields. Whatever a page states itself
 * wins over a default. Progress refers to stories and pages by these ids, so renaming a seed or
 * reordering its pages detaches the progress saved for it.
 */
import type { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import type { StoryPageResponse, StoryReaction, StoryResponse } from '@/api/content/storyRecords';

import { OWNER_ID } from './users';
import { fullScreen, ORIGIN, square } from '../pictures/pictures';
import { snowfall } from '../pictures/snowfall';

/**
 * The two omitted fields are not part of the shared content. What a particular user has seen is
 * kept in StoryProgress.
 */
export type Story = Omit<StoryResponse, 'isRead' | 'history'>;

/**
 * The short form in which stories are written. Everything but the picture name and the pages is
 * copied to the story as it is.
 */
interface StorySeed {
  /**
   * Also the prefix of the page ids: "story-tyres" gives "story-tyres-1", which storyProgress
   * mentions.
   */
  id: string;
  /**
   * Several stories may share a position, and they keep the order of the seeds. Null means that
   * the story has no position, as with "story-theme".
   */
  position: StoriesResponsePositionEnum | null;
  /**
   * The label of the story itself. A page may have its own buttonText, which is independent of
   * this one.
   */
  buttonText: string;
  /**
   * The base name for the cover and the page backgrounds. Its beginning also decides the text
   * colour, so changing the scene to or from "gift" switches between black and white text.
   */
  picture: string;
  /**
   * Title and text are required. Any other page field may be given to replace its default,
   * including with null or 0.
   */
  pages: (Pick<StoryPageResponse, 'title' | 'text'> & Partial<StoryPageResponse>)[];
}

/**
 * The null image has to be explicit: if the field were just left out, the page would receive the
 * default background picture. With a null colour the page has neither of the two.
 */
const plain = (backgroundColor: string | null) => ({ backgroundImageUrl: null, backgroundColor });

const button = (buttonStyle: string, buttonText: string, path: string) => ({
  buttonStyle,
  buttonText,
  buttonLink: `arvel://${path}`,
});

/**
 * "story-winter" covers the unusual page settings. Its second page has a plain colour and a null
 * duration, its third has a colour together with its own image address and a duration of 0, and
 * its last clears the background first and then applies snowfall. That order matters on the last
 * page: with plain after snowfall, the nulls would overwrite any background fields that snowfall
 * sets.
 */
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
      {
        title: 'Пора менять шины',
        text: 'Запишитесь заранее: в первый снег свободных мест не бывает.',
        ...snowfall,
      },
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
    id: 'story-first-post',
    position: 'communityFeedHeader',
    buttonText: 'Первый пост',
    picture: 'road-E4574C-post',
    pages: [{ title: 'Расскажите о поездке', text: 'Пара строк и фотография: большего не нужно.' }],
  },
  {
    id: 'story-routes',
    position: 'communityFeedHeader',
    buttonText: 'Маршрут недели',
    picture: 'winter-63AEC1-routes',
    pages: [
      { title: 'К замёрзшему озеру', text: 'Сто сорок километров, расчищенная дорога и кафе на полпути.' },
    ],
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
    id: 'story-pressure',
    position: 'garageMiddle',
    buttonText: 'Шины',
    picture: 'winter-F39222-pressure',
    pages: [
      { title: 'Проверяйте раз в месяц', text: 'Норма указана на табличке в проёме водительской двери.' },
    ],
  },
  {
    id: 'story-visit',
    position: 'garageMiddle',
    buttonText: 'Перед визитом',
    picture: 'city-63AEC1-visit',
    pages: [
      { title: 'Собираемся на сервис', text: 'Возьмите свидетельство о регистрации и освободите багажник.' },
    ],
  },
  {
    id: 'story-shop',
    position: 'shopTop',
    buttonText: 'Подарки',
    picture: 'gift-E4574C-shop',
    pages: [{ title: 'Подарки автолюбителям', text: 'Собрали вещи, которые пригодятся в любой поездке.' }],
  },
  {
    id: 'story-winter',
    position: 'mainSpecialOffers',
    buttonText: 'Готовимся к зиме',
    picture: 'winter-F39222-ready',
    pages: [
      {
        title: 'Зима близко',
        text: 'Три дела, которые стоит сделать до морозов.',
        ...snowfall,
        isFeedback: true,
        isComments: true,
      },
      {
        title: '1. Проверьте аккумулятор',
        text: 'На морозе он теряет до трети своей силы.',
        ...plain('#2F5D9B'),
        duration: null,
      },
      {
        title: '2. Залейте незамерзайку',
        text: 'И не забудьте прокачать её через форсунки.',
        backgroundColor: '#3F7266',
        backgroundImageUrl: `${ORIGIN}/images/lost/winter.svg`,
        duration: 0,
      },
      {
        title: '3. Положите в багажник лопату',
        text: 'Больше советов ждёт вас в новостях сообщества.',
        ...plain(null),
        ...snowfall,
        exitLink: 'arvel://community',
      },
    ],
  },
  {
    id: 'story-buttons',
    position: 'mainSpecialOffers',
    buttonText: 'Что умеет A&L',
    picture: 'city-63AEC1-guide',
    pages: [
      {
        title: 'Автомобили в наличии',
        text: 'Выбирайте и бронируйте, не выходя из дома.',
        ...button('Primary', 'Смотреть', 'shop/car-stock/models'),
      },
      {
        title: 'Тест-драйв',
        text: 'Час за рулём скажет больше любого обзора.',
        ...button('Black', 'Записаться', 'dealers/test-drive'),
      },
      {
        title: 'Дилеры рядом',
        text: 'Адреса и телефоны на одной карте.',
        ...button('White', 'Открыть карту', 'dealerLocator'),
      },
      {
        title: 'Стоимость обслуживания',
        text: 'Узнайте её до визита.',
        ...button('WhiteBlack', 'Рассчитать', 'service/maintenance-calculator'),
      },
      {
        title: 'Предложения',
        text: 'Всё выгодное в одном списке.',
        ...button('WhitePrimary', 'Посмотреть', 'news/offers'),
      },
      {
        title: 'События',
        text: 'Встречи владельцев и премьеры.',
        ...button('WhiteSecondary', 'В календарь', 'news/events'),
      },
      {
        title: 'Помощь на дороге',
        text: 'Приедем днём и ночью.',
        ...button('Red', 'Узнать больше', 'service/roadside-assistance'),
      },
      {
        title: 'Гарантия',
        text: 'Условия простыми словами.',
        ...button('Secondary', 'Читать', 'service/warranty'),
      },
      {
        title: 'Лампы на панели',
        text: 'Подскажем, что значит каждая.',
        ...button('SecondaryBlack', 'Разобраться', 'service/indicators'),
      },
      {
        title: 'Руководство',
        text: 'С поиском по всем главам.',
        ...button('SecondaryWhiteBlack', 'Открыть', 'manual/model'),
      },
      {
        title: 'История марки',
        text: 'От первого эскиза до наших дней.',
        ...button('SecondaryWhite', 'Листать', 'info/brand-history'),
      },
      {
        title: 'Что-то не так?',
        text: 'Напишите тем, кто делает приложение.',
        ...button('SecondaryRed', 'Написать', 'write/developers'),
      },
    ],
  },
  {
    id: 'story-theme',
    position: null,
    buttonText: 'Оформление',
    picture: 'city-E4574C-theme',
    pages: [
      // An unknown style: no version of the app supports it.
      {
        title: 'Светлая или тёмная?',
        text: 'Выберите оформление по настроению.',
        ...button('Gradient', 'Выбрать', 'settings/theme'),
      },
    ],
  },
  {
    id: 'story-meeting',
    position: 'communityHeader',
    buttonText: 'Встреча клуба',
    picture: 'road-F39222-meeting',
    pages: [{ title: 'Встречаемся на озере', text: 'Напишите, в какой день вам удобнее.', isComments: true }],
  },
  {
    id: 'story-check',
    position: 'garageHeader',
    buttonText: 'Перед поездкой',
    picture: 'service-3683F6-check',
    pages: [
      {
        title: 'Пять минут перед дорогой',
        text: 'Проверьте давление в шинах, масло и свет.',
        isFeedback: true,
      },
    ],
  },
  {
    id: 'story-profile',
    position: 'profileHeader',
    buttonText: 'Ваш профиль',
    picture: 'road-63AEC1-profile',
    pages: [
      {
        title: 'Давайте знакомиться',
        text: 'Добавьте фото и пару слов о себе.',
        ...button('White', 'Заполнить', 'profile/edit'),
      },
    ],
  },
  {
    id: 'story-bonuses',
    position: 'profileMiddle',
    buttonText: 'Бонусы',
    picture: 'gift-3683F6-bonuses',
    pages: [
      {
        title: 'Бонусы за каждый визит',
        text: 'Копите их и тратьте в магазине.',
        ...button('Primary', 'Мои бонусы', 'profile/bonuses'),
      },
    ],
  },
  {
    id: 'story-invite',
    position: 'profileMiddle',
    buttonText: 'Позовите друга',
    picture: 'winter-63AEC1-invite',
    pages: [{ title: 'Вместе веселее', text: 'Покажите другу свой QR-код, и он окажется в клубе.' }],
  },
  {
    id: 'story-documents',
    position: 'profileMiddle',
    buttonText: 'Документы',
    picture: 'city-F39222-documents',
    pages: [{ title: 'Всегда с собой', text: 'Храните в профиле фото прав и свидетельства.' }],
  },
];

/**
 * Defaults come first and the page is spread last, so a field that is present replaces the default
 * even when its value is null or 0. Page ids count from 1, but picture suffixes follow the index,
 * and index 0 adds nothing. The pages of "story-welcome" are therefore "story-welcome-1" to
 * "story-welcome-3", with pictures ending in "welcome", "welcome1" and "welcome2". The seed's
 * picture name itself is taken out and does not reach the story.
 */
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

/**
 * Links one user to one story. It is kept apart from the stories because their content is the same
 * for all readers.
 */
export interface StoryProgress {
  userId: string;
  storyId: string;
  /**
   * Keyed by page id, not by page number. A page without a key has not been marked as seen.
   */
  seenPages: Record<string, boolean>;
  reactions: Record<string, StoryReaction>;
  /**
   * A list and not a record by page, so the same page can have several comments.
   */
  comments: { pageId: string; comment: string }[];
}

/**
 * The owner starts with "story-tyres" already seen: it has a single page, and that page is marked.
 * The ids are written out by hand and must match those that the mapping of seeds produces.
 */
export const storyProgress: StoryProgress[] = [
  {
    userId: OWNER_ID,
    storyId: 'story-tyres',
    seenPages: { 'story-tyres-1': true },
    reactions: {},
    comments: [],
  },
];

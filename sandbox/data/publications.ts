/*
 * Builds the sandbox's news, events and offers from short seeds written by hand. Three functions
 * return the seeds, `toPublication` turns each seed into a full response record, and
 * `createPublications` joins the results. Seeds hold day offsets instead of dates, so publication
 * dates are worked out on each call and keep their distance from the present. The tag objects are
 * created once, at module load, and are shared by the exported tag list and the offers.
 */
import type { PublicationControllerFindManyFilterTypeEnum } from '@/api/content/enumerations';
import type { PublicationResponse, PublicationTagResponse } from '@/api/content/publicationRecords';

import { isoFromNow } from './dates';
import { landscape } from '../pictures/pictures';

export interface Publication extends PublicationResponse {
  /**
   * Set from the list a seed belongs to, never in the seed itself.
   */
  type: PublicationControllerFindManyFilterTypeEnum;
}

const tags = {
  /** The offers list gives this tag another colour. It finds the tag by its name. */
  purchase: { id: 'tag-purchase', name: 'Покупка' },
  service: { id: 'tag-service', name: 'Сервис' },
  accessories: { id: 'tag-accessories', name: 'Аксессуары' },
};

/**
 * The same objects that the offers carry, in the order of declaration above, so ids and names
 * can't drift apart between the tag list and the offers.
 */
export const publicationTags: PublicationTagResponse[] = Object.values(tags);

/**
 * What has to be written by hand for one publication. The optional fields become null or an empty
 * list in the finished record, so that the response keeps its shape.
 */
type Seed = Pick<Publication, 'id' | 'name' | 'previewText'> & {
  /**
   * Offset in days from now: -4 is four days ago, 6 is six days ahead. Without it the publication
   * has no date.
   */
  day?: number;
  /**
   * One name for both the preview and the detail image.
   */
  picture?: string;
  /**
   * Paragraphs, joined with a blank line between them.
   */
  text: string[];
  tag?: PublicationTagResponse;
  button?: [text: string, link: string];
};

/**
 * Takes the type first and returns the mapper, so the result can go straight to `map`. The
 * destructuring keeps `day`, `picture`, `text`, `tag` and `button` out of `seed`, otherwise the
 * spread would leak them into the response. The day is compared with undefined because 0 is a
 * valid offset, meaning today. `??` replaces only a missing button, so a text of a single space
 * passes through unchanged.
 */
const toPublication =
  (type: Publication['type']) =>
  ({ day, picture, text, tag, button, ...seed }: Seed): Publication => ({
    ...seed,
    type,
    publishedAt: day === undefined ? null : isoFromNow(day),
    previewImage: picture ? landscape(picture) : null,
    detailImage: picture ? landscape(picture) : null,
    detailText: text.join('\n\n'),
    buttonText: button?.[0] ?? null,
    buttonLink: button?.[1] ?? null,
    tags: tag ? [tag] : [],
  });

/**
 * Listed from the newest to the oldest, with the undated item last. That last item also has no
 * picture, so it gives null for the date and for both images. The item with the long name and
 * preview has a picture and a button as well.
 */
const createNews = (): Seed[] => [
  {
    id: 'news-x12',
    day: -1,
    name: 'Обновлённый ARVEL X12 уже у дилеров',
    previewText: 'Новая подвеска, тихий салон и большой экран',
    picture: 'road-3683F6-crossover-news',
    text: [
      'Кроссовер получил перенастроенную подвеску, дополнительную шумоизоляцию и экран диагональю 14 дюймов.',
      'Записаться на пробную поездку можно в приложении: выберите модель в разделе «Автомобили в наличии».',
    ],
    button: ['Смотреть автомобили', 'arvel://shop/car-stock/models'],
  },
  {
    id: 'news-winter',
    day: -4,
    name: 'Как подготовить автомобиль к зиме',
    previewText: 'Пять простых шагов до первых морозов',
    picture: 'winter-E4574C-news',
    text: [
      'Проверьте аккумулятор, замените щётки стеклоочистителя и залейте незамерзающую жидкость.',
      'Шины меняют, когда среднесуточная температура опускается ниже семи градусов. Не ждите первого снега.',
      'Мы собрали все советы в $https://arvel.example/winter:памятку для водителя$. Прогноз для вашего города: https://pogoda.example.com/roads',
    ],
  },
  {
    id: 'news-app',
    day: -9,
    name: 'Климат в салоне теперь по расписанию',
    previewText: 'Садитесь в тёплый автомобиль каждое утро',
    picture: 'city-63AEC1-news',
    text: [
      'В разделе телематики появилось расписание подготовки к поездке. Задайте дни и время, остальное сделает автомобиль.',
    ],
  },
  {
    id: 'news-y25',
    day: -16,
    name: 'LUNARO Y25 прошёл десять тысяч километров по северу',
    previewText: 'Рассказ экипажа о дороге, погоде и расходе топлива',
    picture: 'winter-63AEC1-large-trip',
    text: ['Две недели, четыре часовых пояса и ни одной поломки. Экипаж делится путевыми заметками.'],
  },
  {
    id: 'news-warranty',
    day: -23,
    name: 'Гарантия на лакокрасочное покрытие и защиту кузова от сквозной коррозии продлена для всех автомобилей ARVEL и LUNARO, проданных официальными дилерами с начала прошлого года',
    previewText:
      'Делать ничего не нужно: новый срок уже записан в электронную сервисную книжку каждого автомобиля, а дилер увидит его при следующем визите',
    picture: 'service-63AEC1-news',
    text: ['Условие одно: раз в год показывайте кузов дилеру. Осмотр бесплатный и занимает четверть часа.'],
    button: ['Условия гарантии', 'https://arvel.example/warranty'],
  },
  {
    id: 'news-hours',
    name: 'Линия поддержки работает круглосуточно',
    previewText: 'Теперь и в праздники',
    text: ['Напишите нам в приложении или позвоните: ночью мы отвечаем так же быстро, как днём.'],
    button: [' ', ''],
  },
];

/**
 * Offsets are positive here, so `publishedAt` lies in the future, with the nearest event first.
 * The last event has no picture and therefore gets null images.
 */
const createEvents = (): Seed[] => [
  {
    id: 'event-meeting',
    day: 6,
    name: 'Встреча владельцев на набережной',
    previewText: 'Москва, начало в 12:00',
    picture: 'city-3683F6-event',
    text: ['Знакомство, конкурсы для детей и прогулка колонной по вечернему городу. Вход свободный.'],
  },
  {
    id: 'event-drive',
    day: 20,
    name: 'День пробных поездок LUNARO',
    previewText: 'Санкт-Петербург, с 10:00 до 18:00',
    picture: 'road-63AEC1-offRoader-event',
    text: [
      'Попробуйте Y23 и Y25 на городском и загородном маршрутах. С собой нужно водительское удостоверение.',
    ],
  },
  {
    id: 'event-stream',
    day: 27,
    name: 'Прямой эфир с инженерами завода',
    previewText: 'Присылайте вопросы через $https://arvel.example/live:страницу эфира$',
    text: ['Расскажем, как испытывают автомобили в мороз, и ответим на вопросы владельцев.'],
    button: ['Открыть страницу эфира', 'https://arvel.example/live'],
  },
];

/**
 * Unlike news and events, each offer has a tag. The one without a day gets a null `publishedAt`
 * but keeps its picture.
 */
const createOffers = (): Seed[] => [
  {
    id: 'offer-tradein',
    day: -2,
    name: 'Выгода до 200 000 ₽ при обмене',
    previewText: 'На все ARVEL X14 до конца месяца',
    picture: 'road-F5F7FA-sedan-offer',
    tag: tags.purchase,
    text: ['Сдайте автомобиль с пробегом и получите скидку на новый. Оценка занимает около часа.'],
    button: ['Выбрать автомобиль', 'arvel://shop/car-stock/models'],
  },
  {
    id: 'offer-service',
    day: -3,
    name: 'ТО по фиксированной цене',
    previewText: 'Для автомобилей старше трёх лет',
    picture: 'service-3683F6-offer',
    tag: tags.service,
    text: ['Стоимость работ и запчастей известна заранее и не меняется во время обслуживания.'],
  },
  {
    id: 'offer-mats',
    day: -8,
    name: 'Коврики в подарок к багажнику на крышу',
    previewText: 'В магазине аксессуаров',
    picture: 'gift-F39222-offer',
    tag: tags.accessories,
    text: ['Добавьте багажник в корзину, и комплект ковриков появится в заказе бесплатно.'],
    button: ['В магазин', 'arvel://shop'],
  },
  {
    id: 'offer-wash',
    name: 'Мойка в подарок после сервиса',
    previewText: 'У всех дилеров, без ограничения срока',
    picture: 'city-F5F7FA-offer',
    tag: tags.service,
    text: ['Автомобиль вернётся к вам чистым после любого обслуживания.'],
  },
];

/**
 * Nothing is sorted by date here: the order is news, events, offers, each in the order of its
 * seeds. A call returns new records, so changing a field of one doesn't affect later calls, except
 * inside the shared tag objects.
 */
export const createPublications = (): Publication[] => [
  ...createNews().map(toPublication('new')),
  ...createEvents().map(toPublication('event')),
  ...createOffers().map(toPublication('offer')),
];

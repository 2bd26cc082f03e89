/*
 * Supplies the Russian texts for the brand section: news, dealers, contacts and requests. Taking
 * the type from the English object lets one set of keys serve both languages.
 */
import type { arvel as english } from '../en/arvel';
import type { TextsLike } from '../shape';

/**
 * The key arvel reads «Новости», the same as titles.news. askQuestionArvel addresses the
 * manufacturer, while titles.askQuestion is a general heading.
 */
export const arvel: TextsLike<typeof english> = {
  arvel: 'Новости',
  feedbackForm: 'Форма обратной связи',
  ourContacts: 'Связаться с брендом',
  askQuestionArvel: 'Вопрос производителю',
  scheduleTestdrive: 'Записаться на тест-драйв',
  scheduleService: 'Запись на сервис',
  indicators: 'Индикаторы',
  checkActualEvents: 'Смотреть актуальные события',
  orderCall: 'Заказать звонок',
  sendRequest: 'Отправить заявку',
  choseDealer: 'Выбрать дилера',
  contactDealer: 'Связаться с дилером',
  search: 'Поиск',
  chooseCity: 'Введите город или название дилера',
  goToWebsite: 'Перейти на сайт',
  dealerPromos: 'Акции дилеров',
  titles: {
    news: 'Новости',
    events: 'Мероприятия',
    offers: 'Акции и предложения',
    buy: 'Купить',
    aboutBrand: 'О бренде',
    askQuestion: 'Задать вопрос',
    brandHistory: 'История бренда',
    useful: 'Полезное',
  },
  menu: {
    mediaAbout: 'СМИ о нас',
    contacts: 'Контакты',
  },
};

import { localizedStrings } from './localizedStrings';

const english = {
  showPassword: 'Show the password',
  hidePassword: 'Hide the password',
  clear: 'Clear',
  copy: 'Copy',
  loading: 'Loading',
  steps: 'Steps completed',
  stories: 'Stories',
  showAsList: 'Show as a list',
  showAsCards: 'Show as cards',
  recountCars: 'Count the cars again',
  controlThisCar: 'Control this car',
  likeSlide: 'Like',
  dislikeSlide: 'Dislike',
};

const texts: Record<string, typeof english> = {
  en: english,
  ru: {
    showPassword: 'Показать пароль',
    hidePassword: 'Скрыть пароль',
    clear: 'Очистить',
    copy: 'Скопировать',
    loading: 'Загрузка',
    steps: 'Пройдено шагов',
    stories: 'Истории',
    showAsList: 'Показать списком',
    showAsCards: 'Показать карточками',
    recountCars: 'Пересчитать автомобили',
    controlThisCar: 'Управлять этим автомобилем',
    likeSlide: 'Нравится',
    dislikeSlide: 'Не нравится',
  },
};

/** Names of controls that show only a glyph, for screen readers; never drawn, so apart from the text tables. */
export const getScreenReaderTexts = () => texts[localizedStrings.getLanguage()] ?? english;

/*
 * Russian texts shared across the app: general buttons, validation messages, the warning before
 * opening a link, the request for camera access and the theme settings. Most validation messages
 * take one value as `{0}`, which is a limit, a date or a name depending on the message.
 */
import type { system as english } from '../en/system';
import type { TextsLike } from '../shape';

/**
 * The limits are worded as inclusive: with 8, `invalidMinLengthFormat` says «не меньше 8», so 8
 * characters must pass. `invalidStartDate` likewise allows the date in `{0}` itself, and so does
 * `invalidEndDate`. `passwordRule` has its numbers written into the text, so it must be edited
 * whenever the password check changes.
 */
export const system: TextsLike<typeof english> = {
  back: 'Вернуться назад',
  close: 'Закрыть',
  change: 'Изменить',
  openSettings: 'Открыть настройки приложения',
  validation: {
    passwordRule: '8 латинских символов, 1 прописная, заглавная буквы, 1 цифра',
    invalidMailFormat: 'Неверный формат почты',
    invalidPhoneFormat: 'Неверный формат телефона',
    invalidVinFormat: 'Неверный формат идентификационный номер автомобиля',
    invalidMinLengthFormat: 'Количество символов должно быть не меньше {0}',
    invalidLengthFormat: 'Значение должно содержать {0} символов',
    invalidMaxLengthFormat: 'Количество символов должно быть не больше {0}',
    requiredString: 'Поле {0} является обязательным',
    requiredArray: 'Пожалуйста, выберите как минимум 1 {0}',
    max: 'Значение не должно превышать {0}',
    invalidStartDate: 'Указанная дата не может быть позднее {0}',
    invalidEndDate: 'Указанная дата не может быть раньше {0}',
    maxCount: 'Выбранное количество элементов не должно превышать {0}',
    invalidImages: 'Выбранные изображения не прошли валидацию',
    limitFiles: 'Прикрепить можно не более {0} файлов',
    invalidLinkFormat: 'Неверный формат ссылки',
  },
  input: {
    enterText: 'Введите текст...',
  },
  linksGuard: {
    cannotOpen: 'Не удается перейти по данной ссылке',
    areYouSure: 'Вы действительно хотите перейти по данной ссылке?',
  },
  guards: {
    camera: {
      text: 'Для публикации фото и видео в сообществе, сканирования QR-кодов, а также добавления изображений документов вашего автомобиля, приложению необходим доступ к камере',
      button: 'Предоставить доступ к камере',
    },
  },
  themeConfig: {
    title: 'Выбор темы',
    settings: 'Настройки темы',
    darkMode: 'Темная тема',
    lightMode: 'Светлая тема',
    systemMode: 'Как в настройках телефона',
  },
  effectsTheme: {
    style: 'Стиль темы',
    neon: 'Неон',
    simple: 'Без эффектов',
  },
};

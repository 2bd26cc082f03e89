/*
 * Supplies the Russian texts for reserving a car, including the prepayment, the program terms and
 * the note on the maximum price.
 */
import type { checkout as english } from '../en/checkout';
import type { TextsLike } from '../shape';

/**
 * press ends with a space because familiar continues its sentence. The price prompt takes three
 * values, the third being the year, so 2020 gives «2020 года выпуска».
 */
export const checkout: TextsLike<typeof english> = {
  title: 'Резервирование автомобиля',
  benefitLabel: 'Выбор выгоды за предзаказ',
  city: 'Город',
  dealership: 'Дилерский центр',
  dealershipAddress: 'Адрес дилерского центра',
  confirmButton: 'Продолжить резервирование',
  car: 'Автомобиль',
  viewConditions: 'Посмотреть условия',
  prepaymentAmount: 'Сумма предоплаты',
  termsRules: {
    titleReferralFile: 'Реферальная программа Z-Aziv',
    titleBonuseslFile: 'Правила бонусной программы',
    press: 'Нажимая на кнопку, вы соглашаетесь ',
    familiar: 'с условиями реферальной программы',
    activeReferral: 'Вы участвуете в реферальной программе',
    activeBonuses: 'Вы участвуете в бонусной программе',
  },
  pricePrompt: {
    prompt:
      'Указана максимальная цена перепродажи на автомобиль {0} {1} {2} года выпуска, без учета дополнительного оборудования или иных услуг.',
  },
};

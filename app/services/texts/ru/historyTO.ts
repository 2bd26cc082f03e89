/*
 * Russian texts for the maintenance history of a car: past and coming maintenance, its works and
 * costs, and the reminder about the guarantee. Several texts combine an age or a date with a
 * mileage, as `{0}` and `{1}`.
 */
import type { historyTO as english } from '../en/historyTO';
import type { TextsLike } from '../shape';

export const historyTO: TextsLike<typeof english> = {
  title: 'История ТО',
  maintenanceShort: 'ТО',
  timeHasCome: 'Пора на ТО',
  yourCarAge: 'Вашему авто {0}',
  ageBecomeForms: ['исполнился', 'исполнилось'],
  onUsage: 'Когда авто будет {0} или на {1}\u00a0км пробега',
  pickMaintenanceSet: 'Пожалуйста, выберите регламент ТО, который вы хотите посмотреть',
  carUsage: 'Эксплуатация авто',
  doNotBeLate:
    'ТО надо пройти до {0} или до {1} км пробега. Если опоздать или пропустить его, то продление гарантии будет недоступно',
  nextMaintenance: 'Следующее ТО',
  workPlan: 'План работ',
  reminderTitle: 'Напоминание',
  reminderText:
    'Гарантийный ремонт выполняется, если автомобиль эксплуатируют и обслуживают так, как указано в Руководстве по эксплуатации.\n\nРемонт и техническое обслуживание нужно проводить только у официального дилера.\n\nДополнительная техническая поддержка сохраняется, если все ТО пройдены у дилера вовремя и без пропусков.',
  carriedOut: 'Проведено',
  serviceAddress: 'Адрес сервиса',
  totalCost: 'Общая стоимость',
  car: 'Автомобиль',
  onCompletedUsage: 'Возраст авто {0}, пробег {1}\u00a0км',
  forNextMaintenance: 'На следующее ТО до',
  completedWorks: 'Выполненные работы',
  materials: 'Материалы',
  dependsOn: 'Смотря что наступит раньше',
  calculateTOCost: 'Рассчитать стоимость ТО',
  upcoming: 'Предстоит',
  remind: 'Напоминаем -',
  noMaintenanceMark: 'Отметка о прохождении ТО отсуствует',
  workType: {
    check: 'Проверка',
    replace: 'Замена',
  },
};

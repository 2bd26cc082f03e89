/*
 * Lists the reasons for a problem report, each with an id and a text, ending with one for anything
 * else.
 */
import type { ProblemReason } from '@/api/telematics/SupportTelematicsApi';

export const problemReasons: ProblemReason[] = [
  { id: 'reason-commands', name: 'Автомобиль не выполняет команды' },
  { id: 'reason-state', name: 'Неверные данные об автомобиле' },
  { id: 'reason-location', name: 'Не определяется местоположение' },
  { id: 'reason-schedule', name: 'Не срабатывает расписание' },
  { id: 'reason-other', name: 'Другое' },
];

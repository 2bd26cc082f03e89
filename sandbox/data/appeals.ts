/*
 * Supplies the appeals that a sandbox starts with and the subject trees to choose from when
 * writing one. Short seed rows are expanded by createAppeals into full records with replies and
 * rating prompts, while toDirections turns nested objects into numbered directions, types and
 * reasons. The numbers come from positions, so the order of seeds and of tree keys is part of the
 * data.
 */
import type { LSAppeal, LSAppealMessage } from '@/api/garage/appealRecords';
import type { FeedbackDirection } from '@/api/sales/requestRecords';
import type { AppealHistoryResponse } from '@/api/users/appealRecords';

import type { BrandCode } from './brands';
import { OWNER_ID } from './users';

export interface Appeal extends LSAppeal {
  userId: string;
  /**
   * Control routes append to this list and number a new row by its length, so rows should stay in
   * order and none should be removed.
   */
  replies: LSAppealMessage[];
  /** Rating requests of the users service, newest first. */
  history: (AppealHistoryResponse & { comment?: string })[];
  /** The client's reactions to the result. */
  verdicts: { kind: 'confirmed' | 'reopened'; comment: string; rating?: number }[];
}

export const appealStatuses = { open: 1, inWork: 2, considered: 3, completed: 4, cancelled: 5 } as const;

/** Ids start at 1 in every branch, so an id kept from another branch refers to something else. */
const toDirections = (tree: Record<string, Record<string, string[]>>): FeedbackDirection[] =>
  Object.entries(tree).map(([direction, types], directionIndex) => ({
    DirectionId: directionIndex + 1,
    Descr: direction,
    FeedbackTypeList: Object.entries(types).map(([type, reasons], typeIndex) => ({
      TypeId: typeIndex + 1,
      Descr: type,
      IsReasonReqired: reasons.length > 0,
      FeedbackReasonList: reasons.map((Descr, index) => ({ ReasonId: index + 1, Descr })),
    })),
  }));

/**
 * Reordering or inserting an entry changes the ids after it. "Жалоба" has TypeId 1 and reasons 1
 * to 3; "Благодарность" has TypeId 2 and an empty list, so it needs no reason.
 */
export const appealSubjects = toDirections({
  Сервис: { Жалоба: ['Качество ремонта', 'Сроки ремонта', 'Стоимость работ'], Благодарность: [] },
  Продажи: { Претензия: ['Срок поставки', 'Комплектация'], Консультация: [] },
  Запчасти: { Наличие: ['Деталь под заказ'] },
});

/**
 * The Record type demands a tree for every brand code, so a new brand does not compile until it
 * gets one here.
 */
export const questionSubjects: Record<BrandCode, FeedbackDirection[]> = {
  301: toDirections({
    Гарантия: { Условия: ['Кузов', 'Двигатель'], 'Отказ в ремонте': [] },
    Автомобиль: { Эксплуатация: [], Мультимедиа: ['Обновление', 'Навигация'] },
  }),
  302: toDirections({
    Покупка: { Кредит: [], Обмен: ['Оценка', 'Документы'] },
    Владение: { 'Зарядка и топливо': [] },
  }),
  340: toDirections({ 'Общие вопросы': { Вопрос: [] } }),
};

/** One hour more, so that the age is at least `days` whole days. */
const daysAgo = (days: number) => new Date(Date.now() - (days * 24 + 1) * 3_600_000).toISOString();

/**
 * The age is in days. A prompt without the second element has not been answered.
 */
type Prompt = [age: number, answered?: Pick<AppealHistoryResponse, 'answer' | 'rating'>];

const { open, inWork, considered, completed, cancelled } = appealStatuses;

/** Numbered from 9001. Prompts are listed oldest first. */
const seeds: [status: number, text: string, more?: { prompts?: Prompt[]; IsReopened?: true }][] = [
  [open, 'После замены колодок скрипят тормоза.'],
  [inWork, 'Машина стоит в сервисе вторую неделю.'],
  [considered, 'В счёте есть работы, о которых мы не договаривались.'],
  [completed, 'После ТО не сбросили напоминание о сервисе.'],
  [
    completed,
    'Машину выдали на день позже обещанного.',
    { prompts: [[9, { answer: 'not_contacted' }], [3]] },
  ],
  [completed, 'Диагностика стоила дороже, чем в прайсе.', { prompts: [[4]] }],
  [
    completed,
    'После ремонта в салоне остались следы масла.',
    { prompts: [[12, { answer: 'contacted_ok', rating: 5 }]] },
  ],
  [cancelled, 'Не назвали срок готовности автомобиля.'],
  [
    completed,
    'Дважды взяли плату за мойку.',
    { IsReopened: true, prompts: [[20, { answer: 'contacted_not_ok' }]] },
  ],
];

/**
 * Taken from the start, so a single reply is the first text and the second appears only on
 * completed appeals.
 */
const replyTexts = ['Здравствуйте! Мы приняли обращение в работу.', 'Мы всё исправили и приносим извинения.'];

/**
 * Builds new records on each call, so changes to one set do not leak into the next, and prompt
 * ages count from the moment of the call.
 */
export const createAppeals = (): Appeal[] =>
  seeds.map(([StatusId, MessageText, { prompts = [], IsReopened = false } = {}], index) => {
    // The fifth seed has index 4 and becomes 9005. Its prompts, 9 and 3 days old, get the ids
    // prompt-9005-1 and prompt-9005-2, and the reversal then puts the newer one first. The
    // answered one was updated a day after its creation, 8 days ago.
    const FeedbackId = 9001 + index;
    // Open appeals have no replies, completed ones two and the others one. The fallback must be ??
    // because || would turn the 0 of open appeals into 1.
    const replyCount = { [open]: 0, [completed]: 2 }[StatusId] ?? 1;
    return {
      userId: OWNER_ID,
      FeedbackId,
      StatusId,
      IsReopened,
      MessageText,
      DealerDescr: 'Арвел Центр Север',
      VersionDescr: 'ARVEL X12',
      FeedbackDirectionDescr: 'Сервис',
      FeedbackTypeDescr: 'Жалоба',
      FeedbackReasonDescr: ['Качество ремонта', 'Сроки ремонта', 'Стоимость работ'][index % 3],
      replies: replyTexts.slice(0, replyCount).map((Descr, row) => ({ RowId: row + 1, Descr })),
      history: prompts
        .map(([age, answered], place) => ({
          id: `prompt-${FeedbackId}-${place + 1}`,
          appealId: String(FeedbackId),
          messageId: place + 1,
          createdAt: daysAgo(age),
          updatedAt: daysAgo(answered ? age - 1 : age),
          ...answered,
        }))
        .reverse(),
      verdicts: [],
    };
  });

import { differenceInDays } from 'date-fns/differenceInDays';
import { ru } from 'date-fns/locale/ru';

import type { LSAppeal } from '@/api/garage/appealRecords';
import type { AppealHistoryResponse } from '@/api/users/appealRecords';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { formatDate } from '@/services/utils/dates';

import { canRateAppeal } from './AppealsStatus';

const RATING_DAYS = 3;

export interface DisplayedHistoryPoint extends AppealHistoryResponse {
  /** Date headings. Set only for the first message of each day, otherwise empty. */
  titleMessageDate: string;
  titleAnswerDate: string;
}

/** Input and output are sorted newest first. Dates are always in Russian. */
export function getAppealsHistoryWithTitleDate(
  points: readonly AppealHistoryResponse[],
): DisplayedHistoryPoint[] {
  let lastTitle = '';
  const takeTitle = (moment: string) => {
    const title = formatDate(moment, 'dd MMMM', ru) || lastTitle;
    if (title === lastTitle) return '';
    lastTitle = title;
    return title;
  };
  return [...points]
    .reverse()
    .map((point) => ({
      ...point,
      titleMessageDate: takeTitle(point.createdAt),
      titleAnswerDate: takeTitle(point.updatedAt),
    }))
    .reverse();
}

export function getMasterMessageText(appeal: LSAppeal): string {
  const { askQuestion, carService, checkout, community } = localizedStrings;
  const facts = [
    [carService.dealer, appeal.DealerDescr],
    [checkout.car, appeal.VersionDescr],
    [askQuestion.direction, appeal.FeedbackDirectionDescr],
    [askQuestion.type, appeal.FeedbackTypeDescr],
    [askQuestion.reason, appeal.FeedbackReasonDescr],
  ];
  const lines = facts.map(([label, value]) => (value ? `${label}: ${value}\n` : ''));
  return lines.join('') + (appeal.MessageText ? `\n${community.yourComment}: ${appeal.MessageText}` : '');
}

/** Returns the `messageId` for a new request for a rating, or undefined if none is due. */
export function getDuePrompt(appeal: LSAppeal, points: readonly AppealHistoryResponse[]): number | undefined {
  const [newest] = points;
  const isDue = canRateAppeal(appeal) && (!newest || (!!newest.answer && !newest.rating));
  return isDue ? points.length + 1 : undefined;
}

export const isRatingWindowOpen = ({ createdAt }: AppealHistoryResponse, canRate: boolean) =>
  !(canRate && differenceInDays(Date.now(), Date.parse(createdAt)) > RATING_DAYS);

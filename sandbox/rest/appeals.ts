/*
 * Shared lookups for appeals: they find the caller's own appeals, check the chosen subject and
 * find a dealer for a brand. Where a single entry is needed and none fits, the lookup ends in a
 * refusal instead of an empty result.
 */
import type { FeedbackDirection } from '@/api/sales/requestRecords';

import type { Appeal } from '../data/appeals';
import { refuse, refuseWithStatus200 } from '../Refusal';
import type { RestCall } from './routing/handler';

export const decline = (ErrorInfo: string) => refuseWithStatus200({ ErrorInfo });

export const listAppeals = ({ world, user }: RestCall) =>
  world.appeals.filter(({ userId }) => userId === user?.id);

/**
 * Searches the caller's own appeals, so another user's number gives the same 404 as an unknown
 * one.
 */
export const findAppeal = (call: RestCall, id = call.query.get('fid')): Appeal =>
  listAppeals(call).find(({ FeedbackId }) => FeedbackId === Number(id)) ??
  refuse(404, 'not_found', 'Обращение не найдено');

/**
 * Each id is looked up inside the entry found before it. The reason may be missing or 0 unless the
 * type requires one, but a nonzero number that isn't in the type's list is declined.
 */
export function readSubject(directions: FeedbackDirection[], ...[directionId, typeId, reasonId]: unknown[]) {
  const direction = directions.find(({ DirectionId }) => DirectionId === Number(directionId));
  const type = direction?.FeedbackTypeList?.find(({ TypeId }) => TypeId === Number(typeId));
  const reason = type?.FeedbackReasonList?.find(({ ReasonId }) => ReasonId === Number(reasonId));
  if (!direction || !type || (!reason && (type.IsReasonReqired || Number(reasonId))))
    return decline('Неверная тема обращения');
  return {
    FeedbackDirectionDescr: direction.Descr,
    FeedbackTypeDescr: type.Descr,
    FeedbackReasonDescr: reason?.Descr,
  };
}

export const findDealer = ({ world }: RestCall, pointId: unknown, brandId: number) =>
  world.dealers.find(
    (dealer) => dealer.pointId === Number(pointId) && dealer.brandIds.some((id) => id === brandId),
  ) ?? decline('Дилер не работает с этой маркой');

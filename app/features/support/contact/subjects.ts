import type { LSFeedbackSetData } from '@/api/garage/appealRecords';
import type { FeedbackDirection } from '@/api/sales/requestRecords';

import { usePick } from './usePick';

/** Converts the dealer system's flat lists to the nested format of the manufacturer's lists. */
export const nestFeedbackSet = (set: LSFeedbackSetData | undefined): FeedbackDirection[] =>
  (set?.FeedbackDirectionList ?? []).map((direction) => ({
    ...direction,
    FeedbackTypeList: set?.FeedbackTypeList?.filter((type) => type.DirectionId === direction.DirectionId).map(
      (type) => ({
        ...type,
        IsReasonReqired: true,
        FeedbackReasonList: set.FeedbackReasonList?.filter(
          (reason) => reason.DirectionId === type.DirectionId && reason.TypeId === type.TypeId,
        ),
      }),
    ),
  }));

/**
 * Direction, type and reason of a message. Ids are unique only within their parent, so a new `scope`, direction or
 * type clears the choices below it.
 */
export function useSubject(directions: readonly FeedbackDirection[] = [], scope = '') {
  const direction = usePick(
    directions.map((entry) => ({ id: entry.DirectionId, name: entry.Descr, types: entry.FeedbackTypeList })),
    scope,
  );
  const type = usePick(
    (direction.picked?.types ?? []).map((entry) => ({
      id: entry.TypeId,
      name: entry.Descr,
      reasons: entry.IsReasonReqired ? entry.FeedbackReasonList : [],
    })),
    `${scope}/${direction.picked?.id}`,
  );
  const reason = usePick(
    (type.picked?.reasons ?? []).map((entry) => ({ id: entry.ReasonId, name: entry.Descr })),
    `${scope}/${direction.picked?.id}/${type.picked?.id}`,
  );

  const ids =
    direction.picked && type.picked && (reason.picked || reason.options.length === 0)
      ? { directionId: direction.picked.id, typeId: type.picked.id, reasonId: reason.picked?.id }
      : undefined;
  /** `ids` is undefined until the subject is complete. */
  return { direction, type, reason, ids };
}

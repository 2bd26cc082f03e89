/*
 * Lets users send appeals to a dealer, read the replies, and confirm or reopen a completed appeal.
 * A new appeal is open; once completed, it can be confirmed, which is final, or reopened, which
 * puts it back in work. Both outcomes are added to its verdicts. Clients receive an appeal through
 * toMasterMessage, and its replies through an operation of their own.
 */
import { DefaultApi as GarageApi } from '@/api/garage/DefaultApi';

import { type Appeal, appealStatuses, appealSubjects } from '../../../data/appeals';
import { refuse } from '../../../Refusal';
import { decline, findAppeal, findDealer, listAppeals, readSubject } from '../../appeals';
import { describeCar, findDealerCar } from '../../dealerCars';
import { handlersFor, type RestCall } from '../../routing/handler';

/**
 * Leaves out the fields that are not meant for the client and copies the rest. A new internal
 * field of Appeal must be named here too, or it will be sent.
 */
const toMasterMessage = ({ userId: _, replies: _r, history: _h, verdicts: _v, ...message }: Appeal) =>
  message;

/** The body must be a JSON string: plain text and objects are rejected. */
function readComment({ body }: RestCall): string {
  if (typeof body !== 'string') return refuse(400, 'bad_request', 'The body must be a JSON string.');
  return body;
}

/**
 * Guards both verdicts. Confirming leaves StatusId at completed, so the second check is what stops
 * another verdict. A reopened verdict does not block: after the appeal is completed again, it can
 * be reopened once more.
 */
function findCompleted(call: RestCall): Appeal {
  const appeal = findAppeal(call);
  if (appeal.StatusId !== appealStatuses.completed) decline('Обращение ещё в работе');
  if (appeal.verdicts.some(({ kind }) => kind === 'confirmed')) decline('Обращение уже закрыто');
  return appeal;
}

/**
 * Flattened once at load. Each type takes its DirectionId along, as the nesting that showed it is
 * lost.
 */
const types = appealSubjects.flatMap(({ DirectionId, FeedbackTypeList }) =>
  (FeedbackTypeList ?? []).map((type) => ({ DirectionId, ...type })),
);

export const handlers = handlersFor(GarageApi, {
  // The three flat lists are tied together by ids: a reason belongs to the type with the same
  // DirectionId and TypeId.
  v1FeedbackSetDataGetFeedbackSetDataGet: () => ({
    FeedbackDirectionList: appealSubjects.map(({ DirectionId, Descr }) => ({ DirectionId, Descr })),
    FeedbackTypeList: types.map(({ DirectionId, TypeId, Descr }) => ({ DirectionId, TypeId, Descr })),
    FeedbackReasonList: types.flatMap(({ DirectionId, TypeId, FeedbackReasonList }) =>
      (FeedbackReasonList ?? []).map((reason) => ({ DirectionId, TypeId, ...reason })),
    ),
  }),
  v1MasterMessageListGet: (call) => listAppeals(call).map(toMasterMessage),
  v1MasterMessageGet: (call) => toMasterMessage(findAppeal(call)),
  v1SubMessageListGet: (call) => findAppeal(call).replies,
  v1MasterMessageNewMessagePost: (call) => {
    const { world, user, query } = call;
    const MessageText = readComment(call);
    const car = findDealerCar(world, user, query.get('carid')) ?? decline('Автомобиль не найден');
    // The order counts, because the values are passed to readSubject by position.
    const subject = ['directionId', 'mainRequestTypeId', 'subRequestTypeId'].map((key) => query.get(key));
    // Takes the highest number plus one, not the length, so gaps do no harm: 3 and 7 give 8.
    const FeedbackId = Math.max(...world.appeals.map((appeal) => appeal.FeedbackId)) + 1;
    // The appeal is built before unshift runs, so a refusal by findDealer or readSubject leaves
    // the list as it was.
    world.appeals.unshift({
      userId: call.requireUser().id,
      FeedbackId,
      StatusId: appealStatuses.open,
      IsReopened: false,
      MessageText,
      DealerDescr: findDealer(call, query.get('dealerPointId'), car.brandId).name,
      VersionDescr: describeCar(car),
      ...readSubject(appealSubjects, ...subject),
      replies: [],
      history: [],
      verdicts: [],
    });
    return { UserInfo: `Обращение №${FeedbackId} создано` };
  },
  v1ConfirmFeedbackPost: (call) => {
    // Without a rating in the query this gives 0, since Number(null) is 0.
    const verdict = { comment: readComment(call), rating: Number(call.query.get('rating')) };
    findCompleted(call).verdicts.push({ kind: 'confirmed', ...verdict });
    return { UserInfo: 'Обращение закрыто' };
  },
  v1ReopenFeedbackPost: (call) => {
    const comment = readComment(call);
    const appeal = findCompleted(call);
    appeal.verdicts.push({ kind: 'reopened', comment });
    // Once the status is no longer completed, findCompleted declines further verdicts until the
    // work is done again.
    Object.assign(appeal, { StatusId: appealStatuses.inWork, IsReopened: true });
    return { UserInfo: 'Обращение возвращено в работу' };
  },
});

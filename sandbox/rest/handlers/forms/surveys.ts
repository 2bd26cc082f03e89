/*
 * Handles custom surveys by invitation, dealer surveys about a visit or a purchase, and the rating
 * of the app. All of them store their answers through complete, in one list. A custom survey is
 * open while it has an invitation and no answer, whereas a dealer survey depends on a field of the
 * visit or car, which the handler changes when it accepts the answers. The prefixes csi-, ssi- and
 * nps- keep the ids of the other kinds apart.
 */
import type { CsiFormDto, DealerSurveyResponse, SsiFormDto } from '@/api/forms/dealerSurveyRecords';
import { HandlerFormsApi } from '@/api/forms/HandlerFormsApi';
import { type NpsFormDto, NPSFormsApi } from '@/api/forms/NPSFormsApi';
import type { CustomSurveyDto } from '@/api/forms/surveyRecords';
import { SurveysApi } from '@/api/forms/SurveysApi';

import { SurveyState } from '../../../data/service/service';
import { earlierSurveyAnswers, type SurveyAnswer } from '../../../data/surveys';
import { refuse } from '../../../Refusal';
import { findDealerCar, findDealerVisit } from '../../dealerCars';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { listOwn } from '../../listOwn';
import { handlersFor, openToGuests, paginate, type RestCall } from '../../routing/handler';

const TAKEN: DealerSurveyResponse = { userInfo: 'Спасибо! Ваши ответы переданы дилеру.' };
const NOT_OPEN: DealerSurveyResponse = { errorInfo: 'Анкета уже заполнена или недоступна.' };

/**
 * Combines both sources in a new array, so neither is changed. Stored answers come before the
 * fixed earlier ones.
 */
const findAnswers = (call: RestCall) => listOwn(call, [...call.world.surveyAnswers, ...earlierSurveyAnswers]);

/**
 * An answer to a custom survey carries the id of the survey itself, which is what makes this
 * comparison work. Earlier answers close an invitation as well.
 */
function findOpenSurveys(call: RestCall) {
  const user = call.requireUser();
  const answered = findAnswers(call).map(({ id }) => id);
  return call.world.surveyInvitations
    .filter(({ userId, surveyId }) => userId === user.id && !answered.includes(surveyId))
    .map(({ surveyId }) => findOrRefuse(call.world.surveys, surveyId));
}

/**
 * Adds the answer at the front, so the newest is listed first. The request body is kept whole as
 * the answers, whatever its form.
 */
function complete(call: RestCall, { id, type, name }: Pick<SurveyAnswer, 'id' | 'type' | 'name'>) {
  const createdAt = new Date().toISOString();
  call.world.surveyAnswers.unshift({
    userId: call.requireUser().id,
    id,
    type,
    name,
    createdAt,
    answers: call.body,
  });
}

const customHandlers = handlersFor(SurveysApi, {
  customSurveyControllerGetOpen: (call) =>
    findOpenSurveys(call).map(({ id, type, name }) => ({ id, type, name, triggerType: 'date' })),
  customSurveyControllerGetClosed: (call) =>
    paginate(
      findAnswers(call).map(({ id, type, name, createdAt }) => ({ id, type, name, createdAt })),
      call.query,
    ),
  customSurveyControllerGetOne: ({ world, params }) => findOrRefuse(world.surveys, params.id),
  customSurveyControllerSave: (call) => {
    const { id } = readRecord<CustomSurveyDto>(call.body);
    // A survey that is already answered is no longer in this list, so it cannot be saved twice.
    const survey = findOpenSurveys(call).find((open) => open.id === id);
    if (!survey) return refuse(400, 'bad_request', 'The survey is not open to the user.');
    complete(call, survey);
  },
});

/** Errors of the dealer system have status 200. */
const dealerHandlers = handlersFor(HandlerFormsApi, {
  handlerFormControllerCsiHandler: (call) => {
    const { wid } = readRecord<CsiFormDto>(call.body);
    const visit = findDealerVisit(call.world, call.user, String(wid));
    // A visit that is not found gives undefined here and gets the same answer as one whose survey
    // is not open.
    if (visit?.CsiStatusId !== SurveyState.open) return NOT_OPEN;
    // From now on the same visit ends in NOT_OPEN, so its survey is accepted once.
    visit.CsiStatusId = SurveyState.passed;
    complete(call, { id: `csi-${wid}`, type: 'csi', name: '' });
    return TAKEN;
  },
  handlerFormControllerSsiHandler: (call) => {
    const { did } = readRecord<SsiFormDto>(call.body);
    const car = findDealerCar(call.world, call.user, String(did));
    if (!car?.hasPurchaseSurvey) return NOT_OPEN;
    // Closes the survey for this car in the same way as the status does for a visit.
    car.hasPurchaseSurvey = false;
    complete(call, { id: `ssi-${did}`, type: 'ssi', name: '' });
    return TAKEN;
  },
});

const appHandlers = handlersFor(NPSFormsApi, {
  npsFormControllerCreate: openToGuests((call) => {
    const { gradeNps } = readRecord<NpsFormDto>(call.body);
    // The type is checked, not the truth of the value, so a grade of 0 is accepted and the text
    // "9" is refused.
    if (typeof gradeNps !== 'number') return refuse(400, 'bad_request', 'gradeNps must be a number.');
    // A guest's grade is checked but not stored, because an answer needs a user.
    if (!call.user) return;
    // The number is the count of stored answers of every kind: after three of them the id is
    // nps-3. It stays unique as long as answers are only added.
    complete(call, { id: `nps-${call.world.surveyAnswers.length}`, type: 'nps', name: 'Опрос о приложении' });
  }),
});

export const handlers = { ...customHandlers, ...dealerHandlers, ...appHandlers };

/*
 * Offers surveys to invited users and stores their answers. A survey is open while the user has an
 * invitation and no stored answer to it. The invitation itself is never marked, so storing the
 * answer is what moves a survey from the open list to the closed one.
 */
import type { CustomSurveyDto } from '@/api/forms/surveyRecords';
import { SurveysApi } from '@/api/forms/SurveysApi';

import { refuse } from '../../Refusal';
import { findOrRefuse, readRecord } from '../findOrRefuse';
import { handlersFor, paginate, type RestCall } from '../handler';

const findAnswers = ({ world, requireUser }: RestCall) => {
  const { id } = requireUser();
  return world.surveyAnswers.filter(({ userId }) => userId === id);
};

function findOpenSurveys(call: RestCall) {
  const user = call.requireUser();
  const answered = findAnswers(call).map(({ surveyId }) => surveyId);
  // An invitation must name an existing survey: an unknown id refuses the whole request instead of
  // being skipped.
  return call.world.surveyInvitations
    .filter(({ userId, surveyId }) => userId === user.id && !answered.includes(surveyId))
    .map(({ surveyId }) => findOrRefuse(call.world.surveys, surveyId));
}

export const handlers = handlersFor(SurveysApi, {
  customSurveyControllerGetOpen: (call) =>
    findOpenSurveys(call).map(({ id, type, name }) => ({ id, type, name, triggerType: 'date' })),
  customSurveyControllerGetClosed: (call) => {
    // The name and type are read from the survey as it is now; only the time comes from the
    // answer.
    const closed = findAnswers(call).map(({ surveyId, createdAt }) => {
      const { id, type, name } = findOrRefuse(call.world.surveys, surveyId);
      return { id, type, name, createdAt };
    });
    return paginate(closed, call.query);
  },
  customSurveyControllerGetOne: ({ world, params }) => findOrRefuse(world.surveys, params.id),
  customSurveyControllerSave: (call) => {
    const { id, questions } = readRecord<CustomSurveyDto>(call.body);
    // Searching the open surveys, not all of them, turns away both users without an invitation and
    // second answers.
    const survey = findOpenSurveys(call).find((open) => open.id === id);
    if (!survey) return refuse(400, 'bad_request', 'The survey is not open to the user.');
    call.world.surveyAnswers.push({
      userId: call.requireUser().id,
      surveyId: survey.id,
      createdAt: new Date().toISOString(),
      questions,
    });
  },
});

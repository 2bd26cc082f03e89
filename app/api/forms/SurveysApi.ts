import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { ClosedSurvey, CustomSurvey, CustomSurveyDto, OpenSurvey } from './surveyRecords';

/** Surveys of the backend. Dealer surveys are in `HandlerFormsApi`. */
export class SurveysApi extends defineApi('SurveysApi', '/forms', {
  customSurveyControllerGetClosed: op<
    [pageTake?: number, pageSkip?: number],
    PagedListResponse<ClosedSurvey>
  >('GET', '/v1/surveys/closed', [query('page[take]'), query('page[skip]')], 'secured'),
  customSurveyControllerGetOne: op<[id: string], CustomSurvey>('GET', '/v1/surveys/{id}', [], 'secured'),
  customSurveyControllerGetOpen: op<[], OpenSurvey[]>('GET', '/v1/surveys/open', [], 'secured'),
  customSurveyControllerSave: op<[customSurveyDto: CustomSurveyDto]>(
    'POST',
    '/v1/surveys/save',
    [json('customSurveyDto', 'required')],
    'secured',
  ),
}) {}

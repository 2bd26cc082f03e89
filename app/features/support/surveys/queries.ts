/*
 * Holds the queries for the completed surveys, for one custom survey and for the two kinds of
 * dealer surveys. Responses for single surveys are converted inside the query function, so the
 * cache holds the processed form and screens do not repeat the work. The caller's options are
 * spread last and therefore override the defaults here.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';

import type { PagedListResponse } from '@/api/client/responses';
import type { ClosedSurvey } from '@/api/forms/surveyRecords';
import type { LSSurveyInfo } from '@/api/garage/surveyRecords';
import { SurveysApi } from '@/services/backend/registry/forms';
import { GarageApi } from '@/services/backend/registry/garage';
import { pagesOf } from '@/services/query/pagesOf';
import type { PagedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readRecord } from '@/services/query/responses';

import { getSurveysKeys } from '../openSurveys';
import { processQuestions, type ProcessedSurvey } from './custom/questionTree';
import { type LSSurvey, processLSSurvey } from './dealer/lsSurvey';

/**
 * Page size of the completed surveys.
 */
const CLOSED_TAKE = 10;
/**
 * In milliseconds: 15 * 60,000 = 900,000, or 15 minutes. Within that time a newly mounted screen
 * uses the cached survey without a new request.
 */
const DEALER_SURVEYS_STAY_FRESH = 15 * 60_000;

/**
 * Uses the key from getSurveysKeys, which the sending of a dealer survey also lists among its
 * refreshes, so keep both on the same helper.
 */
export const useGetSurveysClosedQuery = (options?: PagedQueryOverrides<PagedListResponse<ClosedSurvey>>) =>
  useInfiniteQuery({
    queryKey: getSurveysKeys('closed'),
    ...pagesOf((skip) => SurveysApi.customSurveyControllerGetClosed(CLOSED_TAKE, skip)),
    ...options,
  });

export const useGetSurveyQuery = (id: string, options?: QueryOverrides<ProcessedSurvey>) =>
  useQuery({
    queryKey: ['surveys', id || 'temporary'],
    // The fallback in the key affects just the cache entry, and the request still gets the id as
    // it is.
    queryFn: async (): Promise<ProcessedSurvey> => {
      const survey = readRecord(await SurveysApi.customSurveyControllerGetOne(id));
      // A survey without questions gets an empty list, so that both the result and
      // processQuestions have an array.
      const questions = survey.questions ?? [];
      return { ...survey, questions, nestedQuestionsRecord: processQuestions(questions) };
    },
    ...options,
  });

/** Returns null for an empty response: the dealer system has no survey. */
const readLSSurvey = (response: { data: LSSurveyInfo }) =>
  response.data ? processLSSurvey(readRecord(response)) : null;

/** CSI: questions about a service visit. */
export const useCSISurveyQuery = (workOrderId: number, options?: QueryOverrides<LSSurvey | null>) =>
  useQuery({
    queryKey: ['surveys', 'csi', workOrderId],
    // An absent survey must be null here, since React Query treats undefined from a query function
    // as a failure.
    queryFn: async () => readLSSurvey(await GarageApi.v1SurvayInfoListGet(workOrderId)),
    staleTime: DEALER_SURVEYS_STAY_FRESH,
    ...options,
  });

/** SSI: questions about the purchase of a car. */
export const useSSISurveyQuery = (lsCarId: number, options?: QueryOverrides<LSSurvey | null>) =>
  useQuery({
    queryKey: ['surveys', 'ssi', lsCarId],
    // Takes a car id, not a work order id. The 'ssi' part of the key keeps car 5 apart from work
    // order 5.
    queryFn: async () => readLSSurvey(await GarageApi.v1SurvayInfoSSIListGet(lsCarId)),
    staleTime: DEALER_SURVEYS_STAY_FRESH,
    ...options,
  });

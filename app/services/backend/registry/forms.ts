import { FeedbackFormsApi as FeedbackFormsApiClass } from '@/api/forms/FeedbackFormsApi';
import { HandlerFormsApi } from '@/api/forms/HandlerFormsApi';
import { NPSFormsApi as NPSFormsApiClass } from '@/api/forms/NPSFormsApi';
import { SurveysApi as SurveysApiClass } from '@/api/forms/SurveysApi';

import { createAuthorisedApi } from '../createApi';

export const NPSFormsApi = createAuthorisedApi(NPSFormsApiClass);
export const SurveyFormsApi = createAuthorisedApi(HandlerFormsApi);
export const SurveysApi = createAuthorisedApi(SurveysApiClass);
export const FeedbackFormsApi = createAuthorisedApi(FeedbackFormsApiClass);

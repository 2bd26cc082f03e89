/*
 * Gathers the API classes of the forms service; a new class must be added by hand.
 */
import { FeedbackFormsApi } from './FeedbackFormsApi';
import { HandlerFormsApi } from './HandlerFormsApi';
import { NPSFormsApi } from './NPSFormsApi';
import { SurveysApi } from './SurveysApi';

export const formsApis = [FeedbackFormsApi, HandlerFormsApi, NPSFormsApi, SurveysApi];

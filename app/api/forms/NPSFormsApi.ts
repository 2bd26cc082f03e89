/*
 * Describes the app rating form and the two operations on it: saving a form and finding forms by
 * criteria.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

import type {
  NpsFormDtoExpectedFuncEnum,
  NpsFormDtoFrequencyEnum,
  NpsFormDtoSourcesEnum,
} from './enumerations';

/**
 * Each name yields two required fields of `NpsFormDto`: `gradeMap` gives the number `gradeMap` and
 * the string `gradeMapText`. The eleven names therefore make 22 fields, and a new name adds two
 * more that callers must fill.
 */
type Grade =
  | 'gradeNps'
  | 'gradeDesign'
  | 'gradeSpeed'
  | 'gradeReg'
  | 'gradeDealer'
  | 'gradeStock'
  | 'gradeCommunity'
  | 'gradeMap'
  | 'gradeNews'
  | 'gradeDocs'
  | 'gradeGarage';

/** Ratings of the app's sections, each with a comment. */
export type NpsFormDto = Record<Grade, number> &
  Record<`${Grade}Text`, string> & {
    appVersion: string;
    deviceId: string;
    comment: string;
    sources: NpsFormDtoSourcesEnum[];
    expectedFunc: NpsFormDtoExpectedFuncEnum[];
    frequency: NpsFormDtoFrequencyEnum;
  };

/**
 * The search is a POST because its criteria travel as a JSON body.
 */
export class NPSFormsApi extends defineApi('NPSFormsApi', '/forms', {
  npsFormControllerCreate: op<[npsFormDto: NpsFormDto]>(
    'POST',
    '/v1/nps',
    [json('npsFormDto', 'required')],
    'secured',
  ),
  npsFormControllerFindBy: op<[npsFormFindDto: Record<string, unknown>]>('POST', '/v1/nps/find', [
    json('npsFormFindDto', 'required'),
  ]),
}) {}

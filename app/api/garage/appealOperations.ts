import { jsonText, op, query } from '@/api/client/operation';

import type { LSAppeal, LSAppealMessage, LSFeedbackSetData } from './appealRecords';
import type { LSCommandReply } from './clientRecords';
import type { LSSurveyInfo } from './surveyRecords';

/**
 * Appeals to dealers, and the dealers' surveys. `body` is the client's comment as a JSON string. `fid` is the
 * id of an appeal, `wid` of a work order, `did` of a car.
 */
export const appealOperations = {
  v1FeedbackSetDataGetFeedbackSetDataGet: op<[], LSFeedbackSetData>(
    'GET',
    '/v1/FeedbackSetData/GetFeedbackSetData',
  ),
  v1MasterMessageListGet: op<[year?: number], LSAppeal[]>('GET', '/v1/MasterMessageList', [query('year')]),
  v1MasterMessageGet: op<[fid?: number], LSAppeal>('GET', '/v1/MasterMessage', [query('fid')]),
  v1SubMessageListGet: op<[fid?: number], LSAppealMessage[]>('GET', '/v1/SubMessageList', [query('fid')]),
  v1MasterMessageNewMessagePost: op<
    [
      carid?: number,
      directionId?: number,
      mainRequestTypeId?: number,
      subRequestTypeId?: number,
      firstContactTypeId?: number,
      dealerPointId?: number,
      body?: string,
    ],
    LSCommandReply
  >('POST', '/v1/MasterMessage/NewMessage', [
    query('carid'),
    query('directionId'),
    query('mainRequestTypeId'),
    query('subRequestTypeId'),
    query('firstContactTypeId'),
    query('dealerPointId'),
    jsonText('body'),
  ]),
  v1ConfirmFeedbackPost: op<[fid?: number, rating?: number, body?: string], LSCommandReply | undefined>(
    'POST',
    '/v1/ConfirmFeedback',
    [query('fid'), query('rating'), jsonText('body')],
  ),
  v1ReopenFeedbackPost: op<[fid?: number, body?: string], LSCommandReply | undefined>(
    'POST',
    '/v1/ReopenFeedback',
    [query('fid'), jsonText('body')],
  ),
  v1SurvayInfoListGet: op<[wid?: number], LSSurveyInfo>('GET', '/v1/SurvayInfoList', [query('wid')]),
  v1SurvayInfoSSIListGet: op<[did?: number], LSSurveyInfo>('GET', '/v1/SurvayInfoSSIList', [query('did')]),
  v1MasterMessagePost: op<
    [carid?: number, ftid?: number, frid?: number, firstContactTypeId?: number, body?: string]
  >('POST', '/v1/MasterMessage', [
    query('carid'),
    query('ftid'),
    query('frid'),
    query('firstContactTypeId'),
    jsonText('body'),
  ]),
  v1SubMessagePost: op<[fid?: number, body?: string]>('POST', '/v1/SubMessage', [
    query('fid'),
    jsonText('body'),
  ]),
  v1FeedbackTypeListGet: op('GET', '/v1/FeedbackTypeList'),
  v1FeedbackReasonListGet: op('GET', '/v1/FeedbackReasonList'),
  v1SurvayInfoListPost: op<[wid?: number, hid?: string, ad?: string, ctid?: number, pad?: string]>(
    'POST',
    '/v1/SurvayInfoList',
    [query('wid'), query('hid'), query('ad'), query('ctid'), query('pad')],
  ),
  v1SurvayInfoSSIListPost: op<
    [did?: number, hid?: string, pad?: string, ad?: string, ctid?: number, ip?: string]
  >('POST', '/v1/SurvayInfoSSIList', [
    query('did'),
    query('hid'),
    query('pad'),
    query('ad'),
    query('ctid'),
    query('ip'),
  ]),
  v1ClientSurveyGetClientSurvayGet: op('GET', '/v1/ClientSurvey/GetClientSurvay'),
  v1ClientSurveySetClientSurvayResultPost: op<[sid: number, oid: number, ctid: number]>(
    'POST',
    '/v1/ClientSurvey/SetClientSurvayResult',
    [query('sid', 'required'), query('oid', 'required'), query('ctid', 'required')],
  ),
};

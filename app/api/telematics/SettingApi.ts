import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

import type { SendSettingDtoCodeEnum } from './enumerations';
import type { SendSettingDto, UnitSetting } from './settingRecords';

/** Settings of Zavoz units. A unit applies new settings with a delay. */
export class SettingApi extends defineApi('SettingApi', '/telematics', {
  /** Settings that the unit has not applied yet. */
  settingControllerGetSettingExecuting: op<
    [unitId: string],
    { data?: { settingCode: SendSettingDtoCodeEnum }[] | null }
  >('GET', '/v1/setting/executing/{unitId}', [], 'secured'),
  settingControllerGetSettings: op<
    [filterUnitId: string, filterFilters?: readonly SendSettingDtoCodeEnum[]],
    { data?: { settings?: UnitSetting[] | null } | null }
  >('GET', '/v1/setting', [query('filter[unitId]', 'required'), query('filter[filters]')], 'secured'),
  settingControllerSendSetting: op<[sendSettingDto: SendSettingDto]>(
    'POST',
    '/v1/setting',
    [json('sendSettingDto', 'required')],
    'secured',
  ),
}) {}

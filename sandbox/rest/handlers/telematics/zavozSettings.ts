/*
 * Reads the settings of a zavoz unit, lists those still being applied and accepts new values. The
 * unit is resolved through requireUnit before its settings are touched, and the settings
 * themselves are kept by readSettings and acceptSetting.
 */
import { SettingApi } from '@/api/telematics/SettingApi';
import type { SendSettingDto } from '@/api/telematics/settingRecords';

import { acceptSetting, readSettings } from '../../../unit/settings';
import { requireUnit } from '../../../unit/SimulatedUnit';
import { readRecord } from '../../findOrRefuse';
import { handlersFor, type RestCall } from '../../routing/handler';

const settingsOf = (call: RestCall, unitId: unknown) =>
  readSettings(call.world, requireUnit(call, 'id', unitId).id);

export const handlers = handlersFor(SettingApi, {
  settingControllerGetSettings: (call) => {
    const codes = call.query.getAll('filter[filters]');
    const { settings } = settingsOf(call, call.query.get('filter[unitId]'));
    // Without any requested codes all settings are returned, and codes that the unit lacks are
    // ignored.
    return { data: { settings: settings.filter(({ code }) => codes.length === 0 || codes.includes(code)) } };
  },

  settingControllerGetSettingExecuting: (call) => ({
    data: settingsOf(call, call.params.unitId).applying.map(({ sent }) => ({ settingCode: sent.code })),
  }),

  settingControllerSendSetting: (call) => {
    const sent = readRecord<SendSettingDto>(call.body);
    // The result is not used: the call is here to refuse an unsuitable unit before anything is
    // changed.
    requireUnit(call, 'id', sent.unitId);
    acceptSetting(call.world, sent as SendSettingDto);
  },
});

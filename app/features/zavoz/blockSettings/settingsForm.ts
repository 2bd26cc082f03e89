import { SendSettingDtoCodeEnum as Code } from '@/api/telematics/enumerations';
import type { SendSettingDto, UnitSetting, UnitSettingItem } from '@/api/telematics/settingRecords';

import type { UnitSettings } from '../queries';

/** The settings that the owner may change, in the order of their requests. */
export const ZAVOZ_AUTORUN_SETTINGS = [
  Code.HeaterGroups,
  Code.RemStartTime,
  Code.RemStartCondition,
  Code.GlassActivation,
] as const;

export type AutorunCode = (typeof ZAVOZ_AUTORUN_SETTINGS)[number];

export interface SettingValues {
  booleans: boolean;
  longs: number | null;
  doubles: number | null;
  strings: string | null;
}

export type SettingKind = keyof SettingValues;

export type SettingField<Kind extends SettingKind = SettingKind> = Omit<UnitSettingItem<unknown>, 'value'> & {
  value: SettingValues[Kind];
};

export type SettingPath<Kind extends SettingKind> = readonly [code: AutorunCode, kind: Kind, name: string];

/** Grouped by code, kind and name. Settings that the unit has not sent are missing. */
export type TelematicsSettingsForm = {
  [Key in AutorunCode]?: { [Kind in SettingKind]?: Record<string, SettingField<Kind>> };
};

const emptyForm: TelematicsSettingsForm = {
  [Code.GlassActivation]: { booleans: {} },
  [Code.HeaterGroups]: { booleans: {} },
  [Code.RemStartCondition]: { booleans: {}, doubles: {}, longs: {} },
  [Code.RemStartTime]: { longs: {} },
};

function toKinds(setting: UnitSetting) {
  const lists = Object.entries(setting).filter(([, items]) => Array.isArray(items) && items.length > 0);
  return Object.fromEntries(
    lists.map(([kind, items]: [string, UnitSettingItem<unknown>[]]) => {
      const emptyValue = kind === 'booleans' ? false : null;
      return [
        kind,
        Object.fromEntries(items.map((item) => [item.name, { ...item, value: item.value ?? emptyValue }])),
      ];
    }),
  );
}

export function getTelematicsSettingsFormFromDto(settings?: UnitSettings): TelematicsSettingsForm {
  if (!settings) return emptyForm;
  return Object.fromEntries(
    ZAVOZ_AUTORUN_SETTINGS.flatMap((code) => (settings[code] ? [[code, toKinds(settings[code])]] : [])),
  );
}

/** One request per setting. Each contains all supported values, also unchanged ones. */
export function getSettingRequests(unitId: string, form: TelematicsSettingsForm): SendSettingDto[] {
  const changeable = ZAVOZ_AUTORUN_SETTINGS.flatMap((code) => {
    const kinds = Object.entries<Record<string, SettingField>>(form[code] ?? {}).flatMap(([kind, fields]) => {
      const supported = Object.values(fields).filter((field) => field.supportedInConfiguration);
      return supported.length > 0 ? [[kind, supported.map(({ value, name }) => ({ value, name }))]] : [];
    });
    return kinds.length > 0 ? [{ unitId, code, ...Object.fromEntries(kinds) }] : [];
  });
  return [{ unitId, code: Code.RemStart, strings: [{ value: 'REMOTE_START', name: 'TYPE' }] }, ...changeable];
}

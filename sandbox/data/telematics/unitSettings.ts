/*
 * Builds the initial settings of a telematics unit, with an empty queue for changes that are still
 * to be applied. Each setting has a code and lists its values by type, such as booleans or longs.
 * Numeric values also carry their limits, either as `min` and `max` or as a list of supported
 * values.
 */
import type { SendSettingDto, UnitSetting } from '@/api/telematics/settingRecords';

export interface UnitSettingsRecord {
  settings: UnitSetting[];
  /** Accepted by the service but not yet applied by the unit, oldest first. */
  applying: { sent: SendSettingDto; sentAt: number }[];
}

/**
 * The type parameter keeps the type of the value, so the result can be spread and extended with
 * limits, as for the 20 between 5 and 60.
 */
const supported = <Value>(name: string, value: Value) => ({ name, value, supportedInConfiguration: true });

/** Factory settings. The unit does not support heated glass. */
export const createUnitSettings = (): UnitSettingsRecord => ({
  applying: [],
  settings: [
    { code: 'REM_START', strings: [supported('TYPE', 'REMOTE_START')] },
    {
      code: 'HEATER_GROUPS',
      booleans: [
        supported('WHEEL', false),
        supported('SEATS', true),
        { name: 'GLASS', value: false, supportedInConfiguration: false },
      ],
    },
    { code: 'REM_START_TIME', longs: [{ ...supported('REM_START_TIME', 20), min: 5, max: 60 }] },
    {
      code: 'REM_START_CONDITION',
      booleans: [supported('TEMPERATURE_ENABLED', true), supported('VOLTAGE_ENABLED', false)],
      longs: [
        { ...supported('TEMPERATURE_VALUE', -20), supportedValues: [-35, -30, -25, -20, -15, -10, -5] },
      ],
      doubles: [{ ...supported('VOLTAGE_VALUE', 11.5), min: 9, max: 12 }],
    },
    { code: 'GLASS_ACTIVATION', booleans: [supported('ENABLED', false)] },
  ],
});

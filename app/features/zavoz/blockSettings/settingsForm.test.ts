import { act, renderHook } from '@testing-library/react-native';

import { getShownEntry, listMinutes, listVolts } from './pickerEntries';
import { getSettingRequests, getTelematicsSettingsFormFromDto } from './settingsForm';
import { useSettingsForm } from './useSettingsForm';
import type { UnitSettings } from '../queries';

const supported = <Value>(name: string, value?: Value) => ({ name, value, supportedInConfiguration: true });

const settings: UnitSettings = {
  GLASS_ACTIVATION: { code: 'GLASS_ACTIVATION', booleans: [supported<boolean>('ENABLED')], longs: [] },
  VALET: { code: 'VALET', booleans: [supported('ENABLED', true)] },
  HEATER_GROUPS: { code: 'HEATER_GROUPS', booleans: [{ name: 'GLASS', value: true }] },
  REM_START_CONDITION: {
    code: 'REM_START_CONDITION',
    booleans: [supported('VOLTAGE_ENABLED', false), { name: 'TEMPERATURE_ENABLED', value: true }],
    longs: [{ name: 'TEMPERATURE_VALUE', value: -20, supportedInConfiguration: false }],
    doubles: [{ ...supported('VOLTAGE_VALUE', 11.5), min: 9 }],
  },
};

it('sends the start mode, then only the supported settings', () => {
  expect(getSettingRequests('1', getTelematicsSettingsFormFromDto(settings))).toEqual([
    { unitId: '1', code: 'REM_START', strings: [{ name: 'TYPE', value: 'REMOTE_START' }] },
    {
      unitId: '1',
      code: 'REM_START_CONDITION',
      booleans: [{ name: 'VOLTAGE_ENABLED', value: false }],
      doubles: [{ name: 'VOLTAGE_VALUE', value: 11.5 }],
    },
    { unitId: '1', code: 'GLASS_ACTIVATION', booleans: [{ name: 'ENABLED', value: false }] },
  ]);
});

it('keeps edits until the settings of the unit change, and is not dirty after the edits are undone', () => {
  const { result, rerender } = renderHook(useSettingsForm, { initialProps: settings });
  const windows = () => result.current.bind('GLASS_ACTIVATION', 'booleans', 'ENABLED');
  const getState = () => [windows().field?.value, result.current.isDirty];

  act(() => windows().change(true));
  act(() => windows().change(false));
  expect(getState()).toEqual([false, false]);

  act(() => windows().change(true));
  rerender(settings);
  expect(getState()).toEqual([true, true]);

  rerender({ ...settings, HEATER_GROUPS: undefined });
  expect(getState()).toEqual([false, false]);
});

it('lists voltages without floating-point errors, up to the maximum', () => {
  const volts = listVolts({});
  expect([volts.length, volts.indexOf(11.5), volts.at(-1)]).toEqual([31, 25, 12]);
  expect(volts.filter((entry) => entry !== Number(entry.toFixed(1)))).toEqual([]);
});

it.each([
  [{ min: 10, max: 30 }, 30, 30],
  [{}, 17, 15],
  [{}, null, 15],
  [{ min: 0 }, 0, 0],
  [{ min: 5, max: 12 }, null, 10],
  [{ min: 30, max: 10 }, 20, undefined],
])('minutes in the range %j: for the stored value %p, shows %p', (range, stored, shown) => {
  expect(getShownEntry(listMinutes(range), stored)).toBe(shown);
});

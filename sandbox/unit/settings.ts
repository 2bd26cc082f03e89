/*
 * Keeps the settings of each unit and lets accepted changes take effect after a delay.
 * `acceptSetting` checks a change and queues it, and `readSettings` applies whatever has become
 * due before it returns the record. Both match sent values to setting items through `pairValues`.
 * The delay belongs to the world and is set by a route.
 */
import type { FastifyInstance } from 'fastify';

import type { SendSettingDto, UnitSetting, UnitSettingItem } from '@/api/telematics/settingRecords';

import { createUnitSettings, type UnitSettingsRecord } from '../data/telematics/unitSettings';
import type { World } from '../data/world';
import { readJson } from '../http/body';
import { refuse } from '../Refusal';
import type { Sandbox } from '../Sandbox';

const kinds = ['booleans', 'longs', 'doubles', 'strings'] as const;

/** Finds the setting item for each sent value. It is undefined if the unit has no such item. */
function pairValues(settings: readonly UnitSetting[], sent: SendSettingDto) {
  const setting =
    settings.find(({ code }) => code === sent.code) ?? refuse(400, 'bad_request', 'No such setting.');
  return kinds.flatMap((kind) => {
    const items: UnitSettingItem<unknown>[] = setting[kind] ?? [];
    return (sent[kind] ?? []).map(({ name, value }) => ({
      name,
      value,
      item: items.find((item) => item.name === name),
    }));
  });
}

/**
 * A list of supported values takes precedence over the range. A missing bound is replaced by the
 * value itself and so always holds: with only `min` 0, the value 5 passes as 5 >= 0 and 5 <= 5.
 */
function isAllowed(item: UnitSettingItem<unknown> | undefined, value: unknown): boolean {
  if (!item?.supportedInConfiguration || typeof value !== typeof item.value) return false;
  if (typeof value !== 'number') return true;
  return (
    item.supportedValues?.includes(value) ?? (value >= (item.min ?? value) && value <= (item.max ?? value))
  );
}

/** The current settings. Changes that are due are applied here, so no timer is needed. */
export function readSettings(world: World, unitId: string): UnitSettingsRecord {
  const record = (world.unitSettings[unitId] ??= createUnitSettings());
  const dueSince = Date.now() - world.settingsApplySeconds * 1000;
  // Changes are queued in the order of sending, so the loop can stop at the first one that is not
  // due. With a delay of 30 seconds, a change sent 31 seconds ago is applied and one sent 29
  // seconds ago waits.
  while (record.applying[0] && record.applying[0].sentAt <= dueSince) {
    for (const { item, value } of pairValues(record.settings, record.applying.shift()!.sent))
      item!.value = value;
  }
  return record;
}

export function acceptSetting(world: World, sent: SendSettingDto): void {
  const { settings, applying } = readSettings(world, sent.unitId);
  // One wrong value rejects the whole change, so nothing is applied in part.
  const wrong = pairValues(settings, sent).find(({ item, value }) => !isAllowed(item, value));
  if (wrong) refuse(400, 'bad_request', `Блок не поддерживает такое значение ${wrong.name}`);
  applying.push({ sent, sentAt: Date.now() });
}

export function addSettingRoutes(app: FastifyInstance, sandbox: Sandbox): void {
  app.post('/sandbox/unit-settings', (request) => {
    const { applySeconds } = readJson(request);
    if (typeof applySeconds !== 'number') refuse(400, 'bad_request', 'applySeconds must be a number.');
    // Also affects changes already waiting, because their due time is worked out on reading.
    sandbox.world.settingsApplySeconds = applySeconds;
    return { applySeconds };
  });
}

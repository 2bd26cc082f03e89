/*
 * Changes settings of a unit and checks what the screen shows while they are refused, pending and
 * applied. The sandbox decides how long the unit takes: 3600 seconds keeps a change pending for as
 * long as the journey needs, and 0 lets it finish. The last step asks the service itself, since
 * the screen alone could be showing a local value.
 */
import assert from 'node:assert/strict';

import type { UnitSetting } from '@/api/telematics/settingRecords';

import { hold } from '../../support/car';
import { journey } from '../../support/journey';
import { openRoute, startAt } from '../../support/startAt';
import { seededUnit as unit } from '../../support/unit';

journey(
  'autorun settings are kept after a failed request, and show as saved once the unit has applied them',
  async (app) => {
    const { page, control, expectConsoleErrors } = app;
    expectConsoleErrors(/status of 503.*\/v1\/setting/);
    const callApi = await startAt(app, 'ZavozBlockSettings', unit);
    const screen = page.getByTestId('ZAVOZ_BLOCK_SETTINGS');
    const apply = screen.getByRole('button', { name: 'Apply' });
    const wheel = screen.getByRole('button', { name: 'Wheels' });
    const strip = (name: string, text: string) =>
      screen.getByTestId(`${name}.STRIP`).and(page.locator(`[aria-valuetext="${text}"]`));

    await wheel.waitFor();
    // isDisabled() reads the state once, hence the wait for the wheel button before it. Without a
    // change there is nothing to apply.
    assert.equal(await apply.isDisabled(), true);
    assert.equal(await screen.getByRole('button', { name: 'Glasses' }).isDisabled(), true);
    await wheel.click();
    await screen.getByRole('switch', { name: 'Activation by voltage condition' }).click();

    // Only the first request fails. The others succeed, and the unit is busy applying them.
    await control('unit-settings', { applySeconds: 3600 });
    await control('faults', {
      path: '/telematics/v1/setting',
      method: 'POST',
      status: 503,
      body: { message: 'Блок не отвечает' },
      times: 1,
    });
    await hold(apply);
    await page.getByText('Блок не отвечает').waitFor();
    // The refused request must not reset the choice on the screen.
    assert.equal(await wheel.getAttribute('aria-pressed'), 'true');
    await apply.and(page.locator('[aria-busy="true"]')).waitFor();

    await screen.getByTestId('TEMPERATURE_VALUE.PREVIOUS').click();
    // This edit is made while the unit is busy and is never applied: the strip shows -25 now, and
    // -20 once the unit has finished.
    await strip('TEMPERATURE_VALUE', '-25').waitFor();
    await control('unit-settings', { applySeconds: 0 });
    await strip('TEMPERATURE_VALUE', '-20').waitFor();

    await control('unit-settings', { applySeconds: 3600 });
    await screen.getByTestId('REM_START_TIME.STRIP').press('ArrowRight');
    await hold(apply);
    await page.getByText('The settings are being applied').waitFor();
    await screen.waitFor({ state: 'detached' });

    await openRoute(page, 'ZavozBlockSettings', unit);
    // While the change is pending, the reopened screen shows the unit's old value, 20. One arrow
    // step made it 25, which appears only after the unit has applied it.
    await strip('REM_START_TIME', '20').waitFor();
    await apply.and(page.locator('[aria-busy="true"]')).waitFor();
    await control('unit-settings', { applySeconds: 0 });
    await strip('REM_START_TIME', '25').waitFor();
    const { data } = await callApi<{ data: { settings: UnitSetting[] } }>(
      `/telematics/v1/setting?filter[unitId]=${unit.unitId}&filter[filters]=REM_START_TIME`,
    );
    assert.equal(data.settings[0]?.longs?.[0]?.value, 25);
  },
);

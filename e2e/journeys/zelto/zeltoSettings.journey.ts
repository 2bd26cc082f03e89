/*
 * Takes a user through the settings of a connected car: two editors of one config, the alarm
 * switch and the problem report. Faults are set in the sandbox through `control`, the page is
 * driven by clicks, and the outcome is checked where it was stored: in the config, the car's list
 * of commands or the received reports. The journeys with a report share `fillReport`, which leaves
 * the form filled but unsent, so that each can add files or submit when it needs to.
 */
import assert from 'node:assert/strict';

import type { SendProblemDto } from '@/api/telematics/SupportTelematicsApi';
import { users } from '@sandbox/data/users';

import { untilDisabled, whenNotBusy } from '../../support/buttons';
import { CONNECTED_VIN, enterAccessCode, listCommands, steerCar } from '../../support/car';
import { closeDialog } from '../../support/forms';
import { journey, type Journey } from '../../support/journey';
import { startAt } from '../../support/startAt';

const CONFIG = '/telematics/v1/zelto/account/config';
const PHOTO = 'sandbox/pictures/carWash.jpg';

const listReports = ({ control }: Journey) =>
  control<(SendProblemDto & { fileTypes: string[] })[]>('problem-reports');

/**
 * The reason is looked up on the whole page, as its list need not lie inside the form. `submit` is
 * a locator and finds the button anew at each use, so it still works for a second try after a
 * failed one.
 */
async function fillReport({ page, texts }: Journey) {
  const form = page.getByTestId('ZELTO_REPORT');
  await form.getByRole('button', { name: texts.appSurvey.reportProblem.select }).click();
  await page.getByText('Другое', { exact: true }).click();
  await form.getByTestId('TEXT_AREA').fill('Не заводится');
  return { form, submit: form.getByRole('button', { name: texts.common.save }) };
}

journey(
  'two settings editors keep the changes of each other, and cannot save after a failed request',
  async (app) => {
    const { page, texts, control } = app;
    const { configureQuickActions: quick, engineRunDuration } = texts.telematics.settings;
    const menu = page.getByTestId('ZELTO_SETTINGS');
    const editor = page.getByTestId('ZELTO_CONFIG');
    const box = (name: string) => editor.getByRole('checkbox', { name });
    app.expectConsoleErrors(/status of 503/);
    // Without `times` the fault holds until the DELETE below. It is set before the start, so the
    // first read of the config already meets it.
    await control('faults', { path: CONFIG, method: 'GET', status: 503 });
    const callApi = await startAt(app, 'ZeltoTelematicsSettings');

    await menu.getByRole('button', { name: quick.title }).click();
    await editor.getByTestId('LOAD_FAILURE').waitFor();
    // `count()` does not wait, so this check means something only once the failure is on screen;
    // before that the editor might simply be empty.
    assert.equal(await editor.getByRole('button', { name: texts.common.save }).count(), 0);
    await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
    await editor.getByRole('button', { name: texts.common.tryAgain }).click();

    await box(quick.quickActions.engine_start).and(page.locator('[aria-checked="true"]')).waitFor();
    // Five are selected, which is the maximum.
    await untilDisabled(box(quick.quickActions.sunroof));
    // The trunk gives up its place first, since the sunroof stays disabled while five are
    // selected.
    await box(quick.quickActions.trunk).click();
    await box(quick.quickActions.sunroof).click();
    await box(quick.additionalFeatureOptions.climate).click();
    // The second editor must not depend on the refetch after the first save.
    await control('faults', { path: CONFIG, method: 'GET', kind: 'hang', times: 1 });
    await editor.getByRole('button', { name: texts.common.save }).click();

    await menu.getByRole('button', { name: `${engineRunDuration}, 10 minutes` }).click();
    await page.getByTestId('ZELTO_AUTORUN.PICKER.NEXT').click();
    await page.getByTestId('ZELTO_AUTORUN').getByRole('button', { name: texts.common.save }).click();
    await menu.getByRole('button', { name: `${engineRunDuration}, 15 minutes` }).waitFor();
    // A hang that nothing has used up yet would catch the read below.
    await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
    // One config holds the work of both editors. Had the second saved a stale copy, the trunk
    // would be back beside the 15 minutes.
    assert.deepEqual(await callApi(CONFIG), {
      quickAccess: ['engine_start', 'windows', 'sunroof', 'find_car', 'lock'],
      additionalInfo: ['fuel_level'],
      autorunDuration: 15,
    });
  },
);

journey(
  'an owner switches the alarm on, and sends a report with a photo and the log after a failed upload',
  async (app) => {
    const { page, texts, control } = app;
    const { settings } = texts.telematics;
    const menu = page.getByTestId('ZELTO_SETTINGS');
    const alarm = menu.getByRole('switch', { name: settings.burglaryNotifications });
    await steerCar(app, { delayMs: 0 });
    await startAt(app, 'ZeltoTelematicsSettings');

    await menu.getByRole('switch', { name: settings.loggingFlag }).click();
    await alarm.click();
    await enterAccessCode(page);
    await alarm.and(page.locator(':checked')).waitFor();
    assert.ok((await listCommands(app)).includes('enableAntiTheftMode() ok'));
    // The wait has to start before the click, or a quick download could be over before anyone
    // listens. The file chooser below needs the same.
    const [download] = await Promise.all([
      page.waitForEvent('download'),
      menu.getByRole('button', { name: texts.common.share }).click(),
    ]);
    assert.equal(download.suggestedFilename(), 'log.txt');

    await menu.getByRole('button', { name: texts.appSurvey.reportProblem.title }).click();
    const { form, submit } = await fillReport(app);
    const [library] = await Promise.all([
      page.waitForEvent('filechooser'),
      form.getByRole('button', { name: texts.appSurvey.reportProblem.attach }).click(),
    ]);
    await library.setFiles(PHOTO);
    await form.getByTestId('ZELTO_REPORT.PHOTO').waitFor();

    app.expectConsoleErrors(/status of 503/);
    // Only the first upload fails. The report must not be stored without its files, and the second
    // press must send the same photo without choosing it again.
    await control('faults', { path: '/files/v1/files', status: 503, times: 1 });
    await submit.click();
    await closeDialog(app, texts.about.errorRequest);
    assert.deepEqual(await listReports(app), []);

    await whenNotBusy(submit).click();
    await form.waitFor({ state: 'detached' });
    const [report] = await listReports(app);
    assert.deepEqual(
      [report?.text, report?.reasonId, report?.vin, report?.fileTypes],
      ['Не заводится', 'reason-other', CONNECTED_VIN, ['image/jpeg', 'text/plain']],
    );
    assert.equal(report?.additionalData.fontScale, 1);
  },
);

journey('a user without a connected car can report a problem too', async (app) => {
  await startAt(app, 'ZeltoTelematicsReportProblem', undefined, { user: users[1] });
  const { form, submit } = await fillReport(app);
  await submit.click();
  await form.waitFor({ state: 'detached' });
  const [report] = await listReports(app);
  // Without a car the report carries no VIN, and without a photo or a log its list of files is
  // empty rather than absent.
  assert.deepEqual([report?.vin, report?.fileIds], [undefined, []]);
});

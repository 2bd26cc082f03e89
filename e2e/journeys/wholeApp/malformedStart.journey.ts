/*
 * Registers one journey for each kind of damage, and each damages five responses of the start at
 * once. The preparation and the start are separate calls because the fault rules have to be set
 * between them. A journey passes when all five tabs can be pressed and each shows its visible
 * screen. Errors caught by a boundary may appear in the console, while other failures still count.
 */
import type { FaultRule } from '@sandbox/control/FaultRules';

import { journey } from '../../support/journey';
import { prepareStart, start } from '../../support/startAt';

/**
 * These paths serve twice: as keys of the damage table and as the `path` of the fault rules made
 * from it. The damaged field must therefore fit the shape of that response. The table addresses
 * stories as a bare list (`0.position`), news, contests and cars as rows under `data`
 * (`data.0.vin`), and the config as a plain object.
 */
const news = '/content/v1/publications';
const contests = '/users/v1/contest';
const stories = '/content/v1/stories';
const cars = '/users/v1/external/cars';
const config = '/content/v1/config';

/** For each kind of fault, the malformed field in every response that the start needs. */
const damages: Record<string, Record<string, NonNullable<FaultRule['damage']>>> = {
  'a missing field': {
    [news]: { at: 'data.0.previewImage' },
    [contests]: { at: 'data.0.dateEnd' },
    [stories]: { at: '0.position' },
    [cars]: { at: 'data.0.vin' },
    [config]: { at: 'shopCategoryBrandIds' },
  },
  'null in a field': {
    [news]: { at: 'data.0.name', value: null },
    [contests]: { at: 'data.0.dateStart', value: null },
    [stories]: { at: '0.id', value: null },
    [cars]: { at: 'data.0.vin', value: null },
    [config]: { at: 'shopCategoryBrandIds.ARVEL', value: null },
  },
  'a number instead of a text': {
    [news]: { at: 'data.0.publishedAt', value: 17 },
    [contests]: { at: 'data.0.dateEnd', value: 17 },
    [stories]: { at: '0.imageUrl', value: 17 },
    [cars]: { at: 'data.0.vin', value: 17 },
    [config]: { at: 'tariffsDetailsList.0.details.description', value: 17 },
  },
  'a text instead of a number': {
    [news]: { at: 'data.0.previewImage.width', value: 'wide' },
    [contests]: { at: 'meta.count', value: 'many' },
    [stories]: { at: '0.isRead', value: 'never' },
    [cars]: { at: 'data.0.familyId', value: 'twelve' },
    [config]: { at: 'jobsEstimateTime.activate_telematics', value: 'long' },
  },
  'an object instead of a list': {
    [news]: { at: 'data', value: {} },
    [contests]: { at: 'data.0.tags', value: {} },
    [stories]: { at: '0', value: { position: {} } },
    [cars]: { at: 'data', value: {} },
    [config]: { at: 'tariffsDetailsList', value: {} },
  },
  'an empty row': {
    [news]: { at: 'data.0', value: {} },
    [contests]: { at: 'data.0', value: {} },
    [stories]: { at: '0', value: {} },
    [cars]: { at: 'data.0', value: {} },
    [config]: { at: 'tariffsDetailsList.0', value: null },
  },
};

const tabs = ['NEWS', 'COMMUNITY', 'GARAGE', 'SHOP', 'PROFILE'];

for (const [kind, byPath] of Object.entries(damages)) {
  journey(`all five tabs open although the responses at the start have ${kind}`, async (app) => {
    const { page, control, expectConsoleErrors } = app;
    // Error boundaries log the errors that they catch. An uncaught error still fails the journey.
    expectConsoleErrors(/^console: \w*Error: /);
    await prepareStart(app, {});
    // For 'null in a field' this sets five rules, one of them `{ at: 'data.0.vin', value: null }`
    // for the cars. Rules of 'a missing field' carry no `value`, which keeps removal distinct from
    // an explicit null.
    for (const [path, damage] of Object.entries(byPath))
      await control('faults', { path, method: 'GET', damage });

    await start(app, {});
    for (const tab of tabs) {
      await page.getByTestId(`TAB_${tab}`).click();
      // A screen of another tab may stay in the page while hidden, so the wait accepts only a
      // visible match.
      await page.getByTestId(`${tab}_SCREEN`).filter({ visible: true }).waitFor();
    }
  });
}

import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import type { LSServiceRecord } from '@/api/garage/serviceRecords';
import type { UnifiedFormOrder } from '@/api/shop/UnifiedFormApi';

import { whenNotBusy } from '../../support/buttons';
import { journey } from '../../support/journey';
import { pickDealer } from '../../support/pickDealer';
import { raiseSheet } from '../../support/sheets';
import { startAt, untilAt } from '../../support/startAt';

const visitDay = addDays(new Date(), 3);

async function pickMoment(page: Page, label: string, value: string) {
  await page.getByRole('button', { name: label }).click();
  const field = page.getByRole('dialog').locator('input');
  await field.fill(value);
  await field.press('Enter');
  await field.waitFor({ state: 'detached' });
}

journey(
  'an owner picks a wrap for the car and orders it at another dealer, who refuses at first',
  async (app) => {
    const { page, texts, control } = app;
    const callApi = await startAt(app, 'CarPaint');
    const readVisits = async () =>
      (await callApi<LSServiceRecord[]>('/garage/v1/ServiceRecord')).filter(({ Notes }) =>
        Notes?.includes('наклейки'),
      );
    const showroom = page.frameLocator('iframe');
    const sheet = page.getByTestId('CAR_PAINT.SHEET');
    const order = whenNotBusy(sheet.getByRole('button', { name: 'Order', exact: true }));
    const peaks = page.getByRole('checkbox', { name: 'Горный хребет' });

    await showroom.locator('[data-wrap=stripes].shown').waitFor();
    await page.getByRole('radio', { name: 'Red' }).click();
    await showroom.locator('#car[style*="rgb(255, 0, 0)"]').waitFor();
    await page.getByRole('switch', { name: 'Night view' }).click();
    await showroom.locator('body.dark').waitFor();
    await page.getByRole('checkbox', { name: 'Гоночные полосы' }).click();
    await showroom.locator('.shown').waitFor({ state: 'detached' });

    await raiseSheet(sheet, texts);
    await order.click();
    await sheet.getByText('Car wrapper: This field is required').waitFor();
    await sheet.getByRole('button', { name: 'Collapse' }).click();
    await peaks.click();
    await showroom.locator('[data-wrap=peaks].shown').waitFor();

    await raiseSheet(sheet, texts);
    await sheet.getByLabel('Vehicle registration').fill('А777АА777');
    await pickMoment(page, 'Visit date', format(visitDay, 'yyyy-MM-dd'));
    await pickMoment(page, 'Visit time', '10:30');
    await sheet.getByRole('button', { name: 'Dealer, Арвел Центр Север' }).click();
    await pickDealer(app, 'Два Бренда Юг');
    await sheet.getByRole('button', { name: 'Dealer, Два Бренда Юг' }).waitFor();

    const refusal = { ErrorInfo: 'Дилер не принимает новых клиентов' };
    await control('faults', {
      path: '/garage/v1/Dealer/ChangeDealer*',
      times: 1,
      status: 200,
      body: refusal,
    });
    await Promise.all([page.getByText(refusal.ErrorInfo).waitFor(), order.click()]);
    assert.deepEqual(await readVisits(), []);

    await order.click();
    await sheet.waitFor({ state: 'hidden' });
    await untilAt(page, 'CarStickerOrders');
    assert.deepEqual(
      (await readVisits()).map((visit) => [
        visit.DealerDescr,
        visit.WishDate,
        visit.WishTime,
        visit.LicencePlate,
        visit.Notes,
      ]),
      [
        [
          'Два Бренда Юг',
          format(visitDay, 'dd.MM.yyyy'),
          '10:30',
          'А777АА777',
          'Печать и установка наклейки (пленки). Название пленки: Горный хребет "Алтай" на рассвете, артикул: W12-003.',
        ],
      ],
    );
    const { data: orders } = await callApi<{ data: UnifiedFormOrder[] }>(
      '/shop/v1/unified-form?type=car_sticker_form',
    );
    assert.deepEqual(
      orders
        .filter(({ payload }) => new Date(payload.date) > new Date())
        .map(({ payload }) => payload.dealerPointId),
      [4202],
    );

    const { alerts, carService, errorBoundary } = texts;
    const successToast = page.getByText(alerts.serviceRequest.successText);
    await successToast.waitFor({ state: 'detached' });
    await page.goBack();
    app.expectConsoleErrors(/status of 500.*unified-form/);
    await control('faults', { path: '/shop/v1/unified-form*', method: 'POST', status: 500 });
    await order.click();
    await page.getByText(carService.carPaint.mayBeUnlisted).waitFor();
    assert.equal(await successToast.or(page.getByText(errorBoundary.title)).count(), 0);
    assert.equal((await readVisits()).length, 2);
  },
);

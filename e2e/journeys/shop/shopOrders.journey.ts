/*
 * Takes orders through review, return and cancellation, and compares what the screen shows with
 * the order held by the sandbox. Locators and helpers are shared through one factory, while faults
 * set through the control call make single requests fail or lose their response. Waiting for an
 * analytics event has to begin before the tap that sends it.
 */
import assert from 'node:assert/strict';

import type { ShopOrder } from '@sandbox/data/shop/shopOrders';

import { findButton, untilDisabled } from '../../support/buttons';
import { type Journey, journey } from '../../support/journey';
import { pickFiles } from '../../support/pickFiles';
import { setGrade } from '../../support/setGrade';
import { startAt, untilAt } from '../../support/startAt';

const PHOTO = 'app/assets/images/app/favicon.png';

function findOrders({ page, texts, control }: Journey) {
  const form = page.getByTestId('ORDER_APPLICATION');
  return {
    form,
    details: page.getByTestId('ORDER_DETAILS'),
    card: (number: number) => page.getByTestId(`ORDER_${number}`),
    readOrder: (number: number) => control<ShopOrder>(`orders/${number}`, {}),
    // Sees only requests sent after the call, so start it before the action and await it later.
    // The quotes around the name matter: "shop_CancelOrder" would otherwise also match
    // "shop_CancelOrderImmediately".
    catchEvent: async (name: string) => {
      const report = await page.waitForRequest((sent) => !!sent.postData()?.includes(`"${name}"`));
      return report.postDataJSON().parameters as unknown;
    },
    // The reasons are in a dialog outside the form, so they are looked up on the page. The exact
    // match keeps a longer text that contains the reason from being picked.
    explain: async (reason: string, comment: string) => {
      await form.getByRole('button', { name: /Reason for/ }).click();
      await page.getByRole('dialog').getByText(reason, { exact: true }).click();
      await form.getByRole('textbox', { name: texts.shop.returnAndCancel.form.comment }).fill(comment);
    },
  };
}

journey('a buyer reviews a completed order, and returns it with photos after a failure', async (app) => {
  const { page, texts, control } = app;
  const { myOrders, orderReview, returnAndCancel } = texts.shop;
  const { form, details, card, readOrder, catchEvent, explain } = findOrders(app);
  app.expectConsoleErrors(/status of 503/, /Error on review shop order/);
  await startAt(app, 'MyOrders');

  await findButton(card(52006), orderReview.review).click();
  const review = page.getByTestId('ORDER_REVIEW');
  // Only this product gets a grade. The expected review below has 2 for it and 5 for the other
  // two, so untouched products are sent with 5.
  await setGrade(review.getByRole('slider', { name: 'Кружка' }), 2);
  await review.getByRole('textbox').fill('Кружка со сколом');
  await control('faults', { path: '*/feedback', status: 503, times: 1 });
  await findButton(review, texts.about.send).click();
  await page.getByText(texts.errorBoundary.title).waitFor();
  // Listening starts after the failed attempt, so the event checked below belongs to the second
  // one. That attempt reuses the grade and text already entered.
  const reviewed = catchEvent('shop_ReviewOrder');
  await findButton(review, texts.about.send).click();
  await review.waitFor({ state: 'detached' });
  await findButton(card(52006), orderReview.review).waitFor({ state: 'detached' });
  assert.deepEqual((await readOrder(52006)).review, {
    comment: 'Кружка со сколом',
    items: [
      { productId: '1001', value: 5 },
      { productId: '1002', value: 2 },
      { productId: '1020', value: 5 },
    ],
  });
  assert.deepEqual(await reviewed, (await readOrder(52006)).review);

  await card(52006).click();
  await findButton(details, returnAndCancel.returnButton).click();
  await explain('Другое', 'Скол на ручке');
  const send = findButton(form, returnAndCancel.returnButton);
  const add = findButton(form, texts.filePicker.addPhoto);
  await add.click();
  // Sending is expected to be blocked after the add button is tapped and before any file is
  // chosen.
  await untilDisabled(send);
  // Six files are offered, and the add button goes away once the form is full. Deleting one photo
  // brings it back. Four images are stored in the end, which fits a form that keeps five of the
  // six.
  await pickFiles(page, texts.profile.selectPhoto, Array<string>(6).fill(PHOTO));
  await add.waitFor({ state: 'detached' });
  await findButton(form, `${texts.profile.deletePhoto} 2`).click();
  await add.waitFor();

  await control('faults', {
    path: '/files/*',
    method: 'POST',
    status: 503,
    body: { message: 'Нет места' },
    times: 1,
  });
  // The event is awaited before the second tap, so it must come from the attempt whose upload
  // fails. The order still has status F at that point, which shows that a failed upload does not
  // start the return.
  const returned = catchEvent('shop_ReturnOrder');
  await send.click();
  await page.getByText('Нет места').waitFor();
  assert.deepEqual(await returned, { reason: 'Другое', comment: 'Скол на ручке' });
  assert.equal((await readOrder(52006)).status, 'F');
  await send.click();
  await form.waitFor({ state: 'detached' });
  await details.getByText(myOrders.states.SR).waitFor();
  const { application } = await readOrder(52006);
  // Narrows the type as well as checking the value: the application may be absent or be of a kind
  // without images.
  assert.ok(application && 'images' in application);
  // The images are compared by the number of distinct values. The same picture was picked each
  // time, so a repeated reference would make the set smaller than 4.
  assert.deepEqual(
    { ...application, images: new Set(application.images).size },
    { reason: 'Другое', comment: 'Скол на ручке', images: 4 },
  );

  await findButton(details, texts.common.back).click();
  await card(52006).getByText(myOrders.states.SR).waitFor();
  await untilAt(page, 'MyOrders');
});

journey(
  'an unpaid order is cancelled at once, a paid one by an application, and a refusal shows a message',
  async (app) => {
    const { page, texts, control } = app;
    const { myOrders, returnAndCancel } = texts.shop;
    const { form, details, card, readOrder, catchEvent, explain } = findOrders(app);
    const cancelAtOnce = async (number: number) => {
      await findButton(card(number), texts.common.doCancel).click();
      await findButton(page.getByRole('alertdialog'), texts.common.alertOK).click();
    };
    app.expectConsoleErrors(/status of 409/, /net::ERR_.*cancel/);
    await startAt(app, 'MyOrders');

    // The order is cancelled, but the response is lost.
    await control('faults', { path: '*/cancel', kind: 'drop-response', times: 1 });
    // The array is evaluated from left to right, so the wait for the event is in place before the
    // first tap.
    await Promise.all([catchEvent('shop_CancelOrderImmediately'), cancelAtOnce(52011)]);
    await card(52011).getByText(myOrders.states.W).waitFor();
    // Once the card shows the cancelled state, the lost response must not also be reported as a
    // connection problem.
    assert.equal(await page.getByText(texts.connection.notConnection).count(), 0);

    // Changes the order behind the app's back: the card still offers cancellation, the server
    // refuses it, and the card must then show the new state.
    await control('orders/52012', { status: 'ZO' });
    await cancelAtOnce(52012);
    await page.getByText('Этот заказ уже нельзя отменить.').waitFor();
    await card(52012).getByText(myOrders.states.ZO).waitFor();

    await findButton(card(52010), texts.common.doCancel).click();
    await explain('Нашел дешевле', 'У дилера');
    await control('faults', { path: '*/cancel', kind: 'drop-response', times: 1 });
    await Promise.all([
      catchEvent('shop_CancelOrder'),
      findButton(form, returnAndCancel.cancelButton).click(),
    ]);
    // The response is lost here too, yet the details must show the new state and the form must be
    // gone. The stored application confirms that the request arrived.
    await details.getByText(myOrders.states.SR).waitFor();
    assert.equal(await form.count(), 0);
    assert.deepEqual((await readOrder(52010)).application, { reason: 'Нашел дешевле', comment: 'У дилера' });
  },
);

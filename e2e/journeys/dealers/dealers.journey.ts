import assert from 'node:assert/strict';

import { users } from '@sandbox/data/users';

import { type Journey, journey } from '../../support/journey';
import { fillStores } from '../../support/phone';
import { pickDealer } from '../../support/pickDealer';
import { signIn } from '../../support/signedIn';
import { startAt } from '../../support/startAt';

const CHANGE_DEALER = '/garage/v1/Dealer/ChangeDealer';

const countChanges = async ({ control }: Journey) =>
  (await control<unknown[]>(`requests?path=${CHANGE_DEALER}`)).length;

const refuseNextChange = ({ control }: Journey) =>
  control('faults', {
    path: CHANGE_DEALER,
    times: 1,
    status: 200,
    body: { ErrorInfo: 'Смена дилера недоступна' },
  });

journey('a guest finds dealers on the map and by search, and opens details and a promotion', async (app) => {
  const { page, texts } = app;
  await startAt(app, 'DealersMap', undefined, { user: 'guest' });
  const map = page.getByTestId('DEALERS_MAP');
  const card = page.getByTestId('DEALER_CARD');

  // The cluster of Moscow and its neighbours splits into one for Moscow alone.
  await map.getByRole('button', { name: '9', exact: true }).click();
  await map.getByRole('button', { name: '7', exact: true }).click();
  await map.getByRole('button', { name: 'Два Бренда Юг', exact: true }).click();
  await card.getByText('point4202@example.com').waitFor();

  await map.getByText('LUNARO', { exact: true }).click();
  await card.waitFor({ state: 'detached' });
  await page.getByPlaceholder('Search').fill('(');
  await page.getByText(texts.common.nothingFound).waitFor();
  await page.getByPlaceholder('Search').fill('нева');
  await page.getByText('Лунаро Нева').click();
  await card.getByRole('button', { name: 'Details' }).click();

  await page.getByText('Мойка в подарок к каждому ТО').click();
  const promotion = page.getByTestId('DEALER_PROMO');
  await promotion.getByRole('button', { name: 'Book a service' }).click();
  await page.getByText(texts.modals.service.authRequest.text).waitFor();
  await promotion.waitFor({ state: 'detached' });
});

journey('an owner changes the dealer and sees a refusal; a link cannot change the dealer', async (app) => {
  const { page, texts } = app;
  await startAt(app, 'Garage', { dealerPointId: '4202' });
  const section = page.getByTestId('FAVORITE_DEALER');
  const chooseAnother = section.getByRole('button', { name: 'Choose another dealer' });
  await section.getByText('Арвел Центр Север').waitFor();

  await chooseAnother.click();
  await pickDealer(app, 'Автодом Запад');
  await section.getByText('Автодом Запад').waitFor();
  await page.getByTestId('TAB_NEWS').click();
  await page.getByTestId('TAB_GARAGE').click();

  await refuseNextChange(app);
  await chooseAnother.click();
  await pickDealer(app, 'Автодом Кама');
  await page.getByText(texts.dealerConfirmOnboarding.changeError).waitFor();
  await section.getByRole('button', { name: 'On the map' }).click();
  await page.getByTestId('GARAGE_DEALER_INFO').getByText('Автодом Запад').waitFor();
  assert.equal(await countChanges(app), 2);
});

journey('a user confirms the dealer after a failed load and a refused change', async (app) => {
  const { page, texts, open, control, sandboxUrl, expectConsoleErrors } = app;
  const { changeError, loadErrorTitle } = texts.dealerConfirmOnboarding;
  const confirmedKey = `persist:dealerConfirmed_${users[0]!.id}`;
  const isConfirmed = () => page.evaluate((key) => localStorage.getItem(key) === 'true', confirmedKey);
  expectConsoleErrors(/status of 503/);
  await signIn(app, { isUnlocked: true });
  await fillStores(page, { [confirmedKey]: false });
  await control('faults', { path: '/users/v1/external/dealers', status: 503 });
  await open();

  const screen = page.getByTestId('DEALER_CONFIRMATION');
  await screen.getByText(loadErrorTitle).waitFor();
  await fetch(`${sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  await screen.getByRole('button', { name: 'Try again' }).click();
  await screen.getByText('Арвел Центр Север').waitFor();

  const chooseAnother = screen.getByRole('button', { name: 'Choose another dealer' });
  await refuseNextChange(app);
  await chooseAnother.click();
  await pickDealer(app, 'Автодом Кама');
  await page.getByRole('dialog').filter({ hasText: changeError }).getByText('Close').click();
  assert.equal(await isConfirmed(), false);

  await chooseAnother.click();
  await pickDealer(app, 'Автодом Кама');
  await screen.waitFor({ state: 'detached' });
  assert.equal(await isConfirmed(), true);
  assert.equal(await countChanges(app), 2);
});

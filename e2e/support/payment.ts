import type { Page } from 'playwright-core';

/** The payment page in its iframe. It has the buttons "Pay" and "Decline", and after a declined payment "Try again". */
export const getProviderPage = (page: Page) => page.getByTestId('PAYMENT_PAGE').frameLocator('iframe');

const answers = { Pay: /^(Pay|Оплатить)$/, Decline: /^(Decline|Отклонить)$/ };

/** Confirms by the bank's code. The page then reports a success, but the payment is not finished yet. */
export async function confirmByCode(page: Page): Promise<void> {
  await getProviderPage(page).getByText('Confirm by code').click();
  await getProviderPage(page).getByText('The code is right').waitFor();
}

export const answerPayment = (page: Page, answer: keyof typeof answers) =>
  getProviderPage(page).getByRole('button', { name: answers[answer] }).click();

import type { Page } from 'playwright-core';

/** The provider's page inside the app: it has the buttons "Pay" and "Decline", and after a refusal "Try again". */
export const getProviderPage = (page: Page) => page.getByTestId('PAYMENT_PAGE').frameLocator('iframe');

const answers = { Pay: /^(Pay|Оплатить)$/, Decline: /^(Decline|Отклонить)$/ };

/** The bank's own step: its page speaks of a success, and the payment is as open as before. */
export async function confirmByCode(page: Page): Promise<void> {
  await getProviderPage(page).getByText('Confirm by code').click();
  await getProviderPage(page).getByText('The code is right').waitFor();
}

export const answerPayment = (page: Page, answer: keyof typeof answers) =>
  getProviderPage(page).getByRole('button', { name: answers[answer] }).click();

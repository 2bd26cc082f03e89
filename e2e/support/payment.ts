import type { Page } from 'playwright-core';

/** The provider's page inside the app: it has the buttons "Pay" and "Decline", and after a refusal "Try again". */
export const getProviderPage = (page: Page) => page.getByTestId('PAYMENT_PAGE').frameLocator('iframe');

export const answerPayment = (page: Page, name: 'Pay' | 'Decline') =>
  getProviderPage(page).getByRole('button', { name, exact: true }).click();

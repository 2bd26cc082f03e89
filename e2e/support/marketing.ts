import type { Page } from 'playwright-core';

/** Returns the custom fields of the next marketing operation of that name. Call it before the tap that sends it. */
export async function catchMarketingFields(page: Page, operation: string): Promise<Record<string, unknown>> {
  const request = await page.waitForRequest(
    (sent) => sent.url().endsWith('/reports/marketing') && !!sent.postData()?.includes(`"${operation}"`),
  );
  return JSON.parse(request.postData()!).body.customerAction.customFields;
}

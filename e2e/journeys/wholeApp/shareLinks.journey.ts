import { journey } from '../../support/journey';
import { catchSight } from '../../support/passingSights';
import { startAt } from '../../support/startAt';

journey('a browser without a share sheet tells whether it has copied the link', async (app) => {
  const { page, texts } = app;
  const { linkCopied, linkNotShared } = texts.common;
  await page.clock.install();
  await startAt(app, 'PublicationDetails', { id: 'news-winter' });
  const share = page.getByRole('button', { name: texts.common.share, exact: true });
  await catchSight(page.getByText(linkCopied), { cause: () => share.click() });

  await page.evaluate(() => {
    Object.assign(navigator.clipboard ?? {}, { writeText: () => Promise.reject(new Error('Refused')) });
    document.execCommand = () => false;
  });
  await catchSight(page.getByText(linkNotShared), { cause: () => share.click() });
});

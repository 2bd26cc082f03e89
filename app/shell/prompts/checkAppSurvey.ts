import { formatISO } from 'date-fns/formatISO';

import { isDealerConfirmRequired } from '@/features/dealers/dealerConfirmation';
import { isAppSurveyDue } from '@/features/support/appSurveySchedule';
import { navigateWhenUnblocked } from '@/navigation/navigateWhenUnblocked';
import { navigateTo } from '@/navigation/navigationRef';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

/** The end of the promoted contest, in local time. */
const CONTEST_END = new Date(2026, 9, 31, 23, 59, 59);
const CONTEST_EVERY_STARTS = 3;

async function offerAppSurvey(now: Date): Promise<void> {
  const { general } = storage;
  const completedAt = general.getString(GeneralStorageKeysEnum.SURVEY_COMPLETED_TIMESTAMP);
  const shownAt = general.getString(GeneralStorageKeysEnum.SURVEY_SHOWN_TIMESTAMP);
  const startCount = (general.getNumber(GeneralStorageKeysEnum.LAUNCH_COUNTER) ?? 0) + 1;

  const isDue = isAppSurveyDue({ completedAt, shownAt, startCount }, now);
  // The dealer's confirmation has priority. Nothing is stored here, so the next start checks again.
  if (isDue && isDealerConfirmRequired()) return;
  // Count starts only until the first survey: later ones depend on the date of the last survey.
  if (!completedAt && !shownAt) general.set(GeneralStorageKeysEnum.LAUNCH_COUNTER, isDue ? 0 : startCount);
  if (!isDue) return;

  await navigateWhenUnblocked(() => {
    general.set(GeneralStorageKeysEnum.SURVEY_SHOWN_TIMESTAMP, formatISO(new Date()));
    navigateTo('AppSurveyOnboarding');
  });
}

async function offerContest(now: Date): Promise<void> {
  if (now >= CONTEST_END) return;
  const count = (storage.general.getNumber(GeneralStorageKeysEnum.CONTEST_MODAL_LAUNCH_COUNTER) ?? 0) + 1;
  storage.general.set(GeneralStorageKeysEnum.CONTEST_MODAL_LAUNCH_COUNTER, count);
  if (count % CONTEST_EVERY_STARTS === 0) await navigateWhenUnblocked(() => navigateTo('ContestModal'));
}

/** Once per start: shows the app survey and above it the contest, if they are due. */
export async function checkAppSurvey(now = new Date()): Promise<void> {
  await offerAppSurvey(now);
  await offerContest(now);
}

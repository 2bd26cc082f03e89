import { SUCCEED_CODE } from '@/features/zelto/constants';
import { getTelematicsLanguageFromLocale } from '@/features/zelto/getTelematicsLanguageFromLocale';
import { ZeltoTelematicsAccountApi } from '@/services/backend/registry/telematics';

/** Has the telematics platform write to the user in this language, if they have an account there. */
export async function tellTelematicsLanguage(locale: string): Promise<void> {
  const { data: account } = await ZeltoTelematicsAccountApi.zeltoAccountControllerGetInfoTelematicsUser();
  if (!String(account?.tUserId ?? '')) return;
  const { data: reply } = await ZeltoTelematicsAccountApi.zeltoAccountControllerChangeLanguage({
    language: getTelematicsLanguageFromLocale(locale),
  });
  if (reply?.code !== SUCCEED_CODE) {
    throw new Error('Error on changing language for zelto telematics', { cause: reply?.code });
  }
}

import { SUCCEED_CODE } from '@/features/zelto/constants';
import { getTelematicsLanguageFromLocale } from '@/features/zelto/getTelematicsLanguageFromLocale';
import { ZeltoTelematicsAccountApi } from '@/services/backend/registry/telematics';

/** Sets the language of messages from the telematics platform. Does nothing for users without an account there. */
export async function setTelematicsLanguage(locale: string): Promise<void> {
  const { data: account } = await ZeltoTelematicsAccountApi.zeltoAccountControllerGetInfoTelematicsUser();
  if (!String(account?.tUserId ?? '')) return;
  const { data: response } = await ZeltoTelematicsAccountApi.zeltoAccountControllerChangeLanguage({
    language: getTelematicsLanguageFromLocale(locale),
  });
  if (response?.code !== SUCCEED_CODE) {
    throw new Error('Error on changing language for zelto telematics', { cause: response?.code });
  }
}

import { ChangeLanguageDtoLanguageEnum } from '@/api/telematics/enumerations';

export const getTelematicsLanguageFromLocale = (locale: string) =>
  locale === 'en' ? ChangeLanguageDtoLanguageEnum.English : ChangeLanguageDtoLanguageEnum.Russian;

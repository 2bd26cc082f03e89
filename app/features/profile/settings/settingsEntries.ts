import type { UserData } from '@/services/auth/authContext';
import { isProdMode } from '@/services/constants/flags';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { IconEnum } from '@/ui/theme/icons';

export function getSettingsEntries({ isAuth, isPinAuth }: { isAuth: boolean | null; isPinAuth: boolean }) {
  const { about, auth, lang, profile, support, system } = localizedStrings;
  const entries = [
    { route: 'ChangeLanguage', title: lang.lang, icon: IconEnum.Globe, isShown: true },
    { route: 'ThemeConfig', title: system.themeConfig.title, icon: IconEnum.Diamond, isShown: true },
    { route: 'Conditions', title: profile.conditions, icon: IconEnum.SmartPhone, isShown: true },
    { route: 'Privacy', title: profile.privacy, icon: IconEnum.Guarantee, isShown: true },
    {
      route: 'NotificationSettings',
      title: profile.notificationSettings,
      icon: IconEnum.NoNotification,
      isShown: isAuth,
    },
    { route: 'About', title: about.aboutApp, icon: IconEnum.SmartPhone, isShown: true },
    { route: 'SupportEntry', title: support.title, icon: IconEnum.Support24, isShown: true },
    { route: 'LockEdit', title: auth.changePin, icon: IconEnum.SmartPhone, isShown: isPinAuth },
    { route: 'Test', title: 'Test screen', icon: IconEnum.Service, isShown: !isProdMode },
    { route: 'Logout', title: profile.exit, icon: IconEnum.Logout, isShown: isAuth },
  ] as const;
  return entries.filter(({ isShown }) => isShown);
}

/** True without a link to the dealer system, or when its token has expired. */
export const needsDealerLink = (userData: UserData | null) =>
  (userData?.lsData?.exp ?? 0) * 1000 < Date.now();

import { StyleSheet } from 'react-native';

import { ConnectLSBrandSection } from '@/features/garage/tab/brands/ConnectLSBrandSection';
import { navigateTo } from '@/navigation/navigationRef';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useEffectsStyles } from '@/ui/theme/useEffectsStyles';

import { getSettingsEntries, needsDealerLink } from '../settings/settingsEntries';
import { SettingsEnvSwitch } from '../settings/SettingsEnvSwitch';
import { SettingsRow } from '../settings/SettingsRow';

export function Settings() {
  const { profile } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { commonBGWithBorderSecondary } = useEffectsStyles();
  const { isAuth, isPinAuth, userData } = useAuth();
  const rowStyle = [styles.row, commonBGWithBorderSecondary];

  return (
    <FullScreenBackLayout
      useScrollView
      title={profile.settings}
      testID="SETTING_SCREEN"
      contentContainerStyle={paddingBottomHorizontal}
    >
      {getSettingsEntries({ isAuth, isPinAuth }).map(({ route, title, icon }) => (
        <SettingsRow
          key={route}
          icon={icon}
          text={title}
          style={rowStyle}
          onPress={() => navigateTo(route)}
        />
      ))}
      {isAuth && needsDealerLink(userData) && (
        <ConnectLSBrandSection iconSize={ButtonIconSizeEnum.Small} style={styles.section} />
      )}
      <SettingsEnvSwitch style={rowStyle} />
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, marginBottom: 8 },
  section: { marginTop: 16, marginBottom: 8 },
});

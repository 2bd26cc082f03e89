import { StyleSheet, View } from 'react-native';

import { navigateTo } from '@/navigation/navigationRef';
import { tryToOpenLink } from '@/navigation/openLink';
import { appStoreLink } from '@/services/constants/links';
import { useLocale } from '@/services/locale/useLocale';
import { useAppDetails } from '@/services/utils/appDetails';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { IconEnum } from '@/ui/theme/icons';

import { Logo } from '../artwork/Logo';
import { SettingsRow } from '../settings/SettingsRow';

export function About() {
  const { about, support } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { appVersion, buildNumber } = useAppDetails();

  const rows = [
    { icon: IconEnum.Check, text: about.rateApp, onPress: () => void tryToOpenLink(appStoreLink) },
    {
      icon: IconEnum.ChatBubble,
      text: support.writeToDevelopers,
      onPress: () => navigateTo('WriteToDevelopers'),
    },
    { icon: IconEnum.Document2, text: about.takeSurvey, onPress: () => navigateTo('AppSurvey') },
  ];

  return (
    <FullScreenBackLayout
      useScrollView
      title={about.aboutApp}
      contentContainerStyle={[paddingBottomHorizontal, styles.page]}
    >
      <View style={styles.head}>
        <Logo style={styles.logo} />
        <Typography size={20}>{`${appVersion} (${buildNumber})`}</Typography>
        <Typography size={14} colorVariant="SecondaryText">
          {about.officialApp}
        </Typography>
      </View>
      {rows.map((row) => (
        <SettingsRow key={row.text} {...row} style={styles.row} />
      ))}
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 24 },
  head: { alignItems: 'center', marginBottom: 44 },
  logo: { marginTop: 32, marginBottom: 16 },
  row: { marginTop: 10, gap: 32 },
});

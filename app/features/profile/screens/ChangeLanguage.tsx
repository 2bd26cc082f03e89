import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useZeltoTelematicsErrorCodeHandler } from '@/features/zelto/connection/useZeltoTelematicsErrorCodeHandler';
import { withTimeout } from '@/platform/withTimeout';
import { AnalyticsSystemEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { layoutPadding } from '@/services/constants/layout';
import { lookUpText } from '@/services/locale/lookUpText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { IconEnum } from '@/ui/theme/icons';

import { setTelematicsLanguage } from '../settings/setTelematicsLanguage';
import { SettingsRow } from '../settings/SettingsRow';

const TELEMATICS_TIMEOUT_MS = 5000;

export function ChangeLanguage() {
  const { translations, availableLocales, currentLocale, setLocale } = useLocale();
  const { lang } = translations;
  const { isAuth } = useAuth();
  const showFailure = useZeltoTelematicsErrorCodeHandler();
  const [appliedLocale, setAppliedLocale] = useState<string>();

  const change = async (language: string) => {
    if (isAuth) {
      setAppliedLocale(language);
      await withTimeout(setTelematicsLanguage(language), TELEMATICS_TIMEOUT_MS, 'Telematics language').catch(
        (failure: unknown) => {
          aLogger.warn(failure);
          showFailure(failure);
        },
      );
      setAppliedLocale(undefined);
    }
    void trackAnalyticsEvent(AnalyticsSystemEnum.ChangeLanguage, { language });
    setLocale(language);
  };

  const renderMark = (locale: string) =>
    locale === appliedLocale ? (
      <ActivityIndicator size={24} colorVariant="primary400" />
    ) : (
      locale === currentLocale && <Typography icon={IconEnum.Mark} size={24} colorVariant="green200" />
    );

  return (
    <FullScreenBackLayout title={lang.changeLanguage} contentContainerStyle={styles.page}>
      <Typography textAlign="center" colorVariant="secondary500" style={styles.description}>
        {lang.changeLanguageDescription}
      </Typography>
      {availableLocales.map((locale) => (
        <SettingsRow
          key={locale}
          text={lookUpText(lang, locale) || locale}
          accessory={renderMark(locale)}
          aria-selected={locale === currentLocale}
          disabled={!!appliedLocale}
          style={styles.row}
          onPress={() => void change(locale)}
        />
      ))}
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: layoutPadding, paddingTop: 16, paddingBottom: 24 },
  description: { marginBottom: 16 },
  row: { marginTop: 12, paddingLeft: 36 },
});

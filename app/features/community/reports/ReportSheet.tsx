import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export function ReportSheet({ prompt, children }: PropsWithChildren<{ prompt: string }>) {
  const { report } = useLocale().translations.community;
  const { secondary300 } = useAppTheme();
  return (
    <View style={sharedLayoutStyles.gap24} testID="REPORT_FORM">
      <View style={[styles.header, { borderColor: secondary300 }]}>
        <View style={[styles.handle, { backgroundColor: secondary300 }]} />
        <Typography size={18} accessibilityRole="header">
          {report.title}
        </Typography>
      </View>
      <Typography>{prompt}</Typography>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 12, paddingBottom: 16, borderBottomWidth: 1 },
  handle: { width: 44, height: 4, borderRadius: 2 },
});

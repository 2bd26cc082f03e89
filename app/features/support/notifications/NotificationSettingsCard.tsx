import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { Divider } from '@/ui/kit/cards/Divider';
import { ThemedSwitch } from '@/ui/kit/choices/ThemedSwitch';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** Not translated: the same in both languages. */
const DEFAULT_SUBTITLE = 'Всплывающие-уведомления';

interface NotificationSettingsCardProps {
  kind: string;
  title?: string;
  description?: string;
  subtitle?: string;
  /** The switch is controlled: it shows only this value. */
  enabled: boolean;
  onToggle: (kind: string, value: boolean) => void;
}

export function NotificationSettingsCard({
  kind,
  title,
  description,
  subtitle = DEFAULT_SUBTITLE,
  enabled,
  onToggle,
}: NotificationSettingsCardProps) {
  const { altBackground } = useThemedStyles();
  return (
    <View style={[styles.card, altBackground]}>
      {!!title && <Typography size={16}>{title}</Typography>}
      {!!description && (
        <Typography size={14} colorVariant="SecondaryText">
          {description}
        </Typography>
      )}
      {!!title && !!description && <Divider />}
      <View style={[sharedLayoutStyles.rowCenterBetween, sharedLayoutStyles.gap12]}>
        <Typography size={14} style={sharedLayoutStyles.flex}>
          {subtitle}
        </Typography>
        <ThemedSwitch
          accessibilityLabel={title ?? subtitle}
          value={enabled}
          onValueChange={(value) => onToggle(kind, value)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 8, padding: 16, borderRadius: 20 } });

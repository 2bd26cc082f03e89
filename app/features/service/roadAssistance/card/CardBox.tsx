/*
 * Draws an assistance card as a box with a large title and two underlined fields: the last day of
 * validity and the value that identifies the card. The caller chooses the second label, and the
 * date passes through `formatDay` first. The component keeps no state of its own.
 */
import type { ReactNode } from 'react';
import { View, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useFormatDay } from '@/features/maintenance/useFormatDay';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface CardBoxProps {
  title: ReactNode;
  validUntil?: string;
  /** The name of the field that identifies the card, for example "Card number". */
  label: string;
  value?: string;
  style?: StyleProp<ViewStyle>;
}

/** If there is no card, the fields are empty. */
export function CardBox({ title, validUntil, label, value, style }: CardBoxProps) {
  const { myGarage } = useLocale().translations;
  const { altBackground, secondary300BC } = useThemedStyles();
  const formatDay = useFormatDay();
  // The names also serve as React keys, so `label` must differ from the translated "valid until".
  const fields = [
    [myGarage.validUntil, formatDay(validUntil)],
    [label, value],
  ];

  // `style` comes last, so the caller can override the box and its background. The values are
  // selectable, so that a user can copy the number.
  return (
    <View testID="ASSISTANCE_CARD" style={[sharedRoadAssistanceStyles.box, altBackground, style]}>
      <Typography size={28} fontWeight={700} style={styles.title}>
        {title}
      </Typography>
      <View style={sharedRoadAssistanceStyles.fields}>
        {fields.map(([name, text]) => (
          <View key={name} style={[sharedRoadAssistanceStyles.field, secondary300BC]}>
            <Typography size={12} colorVariant={TextColorEnum.Secondary}>
              {name}
            </Typography>
            <Typography size={14} selectable style={styles.value}>
              {text}
            </Typography>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Fields grow to share a row, and wrap onto the next one if they do not fit.
 */
const sharedRoadAssistanceStyles = StyleSheet.create({
  box: { width: '100%', paddingHorizontal: 16, paddingTop: 12, paddingBottom: 24, borderRadius: 16 },
  fields: { flexDirection: 'row', flexWrap: 'wrap', gap: 28 },
  field: { flexGrow: 1, borderBottomWidth: 1 },
});

/**
 * The minimum height keeps the underline in its place when a value is empty.
 */
const styles = StyleSheet.create({
  title: { lineHeight: 41, marginBottom: 12 },
  value: { minHeight: 24 },
});

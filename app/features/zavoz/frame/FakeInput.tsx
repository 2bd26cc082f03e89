/*
 * Stacks a small label above a larger value, both as plain text, so there is nothing to focus or
 * edit.
 */
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import type { TextColorName } from '@/ui/theme/themedStyles';

interface FakeInputProps {
  label: string;
  value: string;
  labelColorVariant?: TextColorName;
  /**
   * Has no default, so without it `Typography` chooses the colour of the value.
   */
  valueColorVariant?: TextColorName;
}

/** A read-only value that looks like a text field. */
export function FakeInput({
  label,
  value,
  labelColorVariant = 'secondary500',
  valueColorVariant,
}: FakeInputProps) {
  return (
    <View style={styles.field}>
      <Typography size={10} colorVariant={labelColorVariant} style={styles.label}>
        {label}
      </Typography>
      <Typography size={14} colorVariant={valueColorVariant}>
        {value}
      </Typography>
    </View>
  );
}

/**
 * Each field brings its own space below, so a column of them needs no gap.
 */
const styles = StyleSheet.create({
  field: { marginBottom: 15 },
  label: { lineHeight: 16, marginBottom: 8 },
});

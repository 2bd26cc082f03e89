import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import {
  StyledTouchableOpacity,
  type StyledTouchableOpacityProps,
} from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import type { IconGlyph } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export const SETTINGS_GLYPH_SIZE = 28;

export const settingsRowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 70,
    paddingHorizontal: 20,
    borderRadius: 20,
    gap: 16,
  },
});

interface SettingsRowProps extends Omit<StyledTouchableOpacityProps, 'children'> {
  icon?: IconGlyph;
  text: string;
  accessory?: ReactNode;
}

export function SettingsRow({ icon, text, accessory, style, ...touchableProps }: SettingsRowProps) {
  const { altBackground } = useAppTheme();
  return (
    <StyledTouchableOpacity
      accessibilityLabel={text}
      {...touchableProps}
      style={[settingsRowStyles.row, { backgroundColor: altBackground }, style]}
    >
      {icon && <Typography icon={icon} size={SETTINGS_GLYPH_SIZE} />}
      <Typography size={16} style={styles.text}>
        {text}
      </Typography>
      {accessory}
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({ text: { flex: 1, marginRight: 16 } });

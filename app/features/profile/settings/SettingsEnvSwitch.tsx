import type { StyleProp, ViewStyle } from 'react-native';

import { IS_ENV_SWITCH_AVAILABLE } from '@/services/config/environment';
import { useLocale } from '@/services/locale/useLocale';
import { SwitcherWithIcon } from '@/ui/kit/choices/SwitcherWithIcon';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { SETTINGS_GLYPH_SIZE, settingsRowStyles } from './SettingsRow';
import { useEnvSwitch } from './useEnvSwitch';

export function SettingsEnvSwitch({ style }: { style?: StyleProp<ViewStyle> }) {
  const { profile } = useLocale().translations;
  const { altBackground } = useAppTheme();
  const { isSit, isSwitching, switchEnv } = useEnvSwitch();
  if (!IS_ENV_SWITCH_AVAILABLE) return null;
  return (
    <SwitcherWithIcon
      icon={IconEnum.Refresh}
      iconSize={SETTINGS_GLYPH_SIZE}
      text={profile.envSwitch}
      textSize={16}
      value={isSit}
      isLoading={isSwitching}
      disabled={isSwitching}
      containerStyle={[settingsRowStyles.row, { backgroundColor: altBackground }, style]}
      onValueChange={switchEnv}
    />
  );
}

import { StyleSheet, type ViewStyle } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { ButtonWithSafePress } from '@/ui/kit/buttons/ButtonWithSafePress';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import type { CommandRow } from './commandRows';
import { useCommandSwitch } from './useCommandSwitch';
import { calculateZavozTelematicsStyleVariant, ZavozButtonStyleVariantEnum } from '../../frame/styleVariants';

const defaultLayout: ViewStyle = { width: 88, height: 88, borderRadius: 36 };
const outOfReach = { pointerEvents: 'none', tabIndex: -1, 'aria-hidden': true } as const;

interface ZavozTelematicsCommandButtonProps extends CommandRow {
  layoutStyle?: ViewStyle;
  /** For a faded-out button: it cannot be tapped or focused. */
  isOutOfReach?: boolean;
}

/** Must be held to send the command. Shows a spinner until the unit has executed it. */
export function ZavozTelematicsCommandButton({
  activateIcon,
  deactivateIcon = activateIcon,
  activateLabel,
  deactivateLabel,
  iconSize = 24,
  styleVariant = ZavozButtonStyleVariantEnum.General,
  showLabel = false,
  labelSize = 12,
  labelFontWeight,
  containerStyle,
  layoutStyle = defaultLayout,
  isOutOfReach = false,
  ...commandSwitch
}: ZavozTelematicsCommandButtonProps) {
  const { commands } = useLocale().translations.telematics;
  const { red300 } = useAppTheme();
  const { isActive, isUnknown, isPending, nextCommand, run } = useCommandSwitch(commandSwitch);
  const { buttonStyleVariant, iconColorVariant } = calculateZavozTelematicsStyleVariant(
    styleVariant,
    isActive,
  );
  const label = (isActive && deactivateLabel) || activateLabel;

  return (
    <ButtonWithSafePress
      testID={`ZAVOZ_COMMAND.${commandSwitch.activateCommandKey}`}
      accessibilityLabel={label || (nextCommand && commands[nextCommand].action)}
      aria-busy={isPending}
      {...(isOutOfReach && outOfReach)}
      styleVariant={buttonStyleVariant}
      progressColor={red300}
      disabled={isPending || isUnknown}
      ignoreDisabledStyle={!isUnknown}
      layoutStyle={{ ...layoutStyle, borderWidth: 0 }}
      style={[styles.face, containerStyle]}
      onSafePress={() => void run()}
    >
      {isPending ? (
        <ActivityIndicator size={iconSize} colorVariant={iconColorVariant} />
      ) : (
        <Typography
          icon={isActive ? activateIcon : deactivateIcon}
          size={iconSize}
          colorVariant={iconColorVariant}
        />
      )}
      {showLabel && (
        <ButtonText
          doNotFlex
          disabled={isUnknown}
          styleVariant={buttonStyleVariant}
          size={labelSize}
          fontWeight={labelFontWeight}
        >
          {label}
        </ButtonText>
      )}
    </ButtonWithSafePress>
  );
}

const styles = StyleSheet.create({
  face: { flexDirection: 'column', justifyContent: 'center', gap: 4, paddingHorizontal: 10 },
});

import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { ZAVError } from '@/platform/telematicsSdk/ZAVError';
import { useSharedMutation } from '@/services/query/useSharedMutation';
import { getHexOpacity } from '@/services/utils/colors';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { COLORS } from '@/ui/theme/palettes';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { useCarCommand } from '../connection/useCarCommand';
import { useZeltoTelematicsErrorCodeHandler } from '../connection/useZeltoTelematicsErrorCodeHandler';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { NOT_PERMITTED_CODE } from '../constants';
import { CommandPressable } from './CommandPressable';
import type { TelematicsButtonProps } from './telematicsButtonTypes';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import { logZAVEventToTSP } from '../reporting/logZAVEventToTSP';
import { useActiveCar } from '../vehicleState/useActiveCar';

const RIPPLE_OPACITY = 20;

/** Shows the state of one part of the active car. Releasing it after a long hold sends the command. */
export function TelematicsButton({
  getCommand,
  onPress,
  onSuccess,
  onNeedVerify,
  part,
  activeKey,
  getValueFromState,
  getIconFromState,
  getIsDisabledFromState,
  enabled = true,
  isDisabledOnActive = false,
  isLoading,
  icon,
  activeIcon = icon,
  iconSize = 32,
  iconColor,
  activeIconColor = COLORS.secondary100,
  defaultIconColor,
  text,
  activeText,
  hideText = false,
  textStyle,
  defaultTranslations,
  activeTranslation,
  doNotShowToasts = false,
  styleVariant,
  rippleColor,
  children,
  ...pressableProps
}: TelematicsButtonProps) {
  const { secondary500 } = useAppTheme();
  const { state, permissions } = useActiveCar();
  const { activeVIN } = useZeltoTelematicsInfo();
  const sendCommand = useCarCommand();
  const showFailure = useZeltoTelematicsErrorCodeHandler();

  const readValue = (from: ZAVVehicleState) =>
    getValueFromState?.(from) ?? (activeKey ? from[activeKey] : null) ?? null;
  const value = state ? readValue(state) : null;
  const isActive = !!value;
  const isUnknown = !state && !!(getValueFromState ?? activeKey);
  const texts = isActive ? activeTranslation : defaultTranslations;
  const command = permissions && getCommand?.(value, permissions);
  const isForbidden = !!command && !isGranted(command.needs, permissions);
  const isDisabled =
    !enabled ||
    !permissions ||
    isUnknown ||
    // A missing permission disables only the command: `onPress` still works.
    (getIsDisabledFromState?.(state ?? {}, permissions) ?? (isForbidden && !onPress));
  const hasNothingToDo = isActive && isDisabledOnActive && !!getCommand;

  const toastId = icon || activeKey || text || 'zelto-telematics';
  const { run: invokeCommand, isRunning } = useSharedMutation(
    ['zelto', activeVIN, 'commands', part ?? toastId],
    async () => {
      if (!command) return;
      if (isForbidden) {
        if (!doNotShowToasts) showFailure(new ZAVError('Not permitted', NOT_PERMITTED_CODE), toastId);
        return;
      }
      const run = () => {
        void logZAVEventToTSP(activeVIN, command.event);
        return command.send();
      };
      await sendCommand(run, {
        toastId,
        process: texts?.process,
        success: texts?.success,
        isQuiet: doNotShowToasts,
        onNeedVerify,
        isDone: (reported) => !!readValue(reported) !== isActive,
        onSuccess,
      });
    },
  );
  const isBusy = isLoading ?? (isRunning || (isUnknown && !!activeVIN));

  const caption = texts?.action || (isActive && activeText) || text;
  const glyph = (state && getIconFromState?.(state)) || (isActive ? activeIcon : icon);
  const color = iconColor ?? (isActive ? activeIconColor : (defaultIconColor ?? secondary500));
  const { Primary, WhiteBlack } = ButtonStyleVariantEnum;

  return (
    <CommandPressable
      accessibilityLabel={caption}
      {...pressableProps}
      aria-busy={isBusy}
      isActive={isActive}
      looksDisabled={isDisabled}
      isTouchable={!isDisabled && !isBusy && !hasNothingToDo}
      styleVariant={styleVariant ?? (isActive ? Primary : WhiteBlack)}
      rippleColor={
        rippleColor ?? getHexOpacity(isActive ? COLORS.secondary100 : COLORS.primary200, RIPPLE_OPACITY)
      }
      onTap={onPress && (() => onPress(value))}
      onConfirm={getCommand && (() => void invokeCommand())}
    >
      {isBusy ? (
        <ActivityIndicator size={iconSize} color={color} />
      ) : (
        !!glyph && <Typography icon={glyph} size={iconSize} color={color} />
      )}
      {!hideText && !!caption && (
        <Typography
          textAlign="center"
          colorVariant={isActive ? 'white' : 'PrimaryText'}
          style={[sharedLayoutStyles.mt12, textStyle]}
        >
          {caption}
        </Typography>
      )}
      {children}
    </CommandPressable>
  );
}

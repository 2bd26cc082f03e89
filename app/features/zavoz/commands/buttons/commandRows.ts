import type { StyleProp, ViewStyle } from 'react-native';

import type { LocalizedStrings } from '@/services/locale/localizedStrings';
import { useLocale } from '@/services/locale/useLocale';
import type { TextSize, TextWeight } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';

import { ZavozButtonStyleVariantEnum } from '../../frame/styleVariants';
import type { TelematicsStateEnum } from '../../state/TelematicsStateEnum';
import { useTelematicsAvailableCommandsQuery } from '../queries';
import { type SendableCommand, successCommandStatesRecord } from '../successCommandStatesRecord';
import { TelematicsCommandsEnum as Command } from '../TelematicsCommandsEnum';

/** The commands of a button, and the state that shows whether it is active. */
export interface CommandSwitch {
  unitId: string;
  stateKey: TelematicsStateEnum;
  /** The button is active while the state has this value. Undefined for a button that is never active. */
  activeStateValue?: string;
  /** Sent while the button is not active. */
  activateCommandKey: SendableCommand;
  deactivateCommandKey?: SendableCommand;
}

export interface CommandRow extends CommandSwitch {
  /** Shown while the button is active, or always if there is no `deactivateIcon`. */
  activateIcon: IconGlyph;
  deactivateIcon?: IconGlyph;
  /** Shown while the button is not active, or always if there is no `deactivateLabel`. */
  activateLabel: string;
  deactivateLabel?: string;
  iconSize?: TextSize;
  styleVariant?: ZavozButtonStyleVariantEnum;
  showLabel?: boolean;
  labelSize?: TextSize;
  labelFontWeight?: TextWeight;
  containerStyle?: StyleProp<ViewStyle>;
}

type CommandTexts = LocalizedStrings['telematics']['commands'];

const describe = (unitId: string, texts: CommandTexts, on: SendableCommand, off?: SendableCommand) => ({
  unitId,
  stateKey: successCommandStatesRecord[on].state,
  activeStateValue: successCommandStatesRecord[on].activeValue,
  activateCommandKey: on,
  deactivateCommandKey: off,
  activateLabel: texts[on].action,
  deactivateLabel: off && texts[off].action,
});

/** The engine and the alarm. Units without an alarm have the door lock instead. */
export function useTelematicsFloatingButtons(unitId: string): CommandRow[] {
  const texts = useLocale().translations.telematics.commands;
  const available = useTelematicsAvailableCommandsQuery(unitId).data ?? {};
  const rows: CommandRow[] = [];

  if (available[Command.RemoteOn]) {
    rows.push({
      ...describe(unitId, texts, Command.RemoteOn, Command.RemoteOff),
      activateIcon: IconEnum.TurnOff,
      deactivateIcon: IconEnum.TurnOn,
      activateLabel: '',
      styleVariant: ZavozButtonStyleVariantEnum.Primary,
      iconSize: 32,
    });
  }
  if (available[Command.GuardOn]) {
    rows.push({
      ...describe(unitId, texts, Command.GuardOn, Command.GuardOff),
      activateIcon: IconEnum.Alarm,
      styleVariant: ZavozButtonStyleVariantEnum.Secondary,
      showLabel: true,
      labelSize: 18,
      labelFontWeight: 600,
      containerStyle: sharedLayoutStyles.colReverse,
    });
  } else if (available[Command.LockOn]) {
    rows.push({
      ...describe(unitId, texts, Command.LockOff, Command.LockOn),
      activateIcon: IconEnum.OpenLock,
      deactivateIcon: IconEnum.Lock2,
      showLabel: true,
    });
  }
  return rows;
}

const quickCommands: [icon: IconGlyph, on: SendableCommand, off?: SendableCommand][] = [
  [IconEnum.Warning2, Command.FindMeOn, Command.FindMeOff],
  [IconEnum.Lights2, Command.LightOn],
  [IconEnum.Horn, Command.HornOn],
  [IconEnum.Location, Command.Position],
  [IconEnum.ServiceMode, Command.ValetOn, Command.ValetOff],
];

export function useZavozTelematicsCommandButtons(unitId: string): { data: CommandRow[]; isLoading: boolean } {
  const texts = useLocale().translations.telematics.commands;
  const { data: available, isLoading } = useTelematicsAvailableCommandsQuery(unitId);
  const data = quickCommands
    .filter(([, on]) => available?.[on])
    .map(([icon, on, off]): CommandRow => ({
      ...describe(unitId, texts, on, off),
      activateIcon: icon,
      iconSize: 32,
    }));
  return { data, isLoading };
}

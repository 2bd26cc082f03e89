import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';

import type { CarCommand } from './carCommands';
import type { CommandTexts } from './telematicsButtonTypes';
import {
  SiblingsCountEnum,
  TelematicsModalButton,
  type TelematicsModalButtonProps,
} from './TelematicsModalButton';

interface CommandCardProps extends TelematicsModalButtonProps {
  command: CarCommand;
  texts: CommandTexts;
  /** Whether the part is already in the position that the command sets. */
  isCurrent?: (state: ZAVVehicleState) => boolean;
  /** Closes the dialog that contains the card. */
  close?: () => void;
}

/** Sends one command. The default width fits three cards in a row. */
export function CommandCard({ command, texts, isCurrent, close, ...cardProps }: CommandCardProps) {
  return (
    <TelematicsModalButton
      getCommand={() => command}
      siblingButtonsCount={SiblingsCountEnum.Three}
      isDisabledOnActive
      defaultTranslations={texts}
      activeTranslation={texts}
      getValueFromState={isCurrent}
      onNeedVerify={close}
      onSuccess={close}
      {...cardProps}
    />
  );
}

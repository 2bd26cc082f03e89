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
  /** Whether the part already is where the command would put it. */
  isCurrent?: (state: ZAVVehicleState) => boolean;
  /** Closes the dialog around the card. */
  close?: () => void;
}

/** A card of one command, by default one of three. */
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

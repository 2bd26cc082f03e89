import type { CarCommand } from './carCommands';
import type { ButtonValue, TelematicsButtonProps } from './telematicsButtonTypes';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { isGranted, type ZeltoPermissions } from '../permissions/getIsZAVCommandPermitted';
import { logZAVEventToTSP } from '../reporting/logZAVEventToTSP';

/** The properties by which a button reports and sends the command that `choose` picks for its value. */
export function useHoldCommand(
  choose: (value: ButtonValue, permissions: ZeltoPermissions) => CarCommand,
): Pick<TelematicsButtonProps, 'onSafePress' | 'getIsHoldPermitted'> {
  const { activeVIN } = useZeltoTelematicsInfo();
  return {
    getIsHoldPermitted: (value, permissions) => isGranted(choose(value, permissions).needs, permissions),
    onSafePress: (value, permissions) => {
      const { event, send } = choose(value, permissions);
      void logZAVEventToTSP(activeVIN, event);
      return send();
    },
  };
}

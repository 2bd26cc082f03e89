/*
 * Fills the screen with an explanation when the network or the service is unavailable. With a lost
 * network it shows only the icon and the heading. Otherwise it adds a hint and a button that sends
 * a harmless command, and the answer decides whether the caller's availability flag is set back to
 * true.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { IconEnum } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';

import { ZavozTelematicsControlButton } from './ZavozTelematicsControlButton';
import { TelematicsCommandsEnum } from '../commands/TelematicsCommandsEnum';
import { useSendCommand } from '../commands/useSendCommand';

interface ZavozTelematicsOfflineModeProps {
  isNetworkConnectionLost: boolean;
  unitId: string;
  /**
   * Called only with true here, after a check that got through. The caller is then expected to
   * show its normal content again.
   */
  setIsServiceAvailable: (isAvailable: boolean) => void;
}

export function ZavozTelematicsOfflineMode({
  isNetworkConnectionLost,
  unitId,
  setIsServiceAvailable,
}: ZavozTelematicsOfflineModeProps) {
  const texts = useLocale().translations.telematics.remoteControl;
  const sendCommand = useSendCommand(unitId);
  const showError = useErrorToast();

  // Checks the service with the position command, the only one without an effect on the car.
  const { send: checkService, isSending: isChecking } = useSend(
    () => sendCommand(TelematicsCommandsEnum.Position),
    {
      // SERVICE_DISABLED leaves the flag alone and shows a message, so the user can try again. Any
      // other response counts as available, whatever its result, because the service did answer.
      // An empty response changes nothing.
      onSuccess: (response) => {
        if (response?.result === 'SERVICE_DISABLED') showError(texts.notAvailable);
        else if (response) setIsServiceAvailable(true);
      },
    },
  );

  // The check needs the network, so the button is left out while the connection is lost.
  return (
    <View style={[sharedLayoutStyles.center, sharedLayoutStyles.paddingHorizontal, styles.view]}>
      <Typography icon={IconEnum.Sadface} size={96} colorVariant="primary400" />
      <Typography accessibilityRole="alert" fontWeight={700} size={20} textAlign="center">
        {isNetworkConnectionLost ? texts.networkOffline : texts.blockOffline}
      </Typography>
      {!isNetworkConnectionLost && (
        <>
          <Typography colorVariant={TextColorEnum.Secondary} textAlign="center">
            {texts.blockOfflineHint}
          </Typography>
          <View style={sharedLayoutStyles.row}>
            <ZavozTelematicsControlButton
              icon={IconEnum.Warning2}
              title={isChecking ? texts.blockOfflineCommandProgress : texts.blockOfflineCommandAction}
              isInProgress={isChecking}
              containerStyle={styles.check}
              onPress={() => void checkService()}
            />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * `check` replaces the 15% basis that the button sets for itself, so its width starts from the
 * caption and then grows to fill the row.
 */
const styles = StyleSheet.create({
  view: { flexGrow: 1, gap: 10 },
  check: { flexBasis: 'auto' },
});

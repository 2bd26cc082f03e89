import { useIsFocused } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';
import { View } from 'react-native';

import { shareFile } from '@/platform/share';
import { ZAVTelematics } from '@/platform/telematicsSdk';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { IconButton } from '@/ui/kit/buttons/IconButton';
import { SwitcherWithIcon } from '@/ui/kit/choices/SwitcherWithIcon';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { IconEnum } from '@/ui/theme/icons';

import { formatLogSize } from './formatLogSize';
import { useIsLoggingEnabledQuery, useLogSizeQuery } from './queries';

/** Not translated: this text is Russian in both languages. */
const CLEAR_TEXT = 'Очистить записи';

const logFailure = (cause: unknown) =>
  void aLogger.error(new Error('Error on telematics logs deletion', { cause }));

async function shareLog(): Promise<void> {
  await ZAVTelematics.commitLogsToFile();
  const uri = ZAVTelematics.getLogFileUri();
  if (uri) await shareFile(uri, 'text/plain');
}

export function ZeltoTelematicsLoggingConfig() {
  const { common, telematics } = useLocale().translations;
  const isLogging = useIsLoggingEnabledQuery();
  const { data: size, refetch: refetchSize } = useLogSizeQuery(useIsFocused());

  // Not `useSend`: it would ignore a second change of the switch during the refetch after the first.
  const switching = useMutation({
    mutationFn: async (turnsOn: boolean) =>
      turnsOn ? ZAVTelematics.enableLogging() : ZAVTelematics.disableLogging(),
    onError: logFailure,
    onSettled: () => isLogging.refetch(),
  });
  const clearing = useSend(() => ZAVTelematics.flushLogFile(), {
    onSuccess: () => refetchSize(),
    onFailure: logFailure,
  });
  // Ignore errors: closing the share dialog may count as one.
  const sharing = useSend(shareLog, { onFailure: () => undefined });

  return (
    <>
      <SwitcherWithIcon
        icon={IconEnum.Document2}
        text={telematics.settings.loggingFlag}
        value={!!isLogging.data}
        isLoading={isLogging.isLoading || switching.isPending}
        disabled={isLogging.isLoading}
        onValueChange={(turnsOn) => switching.mutate(turnsOn)}
      />
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap16]}>
        <ButtonWithText
          text={CLEAR_TEXT}
          styleVariant={ButtonStyleVariantEnum.Red}
          isLoading={clearing.isSending}
          disabled={clearing.isSending || !size}
          style={sharedLayoutStyles.flex}
          onPress={() => void clearing.send()}
        />
        <Typography testID="ZELTO_SETTINGS.LOG_SIZE">
          {size === undefined ? '' : formatLogSize(size)}
        </Typography>
        <IconButton
          accessibilityLabel={common.share}
          icon={IconEnum.Share}
          sizeVariant={ButtonIconSizeEnum.Medium}
          styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
          isLoading={sharing.isSending}
          disabled={sharing.isSending || !size}
          onPress={() => void sharing.send()}
        />
      </View>
    </>
  );
}

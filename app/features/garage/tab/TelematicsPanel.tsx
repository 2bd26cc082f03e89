import { StyleSheet, View } from 'react-native';

import { DataPolicyTypeEnum } from '@/api/users/enumerations';
import { useDataPolicyQuery } from '@/features/auth/queries';
import { useTelematicsProfilesQuery } from '@/features/zavoz/queries';
import { useZeltoTelematicsInfo } from '@/features/zelto/connection/useZeltoTelematicsInfo';
import { useZeltoTelematicsVehiclesQuery } from '@/features/zelto/queries';
import { ZeltoTelematicsClimateInfo } from '@/features/zelto/widgets/ZeltoTelematicsClimateInfo';
import { ZeltoTelematicsQuickActions } from '@/features/zelto/widgets/ZeltoTelematicsQuickActions';
import { ZeltoTelematicsRemainingResourcesInfo } from '@/features/zelto/widgets/ZeltoTelematicsRemainingResourcesInfo';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isTelematicsSdkAvailable } from '@/platform/telematicsSdk';
import { isRefusal } from '@/services/errors/isRefusal';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { CardEntryButton } from '@/ui/kit/buttons/CardEntryButton';
import { InfoBlock } from '@/ui/kit/cards/InfoBlock';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

const filterType = DataPolicyTypeEnum.TelematicsZav;
const REMOTE_CONTROL = 'ZeltoTelematicsRemoteControl';
const ONBOARDING = 'ZeltoTelematicsOnboarding';

interface TelematicsPanelProps {
  isShown: boolean;
  hasActivatedCar: boolean;
}

/** Commands and state of the active car. Stays mounted while it is hidden, so that a running command can finish. */
export function TelematicsPanel({ isShown, hasActivatedCar }: TelematicsPanelProps) {
  const { common, policy, telematics } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  const navigation = useAppNavigation();
  const { activeVIN, unreachableVIN, initializeSDK } = useZeltoTelematicsInfo();
  const { data: policies } = useDataPolicyQuery(filterType, { enabled: !!activeVIN });
  const needsConsent = !!policies?.length;

  // After a 4xx there is nothing to retry: the user has no such telematics.
  const systems = [useZeltoTelematicsVehiclesQuery(), useTelematicsProfilesQuery()];
  const { status, retry } = useQueryState(...systems.filter(({ error }) => !isRefusal(error)));
  const hasFailed = status === 'failed';
  const isUnreachable = isShown && isTelematicsSdkAvailable && !!unreachableVIN;
  const reconnect = () => {
    retry();
    if (unreachableVIN) void initializeSDK(unreachableVIN);
  };

  const openRemoteControl = () => {
    const isOnboarded = storage.general.getBoolean(GeneralStorageKeysEnum.ZAV_ONBOARDING_FINISHED);
    const thenControl = { screenAfterFinished: REMOTE_CONTROL } as const;
    const thenOnboarding = { screenAfterFinished: ONBOARDING, paramsAfterFinished: thenControl } as const;
    if (needsConsent)
      navigation.navigate('PolicyConfirmation', {
        filterType,
        ...(isOnboarded ? thenControl : thenOnboarding),
      });
    else if (isOnboarded) navigation.navigate(REMOTE_CONTROL);
    else navigation.navigate(ONBOARDING, thenControl);
  };

  // No `gap`: a widget can render nothing, and must then leave no space.
  const widgetStyle = [sharedLayoutStyles.mt16, !isShown && sharedLayoutStyles.hidden];
  const halfWidgetStyle = [widgetStyle, sharedLayoutStyles.flex];

  return (
    <>
      {!isTelematicsSdkAvailable && hasActivatedCar && (
        <InfoBlock
          icon={IconEnum.Warning}
          text={telematics.remoteControl.unavailable}
          containerStyle={widgetStyle}
        />
      )}
      {(hasFailed || isUnreachable) && (
        <LoadFailure
          isCompact
          text={telematics.remoteControl[isUnreachable ? 'unreachable' : 'notLoaded']}
          style={sharedLayoutStyles.mt16}
          onRetry={reconnect}
        />
      )}
      <ZeltoTelematicsQuickActions isDisabled={needsConsent} containerStyle={widgetStyle} />
      {!!activeVIN && needsConsent && (
        <View style={[styles.notice, altBackground]}>
          <Typography size={14}>{policy.description}</Typography>
          <ButtonWithText
            text={common.watch}
            onPress={() => navigation.navigate('PolicyConfirmation', { filterType })}
          />
        </View>
      )}
      <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap16]}>
        <ZeltoTelematicsRemainingResourcesInfo containerStyle={halfWidgetStyle} />
        <ZeltoTelematicsClimateInfo containerStyle={halfWidgetStyle} />
      </View>
      {!!activeVIN && isShown && (
        <CardEntryButton
          isDark
          text={telematics.remoteControl.goToRemoteControl}
          style={sharedLayoutStyles.mt16}
          onPress={openRemoteControl}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ notice: { gap: 12, marginTop: 16, padding: 16, borderRadius: 20 } });

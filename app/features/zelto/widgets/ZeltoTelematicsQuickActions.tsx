import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useQueryState } from '@/services/query/useQueryState';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ZeltoTelematicsEngineButton } from '../buttons/ZeltoTelematicsEngineButton';
import { ZeltoTelematicsLockButton } from '../buttons/ZeltoTelematicsLockButton';
import { ZeltoTelematicsQuickActionsMapButton } from '../buttons/ZeltoTelematicsQuickActionsMapButton';
import { ZeltoTelematicsSunroofButton } from '../buttons/ZeltoTelematicsSunroofButton';
import { ZeltoTelematicsTrunkButton } from '../buttons/ZeltoTelematicsTrunkButton';
import { ZeltoTelematicsWindowsButton } from '../buttons/ZeltoTelematicsWindowsButton';
import { getDefaultTelematicsConfig } from '../config/telematicsConfig';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../permissions/ZeltoPermissionsEnum';
import { useZeltoTelematicsPermissionsQuery } from '../queries';
import { useActiveCar } from '../vehicleState/useActiveCar';
import { useTelematicsStateQuery } from '../vehicleState/useTelematicsStateQuery';
import { getDoesVehicleSupportEngineControl } from '../vehicleState/vehicleAbilities';

interface ZeltoTelematicsQuickActionsProps {
  isDisabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The quick actions that the user has selected: first the engine, then a panel with the others. */
export const ZeltoTelematicsQuickActions = memo(function ZeltoTelematicsQuickActions(
  props: ZeltoTelematicsQuickActionsProps,
) {
  // React bug: directly inside `memo`, the `useEffectEvent` of `useQueryState` keeps the values of the first render,
  // and would refetch the permissions of the first car.
  return <QuickActionsRow {...props} />;
});

function QuickActionsRow({ isDisabled = false, containerStyle }: ZeltoTelematicsQuickActionsProps) {
  const { primary400 } = useAppTheme();
  const { shadow, surface } = useThemedStyles();
  const { vin, vehicle, permissions, config, isConfigLoading } = useActiveCar();
  const { status, failure, retry } = useQueryState(
    useZeltoTelematicsPermissionsQuery(),
    useTelematicsStateQuery(vin),
  );
  if (status === 'failed')
    return <LoadFailure isCompact failure={failure} style={containerStyle} onRetry={retry} />;
  if (!vehicle) return null;
  if (isConfigLoading || (!permissions && status === 'loading'))
    return <View style={[surface, styles.emptyPanel, containerStyle]} />;
  if (!isGranted(ZeltoPermissionsEnum.RemoteControl, permissions)) return null;

  const { engine_start: wantsEngine, ...chosen } = (
    config ?? getDefaultTelematicsConfig(vehicle, permissions)
  ).quickAccess;
  const inPanel = {
    enabled: !isDisabled,
    hideText: true,
    styleVariant: ButtonStyleVariantEnum.WhiteBlack,
    activeIconColor: primary400,
  };

  return (
    // Reset the state when the car changes: a running search for the previous car must not show its spinner here.
    <View key={vin} style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8, containerStyle]}>
      {wantsEngine && getDoesVehicleSupportEngineControl(vehicle, permissions) && (
        <ZeltoTelematicsEngineButton
          enabled={!isDisabled}
          hideText
          sizeVariant={ButtonIconSizeEnum.Large}
          defaultIconColor={primary400}
          style={shadow}
        />
      )}
      {Object.values(chosen).some(Boolean) && (
        <View style={[surface, sharedLayoutStyles.rowCenter, styles.panel]}>
          {chosen.lock && <ZeltoTelematicsLockButton {...inPanel} />}
          {chosen.find_car && <ZeltoTelematicsQuickActionsMapButton isDisabled={isDisabled} />}
          {chosen.windows && <ZeltoTelematicsWindowsButton {...inPanel} />}
          {chosen.trunk && <ZeltoTelematicsTrunkButton {...inPanel} />}
          {chosen.sunroof && <ZeltoTelematicsSunroofButton {...inPanel} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, height: 72, justifyContent: 'space-evenly' },
  /** Keeps what is below in its place while the permissions or the config are loading. */
  emptyPanel: { height: 72 },
});

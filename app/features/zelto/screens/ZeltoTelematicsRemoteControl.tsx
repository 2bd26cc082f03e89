/*
 * Builds the hub page of the active car: its figures and quick actions first, then entries that
 * lead to other telematics screens. The vehicle and its permissions come from one hook, and the
 * screen derives from them which entries are shown and which are disabled. The entries written out
 * here send no command themselves; a press navigates or opens the service page.
 */
import { VehicleBodyAuthorizeTypeEnum } from '@/api/telematics/enumerations';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { IconEnum } from '@/ui/theme/icons';

import { ButtonWithClimateInfo } from '../hub/ButtonWithClimateInfo';
import {
  ZeltoTelematicsCarState,
  ZeltoTelematicsMileage,
  ZeltoTelematicsVehicleInfo,
} from '../hub/carFigures';
import { HubEntry } from '../hub/HubEntry';
import { ZeltoTelematicsDriveSection } from '../hub/ZeltoTelematicsDriveSection';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum as Permission } from '../permissions/ZeltoPermissionsEnum';
import { useOpenServicePage } from '../servicePage/useOpenServicePage';
import { useActiveCar } from '../vehicleState/useActiveCar';
import { ZeltoTelematicsQuickActions } from '../widgets/ZeltoTelematicsQuickActions';
import { ZeltoSectionHeading } from '../ZeltoSectionHeading';

/**
 * A missing permission has one of two effects. The main control and zone entries stay visible but
 * disabled, while the preparation and charge schedule entries are left out. The QR code, map,
 * settings and subscription entries have no check here, so they can be pressed whatever the
 * permissions are.
 */
export function ZeltoTelematicsRemoteControl() {
  const { telematics } = useLocale().translations;
  const { remoteControl } = telematics;
  const navigation = useAppNavigation();
  // The padding is applied to the scrolled content and not to the frame around it, so the last
  // entry can be scrolled clear of the bottom edge.
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const openServicePage = useOpenServicePage();
  // The vehicle can be missing, and the page still renders then: the header title uses its
  // fallback, and the comparison of `authorizeType` is false, which hides the share entry.
  const { vehicle, permissions } = useActiveCar();
  // Binds the current permissions, so each entry names only the one it needs. With no grant for
  // `ZoneControl`, `disabled={!may(...)}` becomes true; with no grant for `ChargePreparation`, the
  // `&&` expression is false and React renders nothing in its place.
  const may = (permission: Permission) => isGranted(permission, permissions);

  // The share entry depends on the vehicle's `authorizeType` and not on a permission: it is
  // rendered for `Bound` and left out for other values.
  return (
    <FullScreenBackLayout
      useScrollView
      testID="ZELTO_HUB"
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.gap8]}
      renderTopBar={
        <HeaderWithBackButton
          text={vehicle?.fullName ?? ''}
          rightButtonIcon={IconEnum.QRCode}
          rightButtonLabel={telematics.qrScan.title}
          onRightButtonPress={() => navigation.navigate('ZeltoTelematicsQrCode')}
        />
      }
    >
      <ZeltoTelematicsVehicleInfo itemStyle={sharedLayoutStyles.justifyCenter} />
      <ZeltoTelematicsCarState />
      <ZeltoTelematicsMileage />
      <ZeltoTelematicsQuickActions />
      <HubEntry
        text={telematics.mainControl.title}
        leftIcon={IconEnum.Car}
        leftIconSize={ButtonIconSizeEnum.Large}
        disabled={!may(Permission.RemoteControl)}
        onPress={() => navigation.navigate('ZeltoTelematicsMainControl')}
      />
      <ButtonWithClimateInfo />

      <ZeltoSectionHeading>{remoteControl.maps}</ZeltoSectionHeading>
      <HubEntry
        text={remoteControl.findOnMap}
        leftIcon={IconEnum.Location}
        onPress={() => navigation.navigate('ZeltoTelematicsMap')}
      />
      <HubEntry
        text={telematics.zoneControl.title}
        leftIcon={IconEnum.Zone}
        disabled={!may(Permission.ZoneControl)}
        onPress={() => navigation.navigate('ZeltoTelematicsZoneList')}
      />

      <ZeltoTelematicsDriveSection />
      {may(Permission.VehiclePreparation) && (
        <HubEntry
          text={remoteControl.configurePreparation}
          leftIcon={IconEnum.CarSchedule}
          simpleLeftIcon={false}
          onPress={() => navigation.navigate('ZeltoTelematicsPreparationList')}
        />
      )}

      <ZeltoSectionHeading>{remoteControl.actions}</ZeltoSectionHeading>
      {vehicle?.authorizeType === VehicleBodyAuthorizeTypeEnum.Bound && (
        <HubEntry
          text={telematics.shareAccess.title}
          leftIcon={IconEnum.Group}
          onPress={() => navigation.navigate('ZeltoTelematicsShareList')}
        />
      )}
      {may(Permission.ChargePreparation) && (
        <HubEntry
          text={telematics.chargeSchedule.title}
          leftIcon={IconEnum.Lightning}
          onPress={() => navigation.navigate('ZeltoTelematicsChargeList')}
        />
      )}
      <HubEntry
        text={telematics.settings.title}
        leftIcon={IconEnum.Settings}
        onPress={() => navigation.navigate('ZeltoTelematicsSettings')}
      />
      <HubEntry
        text={telematics.profile.mySubscriptions}
        leftIcon={IconEnum.Profile}
        onPress={openServicePage}
      />
    </FullScreenBackLayout>
  );
}

/*
 * Draws a button that sends a place to the active car and tells the user how the request is going.
 * A press passes the VIN and the place through `useSend` to `sendToCar`, which shows a progress
 * toast, logs the command, builds the destination and calls the backend. The outcome then goes to
 * the failure handler or to the success callback. Both work with the toast id used for the
 * progress message, so the id ties the steps together. The button stays disabled until there is an
 * active VIN, a place and the permission.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import { ZeltoTelematicsVehicleApi } from '@/services/backend/registry/telematics';
import { layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { ButtonStyleVariantEnum, getButtonStyleKey } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { useButtonTextColorMap } from '@/ui/kit/buttons/buttonThemedStyles';
import { ButtonWithSafePress } from '@/ui/kit/buttons/ButtonWithSafePress';
import { useSend } from '@/ui/kit/requests/useSend';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { getAddressFromFeature, getNameFromFeature, type Place } from './places';
import { requireSuccess } from '../connection/requireSuccess';
import { useZeltoTelematicsErrorCodeHandler } from '../connection/useZeltoTelematicsErrorCodeHandler';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { getPointFromFeature } from '../location/getPointFromFeature';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../permissions/ZeltoPermissionsEnum';
import { useZeltoTelematicsPermissionsQuery } from '../queries';
import { logZAVEventToTSP } from '../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../reporting/ZeltoCommandCodeEnum';

/**
 * The progress and success toasts spread this object, and the failure handler receives its `id`.
 * Keep a single id for all of them, or a failure could no longer be matched to the progress toast.
 */
const TOAST = {
  actionType: 'distinct-id-push',
  id: 'zelto-telematics-sendToCar',
  type: ToastType.Success,
} as const;
const SUCCESS_TOAST_MS = 7000;
const IN_CARD: ViewStyle = { width: layoutWidth - 32, height: 44, borderRadius: 16, borderWidth: 1 };

interface ZeltoTelematicsSendCoordsButtonProps {
  feature: Place | undefined;
  /** Called after the platform has confirmed the request. */
  onSuccess?: (place: Place) => unknown;
  /**
   * Replaces `IN_CARD` as a whole and is not merged with it. A caller that passes only a width
   * loses the default height, radius and border width.
   */
  layoutStyle?: ViewStyle;
}

/** A long hold sends a place to the active car's navigation. Needs no access code. */
export function ZeltoTelematicsSendCoordsButton({
  feature,
  onSuccess,
  layoutStyle = IN_CARD,
}: ZeltoTelematicsSendCoordsButtonProps) {
  const texts = useLocale().translations.telematics.commands.sendToCar;
  const { primary400 } = useAppTheme();
  const { activeVIN } = useZeltoTelematicsInfo();
  const { data: permissions } = useZeltoTelematicsPermissionsQuery();
  const dispatch = useToastsDispatch();
  const showFailure = useZeltoTelematicsErrorCodeHandler();

  // The VIN and the place are arguments, not values read from the component, so a request keeps
  // the car and the place of the press even if either changes while it runs.
  const sendToCar = async (vin: string, place: Place) => {
    dispatch({ ...TOAST, message: texts.process, showActivityIndicator: true, iconColor: primary400 });
    // Not awaited, so the request does not wait for the log. As it comes before the request,
    // failed attempts are logged too.
    void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.SendToCar);
    // Missing texts fall back inside the readers: a place with only the geocoder text "Line" is
    // sent with "Line" as both its name and its address.
    const destination = {
      name: getNameFromFeature(place),
      address: getAddressFromFeature(place),
      vin,
      ...getPointFromFeature(place),
    };
    requireSuccess(
      await ZeltoTelematicsVehicleApi.zeltoVehicleControllerDestinationSend(destination),
      'Error on sending destination to car',
    );
  };
  const { send, isSending } = useSend(sendToCar, {
    onFailure: (failure) => showFailure(failure, TOAST.id),
    // `place` is the one that was sent, which may differ from the current `feature` by now. Unlike
    // the progress toast, this one sets its own dismissal, after 7 seconds.
    onSuccess: (_result, _vin, place) => {
      dispatch({
        ...TOAST,
        message: texts.success,
        isAutoDismissible: true,
        autoDismissTimeout: SUCCESS_TOAST_MS,
      });
      return onSuccess?.(place);
    },
  });

  // While the permissions are still loading, `permissions` is undefined and `isGranted` returns
  // false, so the button starts disabled and is enabled once they arrive.
  const disabled = !activeVIN || !feature || !isGranted(ZeltoPermissionsEnum.SendCoordsToCar, permissions);
  // Leaves out `isSending` on purpose of the styling: the text and spinner colours depend only on
  // the lasting reasons for being disabled.
  const appearance = { styleVariant: ButtonStyleVariantEnum.Secondary, disabled };
  const color = useButtonTextColorMap()[getButtonStyleKey(appearance.styleVariant, { disabled })];

  // During a request the button is disabled against a second press, while `ignoreDisabledStyle`
  // keeps its normal look around the spinner. The check in `onSafePress` also narrows both values
  // to the defined ones that `send` needs.
  return (
    <ButtonWithSafePress
      {...appearance}
      disabled={disabled || isSending}
      ignoreDisabledStyle={isSending}
      accessibilityLabel={`${texts.action}: ${getNameFromFeature(feature)}`}
      aria-busy={isSending}
      layoutStyle={layoutStyle}
      style={styles.button}
      onSafePress={() => activeVIN && feature && void send(activeVIN, feature)}
    >
      {isSending ? (
        <ActivityIndicator size={16} color={color} />
      ) : (
        <>
          <ButtonText {...appearance} doNotFlex size={16} fontWeight={600}>
            {texts.action}
          </ButtonText>
          <ButtonText {...appearance} doNotFlex icon={IconEnum.ChevronRight} size={16} />
        </>
      )}
    </ButtonWithSafePress>
  );
}

const styles = StyleSheet.create({
  button: { justifyContent: 'center', gap: 8, minHeight: 44, paddingHorizontal: 0, paddingVertical: 0 },
});

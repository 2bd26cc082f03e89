/*
 * Fills the screen with a picture and puts a cross and an OK button over it. Both controls go
 * through `leave`, and differ only in the analytics event they send. The Android back button has
 * its own handler, but counts as the cross in the analytics.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { usePreventAndroidBackButton } from '@/ui/kit/overlays/usePreventAndroidBackButton';
import { IconEnum } from '@/ui/theme/icons';

import { RoadAssistancePicture } from '../artwork/RoadAssistancePicture';

const DISMISS_EVENT = 'press_TOModalCloseStartUp';
const OK_EVENT = 'press_contestModalCloseStartUp';

/** An advertisement that is shown at some starts of the app. */
export function ContestModalScreen() {
  const { common } = useLocale().translations;
  const { paddingTop, paddingBottomHorizontal } = useSafeAreaStyles();
  const { close } = useSafeNavigation();

  // The tracking is not awaited, so closing does not depend on how long it takes.
  const leave = (event: string) => {
    void trackAnalyticsEvent(event);
    close();
  };
  // Only tracks the event. Returning false lets the navigator go back.
  usePreventAndroidBackButton(() => {
    // `leave` must not be used here. It would close the modal, and the navigator would then go
    // back as well.
    void trackAnalyticsEvent(DISMISS_EVENT);
    return false;
  }, useIsFocused());

  // The picture is rendered first, so its siblings are drawn over it. Absolute positioning also
  // frees it from the padding of the parent: it reaches the screen edges while the controls stay
  // inside the safe area.
  return (
    <View testID="CONTEST_MODAL" style={[sharedLayoutStyles.flex, paddingTop, paddingBottomHorizontal]}>
      <View style={StyleSheet.absoluteFill}>
        <RoadAssistancePicture />
      </View>
      <StyledTouchableOpacity
        accessibilityLabel={common.close}
        hitSlop={UXTapZone}
        style={[sharedLayoutStyles.selfEnd, sharedLayoutStyles.mt12]}
        onPress={() => leave(DISMISS_EVENT)}
      >
        <Typography icon={IconEnum.Cross} size={40} colorVariant="white" />
      </StyledTouchableOpacity>
      <Spacer />
      <ButtonWithText text={common.ok} onPress={() => leave(OK_EVENT)} />
    </View>
  );
}

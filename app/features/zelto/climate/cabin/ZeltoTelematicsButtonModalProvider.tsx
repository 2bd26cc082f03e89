/*
 * Holds the single popup of a screen and lets the buttons below it control it through a context. A
 * button passes its field name and view to `showModal`; once both views are measured, the popup
 * mounts with a portal host, and the button that finds its own name in `shownModalName` renders
 * its options there. Closing takes two steps: `hideModal` only sets a flag, then an effect fades
 * the popup out and unmounts it. Opacity and shift are shared values, so the animations need no
 * new render.
 */
import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { ClimateLevelEnum } from '@/platform/telematicsSdk/enums';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useModalFocus } from '@/ui/kit/overlays/useModalFocus';
import { PortalHost } from '@/ui/kit/portal/PortalHost';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CLIMATE_BUTTON_WIDTH } from './ClimateCarButton';

/**
 * The popup's `PortalHost` and the buttons' `Portal` must use the same name, or the options have
 * nowhere to appear.
 */
export const ZAV_CLIMATE_PORTAL_HOST = 'zav_climate_portal_host';

/**
 * Also subtracted from the popup's position, so that an option and not the popup's edge lies over
 * the button.
 */
const PADDING = 3;
/**
 * Used by both the row of options and `getShift`, so that one step of the shift is exactly one
 * button plus one gap.
 */
const GAP = 6;
/**
 * Also the delay before the fade, so the popup first slides to the chosen level and then
 * disappears.
 */
const SLIDE_MS = 150;
const FADE_MS = 200;

/** The shift that places the option of this level over the pressed button. */
const getShift = (level: ClimateLevelEnum) => (ClimateLevelEnum.High - level) * (CLIMATE_BUTTON_WIDTH + GAP);

interface ClimateButtonModal {
  /** The form field whose button renders its options into the popup; empty while the popup is closed. */
  shownModalName: string;
  showModal: (name: string, button: View) => void;
  /**
   * Starts the closing; `shownModalName` keeps its value until the fade has ended.
   */
  hideModal: () => void;
  animatePositionToValue: (level: ClimateLevelEnum) => void;
}

/**
 * Null lets the hook below recognise that there is no provider above it.
 */
const ButtonModalContext = createContext<ClimateButtonModal | null>(null);

export function useZeltoTelematicsClimateButtonModal(): ClimateButtonModal {
  const modal = useContext(ButtonModalContext);
  if (modal) return modal;
  throw new Error(
    'useZeltoTelematicsClimateButtonModal must be used within a ZeltoTelematicsButtonModalProvider',
  );
}

/** Must wrap the whole screen. Provides its one popup of levels, which opens over the pressed button. */
export function ZeltoTelematicsButtonModalProvider({ children }: PropsWithChildren) {
  const { common } = useLocale().translations;
  const { commonBGWithShadow } = useThemedStyles();
  const host = useRef<View>(null);
  const layer = useRef<View>(null);
  // Undefined while closed. `top` and `right` are distances from the host's edges.
  const [popup, setPopup] = useState<{ name: string; top: number; right: number }>();
  // Stays true after the popup has gone, until the next `showModal` resets it.
  const [isClosing, setIsClosing] = useState(false);
  const opacity = useSharedValue(0);
  const shift = useSharedValue(0);

  const shownModalName = popup?.name ?? '';
  // The object changes only with the shown name, so the start of the closing does not render the
  // buttons again.
  const modal = useMemo<ClimateButtonModal>(
    () => ({
      shownModalName,
      // Relative to the host, not the window: in a wide browser the app is only a part of the window.
      showModal: (name, button) =>
        host.current?.measureInWindow((hostX, hostY, hostWidth) =>
          button.measureInWindow((x, y, width) => {
            // Set without an animation: the popup opens with its middle option over the button,
            // wherever the previous slide ended.
            shift.set(getShift(ClimateLevelEnum.Common));
            opacity.set(withTiming(1, { duration: FADE_MS }));
            setIsClosing(false);
            // With the host at x = 100 and 400 wide, and a button at x = 300 and 40 wide, `right`
            // is 100 + 400 - 300 - 40 - 3 = 157. The popup's right edge is therefore 3 beyond the
            // button's, and with a shift of 0 the last option covers the button.
            setPopup({ name, top: y - hostY - PADDING, right: hostX + hostWidth - x - width - PADDING });
          }),
        ),
      hideModal: () => setIsClosing(true),
      animatePositionToValue: (level) =>
        shift.set(
          withTiming(getShift(level || ClimateLevelEnum.High), {
            duration: SLIDE_MS,
            easing: Easing.out(Easing.quad),
          }),
        ),
    }),
    [opacity, shift, shownModalName],
  );

  // The timer matches the animation: 150 ms of waiting plus 200 ms of fading, then the popup
  // unmounts after 350 ms. If a button opens the popup again within that time, the flag turns
  // false and the cleanup stops the timer, which would otherwise remove the new popup.
  useEffect(() => {
    if (!isClosing) return undefined;
    opacity.set(withDelay(SLIDE_MS, withTiming(0, { duration: FADE_MS })));
    const timer = setTimeout(() => setPopup(undefined), SLIDE_MS + FADE_MS);
    return () => clearTimeout(timer);
  }, [isClosing, opacity]);

  // Active for as long as the popup is mounted, so during the fade too.
  useModalFocus(layer, !!popup, modal.hideModal);
  const motion = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: shift.get() }],
  }));

  // The closing surface comes before the popup and so lies under it: taps on options reach the
  // options, taps elsewhere close. `collapsable={false}` keeps the host as a native view on
  // Android, which measuring needs.
  return (
    <ButtonModalContext value={modal}>
      <View ref={host} collapsable={false} style={sharedLayoutStyles.flex}>
        {children}
        {popup && (
          <View ref={layer} aria-modal tabIndex={-1} style={StyleSheet.absoluteFill}>
            <StyledTouchableOpacity
              accessibilityLabel={common.close}
              style={StyleSheet.absoluteFill}
              onPress={modal.hideModal}
            />
            <Animated.View
              testID="CLIMATE.LEVELS"
              style={[styles.popup, commonBGWithShadow, { top: popup.top, right: popup.right }, motion]}
            >
              <PortalHost name={ZAV_CLIMATE_PORTAL_HOST} />
            </Animated.View>
          </View>
        )}
      </View>
    </ButtonModalContext>
  );
}

const styles = StyleSheet.create({
  popup: { position: 'absolute', flexDirection: 'row', gap: GAP, padding: PADDING, borderRadius: 15 },
});

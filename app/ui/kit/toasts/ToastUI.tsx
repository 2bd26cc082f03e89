/*
 * Renders the content of a toast, both for the floating ones and for those at the bottom. A toast
 * with a `render` function fills the view itself; the others get an icon or a spinner, a message
 * and up to two buttons. Visibility is not kept here: the buttons dispatch `hide-by-id`, and the
 * toast goes when the shared list changes.
 */
import { StyleSheet, View } from 'react-native';

import { useIsTargetShown } from '@/navigation/useIsTargetShown';
import { UXTapZone } from '@/services/constants/layout';
import { aLogger } from '@/services/logger/aLogger';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { styleColors } from '@/ui/text/styleColors';
import type { ThemeColors } from '@/ui/theme/appTheme';
import { IconEnum } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';
import { useUIKitTheme } from '@/ui/theme/useUIKitTheme';

import { callActionById } from './callActionById';
import { NotificationActionId, type Toast, ToastType } from './toastTypes';
import { useToastsDispatch } from './useToastsDispatch';

/**
 * Shared by the icon and the spinner, so the message does not move when one replaces the other.
 */
const GLYPH_SIZE = 24;
/** More than any text of the app needs. A text from the backend could otherwise cover the screen. */
const MAX_LINES = 8;

const getIconConfigs = ({ green200, red200, primary400 }: ThemeColors) => ({
  [ToastType.Success]: { icon: IconEnum.Mark, color: green200 },
  [ToastType.Error]: { icon: IconEnum.Sadface, color: red200 },
  [ToastType.Warning]: { icon: IconEnum.Warning, color: styleColors.orange200 },
  [ToastType.Info]: { icon: IconEnum.Info, color: primary400 },
});

export function ToastUI({ id, type, render, testID, ...toast }: Toast) {
  const themedStyles = useThemedStyles();
  const dispatch = useToastsDispatch();
  const iconConfig = useUIKitTheme('ToastUI-iconConfigs', getIconConfigs)[type];
  const { message, toastAction, dismissText } = toast;
  // Stays undefined for other kinds of action. The hook below is called even then, because hooks
  // must run in each render.
  const target = toastAction?.type === NotificationActionId.NavigateTo ? toastAction.payload : undefined;
  // Drops the button of a navigation whose target is already on the screen.
  const actionText = useIsTargetShown(target?.screen, target?.params) ? undefined : toast.actionText;

  // Must stay below the hooks, because a toast may gain or lose `render` while it is mounted.
  if (render) {
    return (
      <View style={sharedLayoutStyles.flexGrow} testID={testID}>
        {render()}
      </View>
    );
  }

  const { textColorVariant = TextColorEnum.Primary, dismissTextColorVariant = TextColorEnum.Secondary } =
    toast;
  // With `||`, an empty string also falls back to the colour of the type.
  const color = toast.iconColor || iconConfig.color;
  // Uses the filtered `actionText`: if the only button is dropped, its row and the smaller padding
  // go too.
  const hasButtons = !!(dismissText || actionText);

  const close = () => dispatch({ actionType: 'hide-by-id', id });
  // Closes the toast without waiting for the action, whose rejection is only logged. With no
  // action set, the button just closes the toast.
  const act = () => {
    if (toastAction) {
      callActionById(toastAction).catch((cause) =>
        aLogger.warn(new Error('Error on toast action executing', { cause })),
      );
    }
    close();
  };

  // The `!!` before the texts keeps an empty string from becoming a direct child of a `View`,
  // where React Native does not allow text.
  return (
    <View testID={testID}>
      <View style={[sharedLayoutStyles.row, styles.content, hasButtons && styles.aboveButtons]}>
        {toast.showActivityIndicator ? (
          <ActivityIndicator size={GLYPH_SIZE} color={color} />
        ) : (
          <Typography icon={toast.icon || iconConfig.icon} size={GLYPH_SIZE} color={color} />
        )}
        <Typography
          testID="message"
          size={14}
          colorVariant={textColorVariant}
          numberOfLines={MAX_LINES}
          style={[sharedLayoutStyles.flex, sharedLayoutStyles.selfCenter]}
        >
          {message}
        </Typography>
      </View>
      {hasButtons && (
        <View style={sharedLayoutStyles.rowCenter}>
          {!!dismissText && (
            <StyledTouchableOpacity
              testID={dismissText}
              hitSlop={UXTapZone}
              style={styles.button}
              onPress={close}
            >
              <Typography colorVariant={dismissTextColorVariant}>{dismissText}</Typography>
            </StyledTouchableOpacity>
          )}
          {!!(dismissText && actionText) && <View style={[styles.separator, themedStyles.secondary500BG]} />}
          {!!actionText && (
            <StyledTouchableOpacity
              testID={actionText}
              hitSlop={UXTapZone}
              style={styles.button}
              onPress={act}
            >
              <Typography size={14} colorVariant={textColorVariant}>
                {actionText}
              </Typography>
            </StyledTouchableOpacity>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * `aboveButtons` replaces the lower padding of 16 by 3, since a button adds 16 of its own: 19
 * points lie between the message area and a label. With the same basis and `flexGrow`, a single
 * button fills the row and two share it equally.
 */
const styles = StyleSheet.create({
  content: { gap: 10, padding: 16 },
  aboveButtons: { paddingBottom: 3 },
  button: { flexBasis: '15%', flexGrow: 1, alignItems: 'center', paddingVertical: 16 },
  // 60 % of the row's height, which depends on its texts.
  separator: { width: 1, alignSelf: 'stretch', transform: [{ scaleY: 0.6 }] },
});

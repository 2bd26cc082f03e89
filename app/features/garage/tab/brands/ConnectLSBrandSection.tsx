import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { useAuth } from '@/services/auth/useAuth';
import { getErrorBody, isHttpClientError } from '@/services/errors/apiErrorBody';
import { extractErrorMessage } from '@/services/errors/extractErrorMessage';
import { extractIdpError } from '@/services/errors/extractIdpError';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { NotificationActionId, ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';
import { IconEnum } from '@/ui/theme/icons';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useBrandChange } from './useBrandChange';

const brands = [
  { brand: BrandConfigEnum.Arvel, icon: IconEnum.ARVEL, tile: 'arvelPrimary400BG' },
  { brand: BrandConfigEnum.Lunaro, icon: IconEnum.AL, tile: 'lunaroPrimary400BG' },
  { brand: BrandConfigEnum.Tavrin, icon: IconEnum.AL, tile: 'lunaroPrimary400BG' },
] as const;

function useBrandLinking() {
  const { myGarage, support } = useLocale().translations;
  const changeBrand = useBrandChange();
  const dispatchToast = useToastsDispatch();

  const link = async (brand: BrandConfigEnum) => {
    const name = brand.toLowerCase();
    // `requestBrandChange` fails if the account is not linked yet, so `linkLS` follows. Ignore a missing new token:
    // the account is linked anyway, and the next sign-in returns the new brand.
    await changeBrand(() => IDPClientApi.requestBrandChange(name).catch(() => IDPClientApi.linkLS(name)));
  };

  return useSend(link, {
    onSuccess: () =>
      dispatchToast({
        actionType: 'distinct-message-push',
        type: ToastType.Success,
        message: myGarage.successfullyLinked,
        actionText: myGarage.reLoginApp,
        toastAction: {
          type: NotificationActionId.NavigateTo,
          payload: { screen: 'Logout', params: { returnScreen: 'LoginByPhone' } },
        },
      }),
    onFailure: (cause) => {
      const reason = extractIdpError(
        isHttpClientError(cause) ? getErrorBody(cause) : extractErrorMessage(cause),
      );
      const message = `${myGarage.linkageFailed}\n${getFailureText(cause, reason)}`.trim();
      aLogger.error(new Error(message, { cause }));
      dispatchToast({
        actionType: 'distinct-message-push',
        type: ToastType.Error,
        isAutoDismissible: true,
        message,
        actionText: support.writeToDevelopers,
        toastAction: { type: NotificationActionId.NavigateTo, payload: { screen: 'WriteToDevelopers' } },
      });
    },
  });
}

interface ConnectLSBrandSectionProps {
  style?: StyleProp<ViewStyle>;
  doNotShowTitle?: boolean;
  iconSize?: ButtonIconSizeEnum;
}

/** Links the account to the dealer system, with the chosen brand. */
export function ConnectLSBrandSection({
  style,
  doNotShowTitle = false,
  iconSize = ButtonIconSizeEnum.Medium,
}: ConnectLSBrandSectionProps) {
  const { myGarage } = useLocale().translations;
  const { userData } = useAuth();
  const { commonIcon } = useAppTheme();
  const themedStyles = useThemedStyles();
  const { send, isSending } = useBrandLinking();

  return (
    <View style={[sharedLayoutStyles.gap16, style]}>
      {!doNotShowTitle && (
        <Typography size={18} fontWeight={600}>
          {userData?.ext?.ls ? myGarage.relinkLS : myGarage.linkLS}
        </Typography>
      )}
      <View
        style={[sharedLayoutStyles.row, styles.bar, themedStyles.secondary300BG, themedStyles.secondary300BC]}
      >
        {brands.map(({ brand, icon, tile }) => (
          <ButtonWithIcon
            key={brand}
            doNotFlexText
            text={brand}
            styleVariant={ButtonStyleVariantEnum.White}
            leftIcon={icon}
            leftIconSize={iconSize}
            leftIconColor={commonIcon}
            leftIconContainerStyle={[themedStyles[tile], styles.tile]}
            rightIcon={null}
            isLoading={isSending}
            disabled={isSending}
            style={segment}
            onPress={() => void send(brand)}
          />
        ))}
      </View>
    </View>
  );
}

// Not in `StyleSheet.create`: in browsers the button's own inline style would have priority.
const segment: ViewStyle = {
  flex: 1,
  flexDirection: 'column',
  paddingVertical: 16,
  paddingHorizontal: 4,
  borderRadius: 0,
  shadowColor: 'transparent',
  elevation: 0,
};

const styles = StyleSheet.create({
  // The background is visible between the buttons, as a divider.
  bar: { gap: 1, borderWidth: 1, borderRadius: 20, overflow: 'hidden' },
  tile: { marginVertical: 0 },
});

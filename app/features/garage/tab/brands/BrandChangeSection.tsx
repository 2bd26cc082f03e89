import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { useAuth } from '@/services/auth/useAuth';
import { BrandCodesEnum } from '@/services/constants/brands';
import { getErrorBody } from '@/services/errors/apiErrorBody';
import { ErrorCodesEnum } from '@/services/errors/ErrorCodesEnum';
import { extractErrorMessage } from '@/services/errors/extractErrorMessage';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useBrandChange } from './useBrandChange';

const ICON_SIZE = 32;

const brands = [
  {
    code: BrandCodesEnum.Arvel,
    name: 'arvel',
    label: 'ARVEL',
    icon: IconEnum.ARVEL,
    background: 'arvelPrimary400BG',
  },
  {
    code: BrandCodesEnum.Lunaro,
    name: 'lunaro',
    label: 'Lunaro',
    icon: IconEnum.Lunaro32,
    background: 'lunaroPrimary400BG',
  },
  {
    code: BrandCodesEnum.Tavrin,
    name: 'tavrin',
    label: 'Tavrin',
    icon: IconEnum.Lunaro32,
    background: 'lunaroPrimary400BG',
  },
] as const;

function useBrandChoice() {
  const { errorBoundary, formatString, myGarage, request } = useLocale().translations;
  const changeBrand = useBrandChange();
  const showError = useErrorToast();

  const change = async (name: string) => {
    const isChanged = await changeBrand(() => IDPClientApi.requestBrandChange(name));
    if (!isChanged) throw new Error(request.error.text);
  };

  return useSend(change, {
    onFailure: (cause, name) => {
      aLogger.error(new Error('Brand change error', { cause }));
      const reason =
        getErrorBody(cause)?.code === ErrorCodesEnum.RequiredDataLoadingFailed
          ? formatString(myGarage.accessBrandError, name.toUpperCase())
          : extractErrorMessage(cause);
      showError(`${errorBoundary.title}\n${getFailureText(cause, reason)}`);
    },
  });
}

/** The dealer system only lists cars of the account's brand. This switches the brand of the account. */
export function BrandChangeSection({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const selectedCode = useAuth().userData?.brand ?? BrandCodesEnum.Arvel;
  const { altIcon, SecondaryText } = useAppTheme();
  const themedStyles = useThemedStyles();
  const { send, isSending } = useBrandChoice();

  return (
    <View style={[sharedLayoutStyles.row, styles.bar, themedStyles.altBackground, containerStyle]}>
      {brands.map(({ code, name, label, icon, background }) => {
        const isSelected = code === selectedCode;
        const isWaiting = isSending && !isSelected;
        return (
          <StyledTouchableOpacity
            key={code}
            accessibilityLabel={label}
            aria-selected={isSelected}
            aria-busy={isWaiting}
            disabled={isSelected || isSending}
            style={[
              sharedLayoutStyles.row,
              sharedLayoutStyles.center,
              styles.button,
              isSelected && themedStyles[background],
            ]}
            onPress={() => void send(name)}
          >
            {isWaiting ? (
              <ActivityIndicator size={ICON_SIZE} color={SecondaryText} />
            ) : (
              <Typography icon={icon} size={ICON_SIZE} color={isSelected ? altIcon : SecondaryText} />
            )}
            <Typography size={14} fontWeight={600} colorVariant={isSelected ? 'white' : 'SecondaryText'}>
              {label}
            </Typography>
          </StyledTouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { padding: 4, borderRadius: 20 },
  button: { flex: 1, gap: 6, height: 48, borderRadius: 16 },
});

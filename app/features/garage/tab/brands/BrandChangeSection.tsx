import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { useAuth } from '@/services/auth/useAuth';
import { BrandCodesEnum } from '@/services/constants/brands';
import { getErrorBody } from '@/services/errors/apiErrorBody';
import { ErrorCodesEnum } from '@/services/errors/ErrorCodesEnum';
import { extractErrorMessage } from '@/services/errors/extractErrorMessage';
import { getFailureText } from '@/services/errors/getFailureText';
import { isUnanswered } from '@/services/errors/isUnanswered';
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

const GLYPH_SIZE = 32;

const brands = [
  {
    code: BrandCodesEnum.Arvel,
    word: 'arvel',
    label: 'ARVEL',
    icon: IconEnum.ARVEL,
    background: 'arvelPrimary400BG',
  },
  {
    code: BrandCodesEnum.Lunaro,
    word: 'lunaro',
    label: 'Lunaro',
    icon: IconEnum.Lunaro32,
    background: 'lunaroPrimary400BG',
  },
  {
    code: BrandCodesEnum.Tavrin,
    word: 'tavrin',
    label: 'Tavrin',
    icon: IconEnum.Lunaro32,
    background: 'lunaroPrimary400BG',
  },
] as const;

function useBrandChoice() {
  const { errorBoundary, formatString, myGarage, request } = useLocale().translations;
  const changeBrand = useBrandChange();
  const showError = useErrorToast();

  const change = async (word: string) => {
    const isTaken = await changeBrand(() => IDPClientApi.requestBrandChange(word));
    if (!isTaken) throw new Error(request.error.text);
  };

  const explain = (failure: unknown, word: string) => {
    if (isUnanswered(failure)) return getFailureText(failure);
    return getErrorBody(failure)?.code === ErrorCodesEnum.RequiredDataLoadingFailed
      ? formatString(myGarage.accessBrandError, word.toUpperCase())
      : extractErrorMessage(failure);
  };

  return useSend(change, {
    onFailure: (cause, word) => {
      aLogger.error(new Error('Brand change error', { cause }));
      showError(`${errorBoundary.title}\n${explain(cause, word)}`);
    },
  });
}

/** The dealer system lists the cars of one brand at a time; this moves the account to another. */
export function BrandChangeSection({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const selectedCode = useAuth().userData?.brand ?? BrandCodesEnum.Arvel;
  const { altIcon, SecondaryText } = useAppTheme();
  const themedStyles = useThemedStyles();
  const { send, isSending } = useBrandChoice();

  return (
    <View style={[sharedLayoutStyles.row, styles.bar, themedStyles.altBackground, containerStyle]}>
      {brands.map(({ code, word, label, icon, background }) => {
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
            onPress={() => void send(word)}
          >
            {isWaiting ? (
              <ActivityIndicator size={GLYPH_SIZE} color={SecondaryText} />
            ) : (
              <Typography icon={icon} size={GLYPH_SIZE} color={isSelected ? altIcon : SecondaryText} />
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

import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

type ScreenLoadFailureProps = { onRetry: () => void };

export function ScreenLoadFailure({ onRetry }: ScreenLoadFailureProps) {
  const { translations } = useLocale();
  return (
    <FullScreenBackLayout withSafeAreaBottom testID="SCREEN_LOAD_FAILURE">
      <View
        style={[sharedLayoutStyles.flex, sharedLayoutStyles.center, sharedLayoutStyles.paddingHorizontal]}
      >
        <Typography icon={IconEnum.Sadface} size={96} colorVariant="secondary400" />
        <Typography textAlign="center" colorVariant="SecondaryText" style={sharedLayoutStyles.mt16}>
          {translations.connection.notConnection}
        </Typography>
      </View>
      <View style={sharedLayoutStyles.paddingHorizontal}>
        <ButtonWithText text={translations.common.tryAgain} onPress={onRetry} />
      </View>
    </FullScreenBackLayout>
  );
}

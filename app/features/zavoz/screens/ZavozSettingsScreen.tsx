/*
 * Shows a menu of buttons that lead to the profile, onboarding, tariff and support screens. Each
 * entry holds an icon, a text and a handler, and is spread as a whole onto its button. The route
 * params are passed on in full, except to support, which gets only the vin.
 */
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { useTelematicsProfileQuery } from '../queries';

export function ZavozSettingsScreen() {
  const params = useRouteParams('ZavozSettings');
  const { telematics } = useLocale().translations;
  const { navigate } = useAppNavigation();
  // The menu does not wait for the profile: until the query has data, the fallback is used, and a
  // later render puts the loaded id into the handler.
  const unitId = useTelematicsProfileQuery(params.vin).data?.id ?? '';

  // The text doubles as the React key, so two entries must not have the same title.
  const entries = [
    {
      leftIcon: IconEnum.User,
      text: telematics.profile.title,
      onPress: () => navigate('ZavozTelematicsProfile', { ...params, unitId }),
    },
    {
      leftIcon: IconEnum.Info,
      text: telematics.onboarding.title,
      onPress: () => navigate('ZavozTelematicsOnboarding', { ...params, backOnClose: true }),
    },
    {
      leftIcon: IconEnum.Document2,
      text: telematics.zavozTariffs.title,
      onPress: () => navigate('ZavozTariff', params),
    },
    {
      leftIcon: IconEnum.Question,
      text: telematics.support.title,
      onPress: () => navigate('ZavozTelematicsSupport', { vin: params.vin, isFromZavoz: true }),
    },
  ];

  return (
    <FullScreenBackLayout
      renderTopBar={<HeaderWithBackButton text="" />}
      isBackgroundStaticImage
      colorVariant="secondary50BG"
      useScrollView
      contentContainerStyle={[sharedLayoutStyles.commonList, sharedLayoutStyles.gap16]}
    >
      {entries.map((entry) => (
        <ButtonWithIcon
          key={entry.text}
          styleVariant={ButtonStyleVariantEnum.WhitePrimary}
          simpleLeftIcon
          {...entry}
        />
      ))}
    </FullScreenBackLayout>
  );
}

import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useMemo, useState } from 'react';

import { networkGuard } from '@/navigation/networkGuard';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { screenWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Checkbox } from '@/ui/kit/choices/Checkbox';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { CarePicture } from '@/ui/media/artwork/CarePicture';
import { ChoicePicture } from '@/ui/media/artwork/ChoicePicture';
import { CommunityPicture } from '@/ui/media/artwork/CommunityPicture';
import { NewsPicture } from '@/ui/media/artwork/NewsPicture';
import { Carousel } from '@/ui/media/carousel/Carousel';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { OnboardingLayout } from '../onboarding/OnboardingLayout';
import { OnboardingSlide } from '../onboarding/OnboardingSlide';

const { IS_ONBOARDED, IS_ONBOARDED_IGNORED } = GeneralStorageKeysEnum;

/** Shown to guests at the first start, and when they open something that needs an account. */
export function Onboarding() {
  const { onboarding } = useLocale().translations;
  const { commonBackground } = useThemedStyles();
  const { isStartup = false } = useRouteParams('Onboarding') ?? {};
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const [wasSeenBefore] = useState(() => !!storage.general.getBoolean(IS_ONBOARDED));
  const [isHiddenNextTime, setIsHiddenNextTime] = useState(false);

  // On unmount, so that the screen is shown again if the app is closed before the user leaves it.
  useEffect(() => () => storage.general.set(IS_ONBOARDED, true), []);

  const slides = useMemo(
    () => [
      { ...onboarding.first, image: <CarePicture /> },
      { ...onboarding.second, image: <ChoicePicture /> },
      { ...onboarding.third, image: <NewsPicture /> },
      { ...onboarding.forth, image: <CommunityPicture /> },
    ],
    [onboarding],
  );

  const changeHiddenNextTime = (value: boolean) => {
    setIsHiddenNextTime(value);
    storage.general.set(IS_ONBOARDED_IGNORED, value);
  };
  const goOn = () => {
    void trackAnalyticsEvent('press_OnboardingLogin');
    networkGuard(() => (isStartup ? navigation.popTo('Tabs') : navigation.replace('LoginByPhone')));
  };

  return (
    <>
      {isFocused && <StatusBar style="light" animated />}
      <OnboardingLayout
        testID="ONBOARDING_SCREEN"
        content={
          <Carousel
            data={slides}
            renderItem={({ item: { title, text, image } }) => (
              <OnboardingSlide title={title} text={text} image={image} />
            )}
            isFullscreen
            paginate
            withPagingMargin={false}
            cardWidth={screenWidth}
            cardSpacing={0}
            style={[sharedLayoutStyles.flex, commonBackground]}
          />
        }
        bottomContent={
          <>
            {wasSeenBefore && (
              <Checkbox
                isGroup
                label={onboarding.notToShow}
                value={isHiddenNextTime}
                onChange={changeHiddenNextTime}
              />
            )}
            <ButtonWithText
              text={isStartup ? onboarding.continue : onboarding.buttons}
              style={sharedLayoutStyles.mt24}
              onPress={goOn}
            />
          </>
        }
      />
    </>
  );
}

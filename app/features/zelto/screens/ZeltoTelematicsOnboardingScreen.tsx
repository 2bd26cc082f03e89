import { StackActions } from '@react-navigation/native';
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { StepButtons } from '@/ui/kit/buttons/StepButtons';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Stepper } from '@/ui/kit/pickers/Stepper';
import { IconEnum } from '@/ui/theme/icons';

import { slidePictures } from '../entry/slides/slidePictures';

export function ZeltoTelematicsOnboardingScreen() {
  const { common, telematics } = useLocale().translations;
  const { title, steps } = telematics.zavOnboarding;
  const { screenAfterFinished, paramsAfterFinished } = useRouteParams('ZeltoTelematicsOnboarding') ?? {};
  const navigation = useAppNavigation();
  const { close, whenFocused } = useSafeNavigation();
  const { paddingBottomHorizontal } = useSafeAreaStyles();

  const [index, setIndex] = useState(0);
  const body = useRef<ScrollView>(null);
  useEffect(() => body.current?.scrollTo({ y: 0, animated: true }), [index]);

  const slide = steps[index];
  const paragraphs = slide?.text ?? [];
  const pictures = slidePictures[index] ?? [];

  const finish = () => {
    storage.general.set(GeneralStorageKeysEnum.ZAV_ONBOARDING_FINISHED, true);
    if (!screenAfterFinished) return close();
    whenFocused(() => navigation.dispatch(StackActions.replace(screenAfterFinished, paramsAfterFinished)));
  };

  return (
    <FullScreenBackLayout
      ref={body}
      useScrollView
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.gap16]}
      renderTopBar={
        <HeaderWithBackButton
          text={slide?.title ?? title}
          rightButtonIcon={IconEnum.Cross}
          rightButtonLabel={common.close}
          onRightButtonPress={close}
        />
      }
      testID="ZELTO_ONBOARDING"
    >
      {!!slide?.subtitle && <Typography>{slide.subtitle}</Typography>}
      <View style={sharedLayoutStyles.gap8}>
        <Typography>{`${index + 1}/${steps.length}`}</Typography>
        <Stepper step={index} stepsCount={steps.length} />
      </View>
      <View style={sharedLayoutStyles.gap32}>
        {paragraphs.map((text, position) => (
          <ZavOnboardingStep key={text} image={pictures[position]} text={text} />
        ))}
      </View>
      {pictures.slice(paragraphs.length).map((Picture, position) => Picture && <Picture key={position} />)}
      <View style={sharedLayoutStyles.flex} />
      <StepButtons step={index} stepsCount={steps.length} onStep={setIndex} onFinish={finish} />
      {index > 0 && (
        <ButtonWithText
          text={common.skip}
          styleVariant={ButtonStyleVariantEnum.WhiteSecondary}
          onPress={finish}
        />
      )}
    </FullScreenBackLayout>
  );
}

function ZavOnboardingStep({ image: Picture, text }: { image?: ComponentType; text: string }) {
  return (
    <View style={sharedLayoutStyles.gap16}>
      {Picture && <Picture />}
      <Typography>{text}</Typography>
    </View>
  );
}

/*
 * Pages through a guide whose texts come from the translations and whose pictures come from
 * `stepPictures`, matched by index. The index is the only state: it selects the title, the texts,
 * the pictures and the progress shown. The step buttons change it and call `finish` at the end,
 * which picks the next screen from the route params. The cross in the top bar closes the guide
 * from any step without that choice.
 */
import { type ComponentType, Fragment, useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { StepButtons } from '@/ui/kit/buttons/StepButtons';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Stepper } from '@/ui/kit/pickers/Stepper';
import { IconEnum } from '@/ui/theme/icons';

import { TelematicsThemedLayout } from '../frame/TelematicsThemedLayout';
import { TelematicsTopBar } from '../frame/TelematicsTopBar';
import { stepPictures } from '../guide/stepPictures';

/** Opened after an activation and from the menu of the remote control. */
export function ZavozTelematicsOnboarding() {
  const { common, telematics } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { vin, carId, carBrandId, backOnClose } = useRouteParams('ZavozTelematicsOnboarding') ?? {};
  const navigation = useAppNavigation();
  const { close, returnTo, whenFocused } = useSafeNavigation();

  const { steps } = telematics.onboarding;
  const [index, setIndex] = useState(0);
  // A step without a title takes the general one, and an index with no step gives no subtitle and
  // no text. `text` may be a string or an array, and `[text].flat()` below evens that out: 'a'
  // becomes ['a'], while ['a', 'b'] stays as it is.
  const { title = telematics.onboarding.title, subtitle, text = [] } = steps[index] ?? {};
  const page = useRef<ScrollView>(null);
  // The scroll view stays mounted between steps and only `Step` is remounted by its key, so
  // without this a new step would open at the scroll offset of the previous one.
  useEffect(() => page.current?.scrollTo({ y: 0, animated: true }), [index]);

  const finish = () => {
    // The order matters: `backOnClose` wins even if there is a VIN. Without a VIN there is no car
    // to control, so the user goes to the shop. Otherwise `replace` puts the remote control in
    // place of the guide, so going back does not lead into the guide again.
    if (backOnClose) close();
    else if (!vin) returnTo('Shop');
    else whenFocused(() => navigation.replace('ZavozTelematicsRemoteControl', { vin, carId, carBrandId }));
  };

  return (
    <TelematicsThemedLayout
      ref={page}
      testID="ZAVOZ_ONBOARDING"
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.gap16]}
      renderTopBar={
        <TelematicsTopBar title={title}>
          <StyledTouchableOpacity
            accessibilityLabel={common.close}
            hitSlop={UXTapZone}
            style={sharedLayoutStyles.mh12}
            onPress={close}
          >
            <Typography icon={IconEnum.Cross} size={24} />
          </StyledTouchableOpacity>
        </TelematicsTopBar>
      }
    >
      {!!subtitle && <Typography>{subtitle}</Typography>}
      <View style={sharedLayoutStyles.gap8}>
        <Typography>{`${index + 1}/${steps.length}`}</Typography>
        <Stepper step={index} stepsCount={steps.length} />
      </View>
      <Step key={index} texts={[text].flat()} pictures={stepPictures[index] ?? []} />
      <Spacer />
      <StepButtons step={index} stepsCount={steps.length} onStep={setIndex} onFinish={finish} />
    </TelematicsThemedLayout>
  );
}

/** Each text follows its picture. Pictures without a text come last. */
function Step({ texts, pictures }: { texts: string[]; pictures: ComponentType[] }) {
  // The longer list sets the number of places. With one text and three pictures, place 0 shows a
  // picture and the text, and places 1 and 2 show a picture each.
  return (
    <View style={sharedLayoutStyles.gap8}>
      {Array.from({ length: Math.max(texts.length, pictures.length) }, (_, place) => {
        // Either one is undefined past the end of its list and is then left out. The capital
        // letter in `Picture` makes JSX treat it as a component, not as a built-in tag.
        const [Picture, text] = [pictures[place], texts[place]];
        return (
          <Fragment key={place}>
            {Picture && <Picture />}
            {!!text && <Typography style={sharedLayoutStyles.mb8}>{text}</Typography>}
          </Fragment>
        );
      })}
    </View>
  );
}

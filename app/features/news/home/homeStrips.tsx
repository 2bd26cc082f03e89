/*
 * Builds two horizontally scrolling rows of shortcut buttons, each of which opens another screen.
 * The two exported sections only put together button data from the translations and the navigation
 * object, and hand it to the private `Strip`, which does the layout. The snapping settings are
 * computed once, when the module is loaded, and shared by both rows.
 */
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { getStripSnapping } from '@/ui/media/carousel/cardSnapping';
import { IconEnum } from '@/ui/theme/icons';

import {
  USEFUL_SECTION_BUTTON_SIZE,
  UsefulSectionButton,
  type UsefulSectionButtonProps,
} from './UsefulSectionButton';

const GAP = 12;

const { Black, Secondary } = ButtonStyleVariantEnum;
/**
 * The argument is one button plus one gap, which is the distance between the left edges of two
 * neighbours. `styles.content` takes its gap from the same constant, so the spacing and the
 * snapping change together.
 */
const snapping = getStripSnapping(USEFUL_SECTION_BUTTON_SIZE + GAP);

/**
 * The `style` prop after the spread replaces the one in `listProps`, so that one is merged back in
 * by hand, with the caller's style last. `cardStyle` likewise overrides a style given in the
 * button data. The label is the React key, so two buttons of one strip must not have the same
 * text.
 */
function Strip({ buttons, style }: { buttons: UsefulSectionButtonProps[]; style?: StyleProp<ViewStyle> }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      {...snapping.listProps}
      style={[snapping.listProps.style, sharedLayoutStyles.flexGrow0, style]}
      contentContainerStyle={styles.content}
    >
      {buttons.map((button) => (
        <UsefulSectionButton key={button.text} {...button} style={snapping.cardStyle} />
      ))}
    </ScrollView>
  );
}

export function HomeUsefulSection() {
  const { arvel, support } = useLocale().translations;
  const navigation = useAppNavigation();

  return (
    <Strip
      buttons={[
        {
          text: support.title,
          icon: IconEnum.Support24,
          styleVariant: Secondary,
          testID: 'NEWS_SCREEN.HELP',
          onPress: () => navigation.navigate('SupportEntry'),
        },
        {
          text: arvel.indicators,
          icon: IconEnum.CarSignal110,
          testID: 'NEWS_SCREEN.INDICATORS',
          onPress: () => navigation.navigate('ServiceVehicleIndicators'),
        },
        {
          text: arvel.scheduleService,
          icon: IconEnum.Service,
          iconContainerStyle: styles.lowIcon,
          styleVariant: Black,
          testID: 'NEWS_SCREEN.SCHEDULE_SERVICE',
          onPress: () => navigation.navigate('ScheduleService'),
        },
      ]}
    />
  );
}

export function HomePromotionsSection() {
  const { arvel, carService, myGarage } = useLocale().translations;
  const navigation = useAppNavigation();

  return (
    <Strip
      style={sharedLayoutStyles.mv16}
      buttons={[
        {
          text: arvel.dealerPromos,
          icon: IconEnum.PriceTag32,
          // The only button in this strip that passes parameters to its route.
          onPress: () => navigation.navigate('DealersMap', { isPromos: true }),
        },
        {
          text: carService.carPaint.showroom,
          icon: IconEnum.Scan3d32,
          styleVariant: Secondary,
          onPress: () => navigation.navigate('CarPaint'),
        },
        {
          text: myGarage.specialOffers,
          icon: IconEnum.ArrowRight16,
          onPress: () => navigation.navigate('Offers'),
        },
        {
          text: arvel.titles.events,
          icon: IconEnum.Official,
          styleVariant: Black,
          onPress: () => navigation.navigate('CalendarOfEvents'),
        },
      ]}
    />
  );
}

/**
 * The side padding is on the content and not on the scroll view itself, so that buttons can slide
 * up to the edge of the screen, while the first and the last one still rest at a distance from it.
 */
const styles = StyleSheet.create({
  content: { gap: GAP, paddingHorizontal: layoutPadding },
  lowIcon: { bottom: -14 },
});

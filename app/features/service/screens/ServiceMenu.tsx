/*
 * Builds the start page of the service area from a wide tile for offers, a row of two tiles and a
 * column of plain buttons. The plain buttons are generated from a table of icon, label and action,
 * while the tiles are written out because their colours, pictures and layout differ. The page has
 * no state: a press on its own tiles and buttons navigates to another screen, and the maintenance
 * regulations button brings its own behaviour.
 */
import { View, StyleSheet } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonIcon } from '@/ui/kit/buttons/ButtonIcon';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { IconEnum } from '@/ui/theme/icons';
import { COLORS } from '@/ui/theme/palettes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { InfoPicture, PercentPicture } from '../artwork/TilePictures';
import { ServiceMaintenanceRegulationsButton } from '../menu/ServiceMaintenanceRegulationsButton';
import { ServiceMenuButton } from '../menu/ServiceMenuButton';

export function ServiceMenu() {
  const { myGarage, carService, arvel } = useLocale().translations;
  const { arvelPrimary400BG, lunaroPrimary200BG } = useThemedStyles();
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { navigate } = useAppNavigation();

  // Each row holds an icon, a label and a press handler, and the order of the rows is the order on
  // the screen. The table is built during rendering, because the labels depend on the language and
  // the handlers on the navigation. `as const` keeps the rows as tuples; without it they would
  // become arrays of a mixed type, and `icon`, `text` and `open` could not be passed on with their
  // own types.
  const entries = [
    [IconEnum.GuardCheck, carService.arvelWarranty, () => navigate('ServiceArvelWarranty')],
    [IconEnum.Map24, myGarage.location.mapLabel, () => navigate('DealersMap')],
    [IconEnum.Group, carService.roadsideAssistance, () => navigate('ServiceRoadsideAssistance')],
    [IconEnum.CarSignal, arvel.indicators, () => navigate('ServiceVehicleIndicators')],
    [IconEnum.CarSideView, carService.topDealers.bestDealersForMonth, () => navigate('TopDealers')],
  ] as const;

  // The chevron gets no handler here, so opening the offers depends on the `onPress` of the tile
  // around it. The manual picker is opened without a modelId, so its preselection rests on the
  // models and the user's cars. Labels double as React keys in the button column, so two entries
  // must not have the same text in any language.
  return (
    <FullScreenBackLayout
      testID="SERVICE_MENU"
      title={myGarage.service}
      useScrollView
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.gap8]}
    >
      <ServiceMenuButton
        text={myGarage.specialOffers}
        textColorVariant="white"
        textStyle={styles.offersText}
        containerStyle={arvelPrimary400BG}
        image={<PercentPicture />}
        imageStyle={styles.offersImage}
        onPress={() => navigate('Offers')}
      >
        <ButtonIcon
          icon={IconEnum.ChevronRight}
          sizeVariant={ButtonIconSizeEnum.Medium}
          color={COLORS.secondary700}
        />
      </ServiceMenuButton>
      <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8]}>
        <ServiceMenuButton
          text={carService.guide}
          textColorVariant="black"
          containerStyle={[lunaroPrimary200BG, sharedLayoutStyles.flexSameSize]}
          image={<InfoPicture />}
          onPress={() => navigate('ManualModelPicker')}
        />
        <ServiceMaintenanceRegulationsButton />
      </View>
      {entries.map(([icon, text, open]) => (
        <ButtonWithIcon
          key={text}
          styleVariant={ButtonStyleVariantEnum.WhiteBlack}
          simpleLeftIcon
          leftIcon={icon}
          text={text}
          onPress={open}
        />
      ))}
    </FullScreenBackLayout>
  );
}

/**
 * The two values belong together: the margin keeps 88 free at the right of the text, and the
 * picture is shifted 10 inwards. A wider picture needs a larger margin, otherwise a long
 * translation runs into it.
 */
const styles = StyleSheet.create({
  offersImage: { right: 10 },
  // Ends before the picture.
  offersText: { marginRight: 88 },
});

/*
 * Lays out the fixed entries of the home page: test drive, service and maintenance calculator,
 * brand information, dealer map and contact options. List entries mostly name their target screen
 * in `path`, while the cards call `navigate` themselves. The service appointment is the exception:
 * its target depends on whether the user is signed in, so it goes through a hook that returns the
 * tap handler.
 */
import { StyleSheet } from 'react-native';

import { calculatorTOSharedStyles } from '@/features/maintenance/calculator/calculatorTOSharedStyles';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { Typography } from '@/ui/kit/basics/Typography';
import { CardEntryButton } from '@/ui/kit/buttons/CardEntryButton';
import { BigCard } from '@/ui/kit/cards/BigCard';
import { CarCategoryCard } from '@/ui/kit/cards/CarCategoryCard';
import { ListMenu, type ListMenuItem } from '@/ui/kit/cards/ListMenu';
import { SectionHeading } from '@/ui/kit/headers/SectionHeading';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { DealersMapPicture } from '../artwork/DealersMapPicture';

/** Asks guests to sign in first. */
function useScheduleService() {
  const { text, submitText, cancelText } = useLocale().translations.modals.service.authRequest;
  const navigation = useAppNavigation();
  const { isAuth } = useAuth();
  const { showActionModal } = useActionCallback();

  // The sign-in state is checked on the tap and not on rendering, so guests see the same entry as
  // everyone else.
  return () => {
    if (isAuth) return navigation.navigate('ScheduleService');
    const signIn = () => navigation.navigate('LoginByPhone');
    // The dialog gets the sign-in as its `onClose` handler. Nothing here waits for the dialog's
    // result, hence `void`.
    void showActionModal({ title: text, buttonText: submitText, cancelText, onClose: signIn });
  };
}

export function HomeEntries() {
  const { arvel, calculatorTO, carService, community, myGarage } = useLocale().translations;
  const navigation = useAppNavigation();
  // Passed to the list as `onPress`, where the other entries have a `path`.
  const scheduleService = useScheduleService();
  // Used in the top menu and again among the contact options. It has no `testID` of its own,
  // because each place adds a different one; with a shared one, tests could not tell the two
  // entries apart.
  const testDrive: ListMenuItem = {
    title: arvel.scheduleTestdrive,
    icon: IconEnum.Car,
    path: 'ScheduleTestdrive',
  };

  // The fragment adds no wrapper, so the parts become direct children of the parent's layout. The
  // calculator button takes its look from styles of the calculator feature, so a change there also
  // shows here.
  return (
    <>
      <ListMenu items={[{ ...testDrive, testID: 'SCHEDULE_TESTDRIVE_TOP_BTN' }]} />

      <SectionHeading style={sharedLayoutStyles.mt32}>{carService.owners}</SectionHeading>
      <CarCategoryCard
        icon={<Typography icon={IconEnum.ARVEL} colorVariant="white" style={styles.brandMark} />}
        onClick={() => navigation.navigate('ServiceMenu')}
      >
        {carService.service}
      </CarCategoryCard>
      <CardEntryButton
        isDark
        testID="CALCULATOR_TO"
        text={calculatorTO.title}
        icon={IconEnum.Calculator}
        iconSize={84}
        iconContainerStyle={calculatorTOSharedStyles.entryButtonIcon}
        style={calculatorTOSharedStyles.entryButton}
        onPress={() => navigation.navigate('CalculatorTO')}
      />

      <SectionHeading style={sharedLayoutStyles.mt32}>{arvel.titles.aboutBrand}</SectionHeading>
      <ListMenu
        items={[
          { title: arvel.titles.brandHistory, icon: IconEnum.Time, path: 'BrandHistory' },
          { title: arvel.menu.contacts, icon: IconEnum.Phone, path: 'Contacts' },
          { title: community.inSocials, icon: IconEnum.Globe, path: 'CommunityStatic' },
        ]}
      />

      <SectionHeading style={sharedLayoutStyles.mt32}>{myGarage.location.map}</SectionHeading>
      <BigCard renderImg={<DealersMapPicture />} onClick={() => navigation.navigate('DealersMap')}>
        {myGarage.location.mapLabel}
      </BigCard>

      <SectionHeading style={sharedLayoutStyles.mt32}>{arvel.contactDealer}</SectionHeading>
      <ListMenu
        items={[
          { title: arvel.orderCall, icon: IconEnum.Phone, path: 'OrderCall', testID: 'ORDER_CALL' },
          { ...testDrive, testID: 'SCHEDULE_TESTDRIVE' },
          {
            title: arvel.scheduleService,
            icon: IconEnum.Service,
            onPress: scheduleService,
            testID: 'SERVICE',
          },
        ]}
      />
    </>
  );
}

/**
 * The mark is an icon glyph in a box of 190 by 190, so width, font size and line height have to
 * change together. The absolute position takes it out of the layout; otherwise a glyph of this
 * size would stretch the card and displace its text.
 */
const styles = StyleSheet.create({
  brandMark: { position: 'absolute', left: 10, width: 190, fontSize: 190, lineHeight: 190 },
});

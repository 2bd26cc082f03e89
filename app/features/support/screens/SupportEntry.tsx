import { StyleSheet } from 'react-native';

import { useCarsController } from '@/features/cars/useCarsController';
import { useTelematicsProfilesQuery } from '@/features/zavoz/queries';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { DEFAULT_CARS_TAKE_MINOR } from '@/services/constants/limits';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export function SupportEntryScreen() {
  const { support } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const { isLight, primary400, secondary200 } = useAppTheme();
  const navigation = useAppNavigation();
  const { isAuth } = useAuth();
  const units = useTelematicsProfilesQuery().data ?? [];
  const { zeltoTelematicsVehiclesQuery } = useCarsController({
    includeTelematicsCars: isAuth === true,
    lsCarsTakeCount: DEFAULT_CARS_TAKE_MINOR,
  });
  const vin = units.length === 1 ? units[0]?.vin : undefined;

  const entries = [
    {
      icon: IconEnum.CarSideView,
      text: support.contactDealer,
      isShown: isAuth,
      open: () => navigation.navigate('MyAppeals'),
    },
    {
      icon: IconEnum.Group,
      text: support.writeToDevelopers,
      isShown: true,
      open: () => navigation.navigate('WriteToDevelopers'),
    },
    {
      icon: IconEnum.Support24,
      text: support.contactZavoz,
      isShown: units.length > 0,
      open: () => navigation.navigate('ZavozTelematicsSupport', vin ? { vin } : undefined),
    },
    {
      icon: IconEnum.CarSignal110,
      text: support.contactZAV,
      isShown: Object.keys(zeltoTelematicsVehiclesQuery.data ?? {}).length > 0,
      open: () => navigation.navigate('ZeltoTelematicsReportProblem'),
    },
    {
      icon: IconEnum.AL,
      text: support.contactZelto,
      isShown: true,
      open: () => navigation.navigate('AskQuestion'),
    },
  ];

  // `WhitePrimary` is white in the dark theme too.
  const look = isLight
    ? { styleVariant: ButtonStyleVariantEnum.WhitePrimary }
    : { styleVariant: ButtonStyleVariantEnum.White, defaultBackgroundColor: secondary200 };

  return (
    <FullScreenBackLayout
      useScrollView
      renderTopBar={<HeaderWithBackButton text={support.title} />}
      contentContainerStyle={[paddingBottomHorizontalGrow, sharedLayoutStyles.pt16, sharedLayoutStyles.gap16]}
    >
      {entries
        .filter(({ isShown }) => isShown)
        .map(({ icon, text, open }) => (
          <ButtonWithIcon
            key={text}
            {...look}
            simpleLeftIcon
            leftIconColor={primary400}
            leftIcon={icon}
            leftIconSize={ButtonIconSizeEnum.Medium}
            text={text}
            style={styles.entry}
            onPress={open}
          />
        ))}
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({ entry: { minHeight: 72, gap: 16 } });

import { View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { ActionCard } from '../cards/ActionCard';
import { ConnectLSBrandSection } from './brands/ConnectLSBrandSection';
import { GarageTitle } from './GarageTitle';

const { flexShrink, gap12, gap16, mb24, mt32, rowCenter } = sharedLayoutStyles;

const benefits = [
  [IconEnum.Service, 'scheduleServiceVisits'],
  [IconEnum.Time, 'viewServiceHistory'],
  [IconEnum.OpenBook, 'downloadTheDigitalServiceBooklet'],
  [IconEnum.Desk, 'viewTheOwnersManual'],
  [IconEnum.GuaranteeBook, 'viewWarrantyStatus'],
] as const;

/** Shown if the user has no cars: ways to add one, and the benefits. */
export function EmptyGarage() {
  const { myGarage } = useLocale().translations;
  const navigation = useAppNavigation();
  const { isAuth } = useAuth();

  const signInByDealer = () => {
    if (isAuth) navigation.navigate('Logout', { returnScreen: 'LoginByDealer' });
    else navigation.navigate('LoginByDealer');
  };

  return (
    <View testID="EMPTY_GARAGE">
      <GarageTitle />
      {isAuth && <ConnectLSBrandSection style={mb24} />}
      <View style={gap12}>
        <ActionCard onClick={signInByDealer}>{myGarage.loginViaVuvavUdur}</ActionCard>
        <ActionCard onClick={() => navigation.navigate('AddCar')}>{myGarage.addCarInGarage}</ActionCard>
      </View>
      <View style={[gap16, mt32]}>
        <Typography size={18} fontWeight={600}>{`${myGarage.afterCheck}:`}</Typography>
        {benefits.map(([icon, name]) => (
          <View key={name} style={[rowCenter, gap12]}>
            <Typography icon={icon} size={24} colorVariant="primary400" />
            <Typography style={flexShrink}>{myGarage.menu[name]}</Typography>
          </View>
        ))}
      </View>
    </View>
  );
}

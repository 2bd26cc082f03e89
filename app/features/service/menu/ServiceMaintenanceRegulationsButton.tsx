/*
 * Renders the service menu tile that leads to the maintenance plan. The cars come from the shared
 * controller without the telematics ones, and their number decides the target screen at the time
 * of the press.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useCarsController } from '@/features/cars/useCarsController';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ServiceMenuButton } from './ServiceMenuButton';
import { DocumentPicture } from '../artwork/TilePictures';

/** Opens the maintenance plan. If the user has several cars, opens "CarPicker" first. */
export function ServiceMaintenanceRegulationsButton({ imageStyle }: { imageStyle?: StyleProp<ViewStyle> }) {
  const { carService } = useLocale().translations;
  const { arvelPrimary200BG } = useThemedStyles();
  const { navigate } = useAppNavigation();
  const { cars } = useCarsController({ includeTelematicsCars: false }).general;

  // With one car, its id goes along to "HistoryTO". With none, `cars[0]` is undefined, so the
  // screen opens without parameters. With two or more, the picker is told which screen comes next.
  const open = () => {
    if (cars.length > 1) navigate('CarPicker', { nextScreen: 'HistoryTO' });
    else navigate('HistoryTO', cars[0] && { backendCarId: cars[0].mainInfo?.id });
  };

  return (
    <ServiceMenuButton
      text={carService.maintenanceRegulations}
      textColorVariant="black"
      containerStyle={[arvelPrimary200BG, sharedLayoutStyles.flexSameSize]}
      image={<DocumentPicture />}
      imageStyle={imageStyle}
      onPress={open}
    />
  );
}

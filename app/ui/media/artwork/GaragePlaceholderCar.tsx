import Svg, { G } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';

import { CarSideShape } from './CarSide';

/** For a car without a picture. Has the margins of a studio photo and fits its parent. */
export function GaragePlaceholderCar() {
  const { isLight, secondary400, secondary500 } = useAppTheme();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 640 300">
      <G transform="translate(120 112)">
        <CarSideShape color={isLight ? secondary400 : secondary500} />
      </G>
    </Svg>
  );
}

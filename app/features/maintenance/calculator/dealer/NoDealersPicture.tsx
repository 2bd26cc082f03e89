/*
 * Draws the picture for an empty dealer search, with a different drawing for the light theme and
 * for the others. The fills come from the current theme, and the picture is hidden from screen
 * readers.
 */
import Svg, { Circle, Ellipse, Path } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';

export function NoDealersPicture() {
  const {
    isLight,
    primary200,
    primary300,
    primary400,
    primary500,
    secondary100,
    secondary300,
    secondary400,
  } = useAppTheme();
  // Both drawings use the same 62 by 75 box. Shapes are painted in order, so later ones cover
  // earlier ones.
  return (
    <Svg aria-hidden width={62} height={75} viewBox="0 0 62 75">
      {isLight ? (
        <>
          <Path d="M7 46l15-5 18 6 15-6 7 28-20 6-22-7-20 7z" fill={secondary300} />
          <Path d="M22 41l18 6 2 28-22-7z" fill={secondary400} />
          <Path d="M31 60C24 48 11 36 11 21a20 20 0 0 1 40 0c0 15-13 27-20 39z" fill={primary400} />
          <Circle cx={31} cy={21} r={8} fill={secondary100} />
        </>
      ) : (
        <>
          <Ellipse cx={31} cy={68} rx={24} ry={6} fill={secondary300} />
          <Path d="M15 6h32l14 18-30 42L1 24z" fill={primary400} />
          <Path d="M15 6l4 18H1zM47 6l14 18H43z" fill={primary300} />
          <Path d="M31 6l12 18H19z" fill={primary200} />
          <Path d="M1 24h18l12 42zM43 24h18L31 66z" fill={primary500} />
        </>
      )}
    </Svg>
  );
}

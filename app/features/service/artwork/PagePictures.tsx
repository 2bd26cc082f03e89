import type { PropsWithChildren } from 'react';
import { View, StyleSheet } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { Badge, Glyph } from '@/ui/media/artwork/pictureParts';
import {
  At,
  Car,
  Firs,
  Ground,
  Hills,
  Moon,
  OldCar,
  Road,
  Showroom,
  Sky,
  Specks,
  Sun,
  Town,
} from '@/ui/media/artwork/scenery';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Has the width of the page, and is cropped at the sides on narrow screens. */
function PagePicture({ children }: PropsWithChildren) {
  return (
    <View aria-hidden style={styles.picture}>
      <Svg width="100%" height="100%" viewBox="0 0 360 210" preserveAspectRatio="xMidYMax slice">
        {children}
      </Svg>
    </View>
  );
}

export function WarrantyPicture() {
  const { primary400, primary500 } = useAppTheme();
  return (
    <PagePicture>
      <Sky name="day" height={210} />
      <Town color="#C5DAF5" windows="#E3EEFC" />
      <Showroom x={140} color={primary500} glass="#9DBBE2" />
      <Ground color="#D5DDE8" />
      <Car x={160} y={198} scale={0.52} color={primary400} />
      <At x={284} y={82}>
        <Circle r={54} fill="#FFFFFF" opacity={0.4} />
        <Path d="M0 -42L35 -30V-2C35 20 20 35 0 43C-20 35 -35 20 -35 -2V-30Z" fill="#FFFFFF" />
        <Path d="M0 -35L28 -25V-2C28 16 16 28 0 35C-16 28 -28 16 -28 -2V-25Z" fill={primary500} />
        <Glyph name="check" x={0} y={-1} size={32} color="#FFFFFF" />
      </At>
    </PagePicture>
  );
}

function TowTruck({ x, carColor }: { x: number; carColor: string }) {
  return (
    <At x={x} y={194}>
      <Car x={-34} y={-31} scale={0.36} color={carColor} />
      <Path d="M-114 -32H48V-22H-106Z" fill="#C3CAD5" />
      <Rect x={-96} y={-23} width={150} height={10} fill="#1B2029" />
      <Circle cx={68} cy={-78} r={15} fill="#FFDE68" opacity={0.35} />
      <Rect x={60} y={-81} width={16} height={9} rx={3} fill="#FFDE68" />
      <Path d="M48 -13V-66Q48 -74 56 -74H84Q91 -74 94 -68L106 -44Q110 -42 110 -36V-13Z" fill="#F39222" />
      <Path d="M62 -66H83Q86 -66 88 -62L96 -46H62Z" fill="#33445C" />
      <Rect x={104} y={-35} width={6} height={8} rx={2} fill="#FFF6DA" />
      {[-66, -36, 80].map((wheel) => (
        <Circle key={wheel} cx={wheel} cy={-13} r={9.5} fill="#E6EBF2" stroke="#1B2029" strokeWidth={7} />
      ))}
    </At>
  );
}

export function TowingPicture() {
  const { primary400 } = useAppTheme();
  return (
    <PagePicture>
      <Sky name="dusk" height={210} />
      <Sun x={84} y={84} />
      <Hills far="#8B86B5" near="#666A9C" />
      <Firs at={[22, 47, 316, 343]} color="#3C4675" />
      <Road />
      <TowTruck x={182} carColor={primary400} />
    </PagePicture>
  );
}

export function NightHelpPicture() {
  const { primary400 } = useAppTheme();
  return (
    <PagePicture>
      <Sky name="night" height={210} />
      <Specks count={36} height={100} size={1} />
      <Moon x={62} y={44} />
      <Hills far="#22406A" near="#1A3153" />
      <Firs at={[14, 171, 318, 346]} color="#11223D" />
      <Road color="#171F2E" />
      <Circle cx={108} cy={130} r={16} fill="#FFDE68" opacity={0.3} />
      <Rect x={101} y={126} width={14} height={8} rx={3} fill="#FFDE68" />
      <OldCar kind="van" x={104} scale={0.78} color="#F39222" />
      <Car x={256} scale={0.38} color={primary400} />
      <Badge name="wrench" x={256} y={84} size={26} color="#FFFFFF" radius={26} background={primary400} />
    </PagePicture>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 228, borderRadius: 12, overflow: 'hidden' },
});

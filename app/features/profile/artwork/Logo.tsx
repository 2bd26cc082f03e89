import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { G, Path, Rect } from 'react-native-svg';

import { layoutWidth } from '@/services/constants/layout';
import { calcImageHeight } from '@/services/utils/images';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const WIDTH = 379;
const HEIGHT = 21;

// Diagonal strokes extend beyond the view box, which cuts their ends horizontally.
const ARVEL =
  'M1 24 16 0l15 24M8 15.5h16M41 21V1.8h15a5.1 5.1 0 0 1 0 10.2H41m12 0 12 12M68-3l15 24L98-3M130 1.8h-22v17.4h22M108 10.5h19M142 0v19.2h23';
const LUNARO =
  'M210 0v19.2h19M236 0v11a8.2 8.2 0 0 0 8.2 8.2h2.6A8.2 8.2 0 0 0 255 11V0M265 21V0l19 21V0M290 24 304 0l14 24m-21-8.5h14M325 21V1.8h12a5.1 5.1 0 0 1 0 10.2h-12m9 0 11 12M361 1.8h7.5a8.7 8.7 0 0 1 0 17.4H361a8.7 8.7 0 0 1 0-17.4Z';

interface LogoProps {
  width?: number;
  fill?: string;
  style?: StyleProp<ViewStyle>;
}

export function Logo({ width = layoutWidth, fill, style }: LogoProps) {
  const { commonIcon } = useAppTheme();
  return (
    <View style={style}>
      <SvgLogo width={width} height={calcImageHeight(width, WIDTH, HEIGHT)} fill={fill ?? commonIcon} />
    </View>
  );
}

function SvgLogo({ fill, ...frame }: { width: number; height: number; fill: string }) {
  return (
    <Svg {...frame} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
      <G fill="none" stroke={fill} strokeWidth={3.6}>
        <Path d={ARVEL} />
        <Path d={LUNARO} />
      </G>
      <Rect x={185.467} width={2.687} height={HEIGHT} fill="#ED1C24" />
    </Svg>
  );
}

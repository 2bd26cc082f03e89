/*
 * Draws a small folded map with a dotted route between two pins. Shapes are painted in order, so
 * the paper comes first and the pins last. The pins and the route take theme colours, while the
 * map itself has fixed ones.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * The tip of the pin is at the origin, so `x` and `y` are the spot it points to at any scale. The
 * top is 40 units higher: at scale 1.3 the large pin reaches from 56 up to 4, still inside the
 * view box.
 */
function Pin({ x, y, scale, color }: { x: number; y: number; scale: number; color: string }) {
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Ellipse rx={8} ry={3} fill="#0B1524" opacity={0.2} />
      <Path d="M0 0C-5 -8 -14 -16 -14 -26A14 14 0 0 1 14 -26C14 -16 5 -8 0 0Z" fill={color} />
      <Circle cy={-26} r={5.5} fill="#FFFFFF" />
    </G>
  );
}

/**
 * The route starts and ends at the coordinates of the two pins, so they must be moved together.
 */
export function DealersMapPicture() {
  const { primary500, red300 } = useAppTheme();
  return (
    <View style={styles.overPadding}>
      <Svg width={156} height={102} viewBox="0 0 156 102">
        <Path d="M12 30L54 20L102 30L144 20L154 88L104 100L52 88L2 100Z" fill="#FFFFFF" />
        <Path d="M54 20L102 30L104 100L52 88Z" fill="#E9EEF6" />
        <Path d="M10 44L34 38L33 56L8 61ZM112 78L142 70L146 84L113 92Z" fill="#CFE9C4" />
        <Path d="M70 24C62 46 90 60 78 93" fill="none" stroke="#BBDDF6" strokeWidth={6} />
        <Path
          d="M40 24L38 91M122 26L125 70M6 72L53 62L103 73L150 60"
          fill="none"
          stroke="#D4DAE4"
          strokeWidth={2}
        />
        <Path
          d="M28 82C56 82 60 52 84 52S104 60 118 56"
          fill="none"
          stroke={primary500}
          strokeWidth={3}
          strokeLinecap="round"
          strokeDasharray="1 6"
        />
        <Pin x={28} y={82} scale={0.7} color={red300} />
        <Pin x={118} y={56} scale={1.3} color={primary500} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ overPadding: { marginBottom: -6 } });

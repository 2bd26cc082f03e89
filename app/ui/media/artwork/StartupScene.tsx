/*
 * Layers two drawings: a vertical gradient over the whole parent and, in the lower half, a car
 * with its lights on. They are separate because the gradient may be stretched and the car may not.
 * The car's drawing also holds a halo behind it and two pools of light, which come after the car
 * and so shine over its lower edge.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Ellipse, G, LinearGradient, RadialGradient, Rect, Stop } from 'react-native-svg';

import { CarFrontShape } from './CarFront';
import { Defs } from './Defs';
import { useGradientId } from './useGradientId';

/**
 * The picture behind the logo while the app starts. Fills its parent in any aspect ratio; the middle has no details,
 * for the logo.
 */
export function StartupScene() {
  // Both drawings take their ids from this one function, so their gradients need different names.
  const id = useGradientId();
  // With `none` the square of 100 by 100 takes the shape of the parent. `meet` keeps the car's
  // proportions and `xMidYMax` puts it at the bottom centre: in a box of 844 by 195 the scale is
  // 195 / 420 = 0.46, and the drawing is about 181 wide.
  return (
    <View style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none">
        <Defs>
          <LinearGradient id={id('sky')} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor="#0B1B31" />
            <Stop offset="0.45" stopColor="#12385A" />
            <Stop offset="0.74" stopColor="#2C7E9C" />
            <Stop offset="0.8" stopColor="#1D5674" />
            <Stop offset="1" stopColor="#0A1A2C" />
          </LinearGradient>
        </Defs>
        <Rect width={100} height={100} fill={`url(#${id('sky')})`} />
      </Svg>
      <View style={styles.car}>
        <Svg width="100%" height="100%" viewBox="0 0 390 420" preserveAspectRatio="xMidYMax meet">
          <Defs>
            <RadialGradient id={id('halo')} cx="0.5" cy="0.5" r="0.5">
              <Stop offset="0" stopColor="#8FDDF2" stopOpacity={0.4} />
              <Stop offset="1" stopColor="#43A6C2" stopOpacity={0} />
            </RadialGradient>
            <RadialGradient id={id('pool')} cx="0.5" cy="0.5" r="0.5">
              <Stop offset="0" stopColor="#E8F8FF" stopOpacity={0.55} />
              <Stop offset="0.5" stopColor="#BFE9F7" stopOpacity={0.2} />
              <Stop offset="1" stopColor="#BFE9F7" stopOpacity={0} />
            </RadialGradient>
          </Defs>
          <Ellipse cx={195} cy={190} rx={195} ry={170} fill={`url(#${id('halo')})`} />
          <G transform="translate(51 84) scale(0.9)">
            <CarFrontShape color="#3F9DB9" lightsOn />
          </G>
          <Ellipse cx={82} cy={336} rx={82} ry={44} fill={`url(#${id('pool')})`} />
          <Ellipse cx={308} cy={336} rx={82} ry={44} fill={`url(#${id('pool')})`} />
        </Svg>
      </View>
    </View>
  );
}

/**
 * The height limits the car's drawing to the lower half of the parent, whatever the aspect ratio.
 */
const styles = StyleSheet.create({
  car: { position: 'absolute', bottom: 0, width: '100%', height: '50%' },
});

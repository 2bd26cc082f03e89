import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { G } from 'react-native-svg';

import { layoutWidth } from '@/services/constants/layout';
import { calcImageHeight } from '@/services/utils/images';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { CAR_LENGTH, CarTopShape, type OpenParts } from './CarTopShape';

// Includes space for open doors and the open trunk.
const LENGTH = 500;
const BREADTH = 350;

interface DynamicCarImageProps extends OpenParts {
  /** The front of the car points up if true, else to the right. */
  isVertical?: boolean;
  /** Default: the width of a page's content. */
  pictureWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

export function DynamicCarImage({
  isVertical = false,
  pictureWidth = layoutWidth,
  containerStyle,
  ...parts
}: DynamicCarImageProps) {
  const [width, height] = isVertical ? [BREADTH, LENGTH] : [LENGTH, BREADTH];
  const place = `translate(${width / 2} ${height / 2}) rotate(${isVertical ? 0 : 90}) translate(0 ${-CAR_LENGTH / 2})`;

  return (
    <View style={[sharedLayoutStyles.selfCenter, containerStyle]}>
      <Svg
        width={pictureWidth}
        height={calcImageHeight(pictureWidth, width, height)}
        viewBox={`0 0 ${width} ${height}`}
      >
        <G transform={place}>
          <CarTopShape {...parts} />
        </G>
      </Svg>
    </View>
  );
}

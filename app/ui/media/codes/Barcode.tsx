import Svg, { Path, Rect } from 'react-native-svg';

import { Typography } from '@/ui/kit/basics/Typography';

import { encodeCode128 } from './encodeCode128';

/** Empty modules on each side; scanners need them to find the start. */
const QUIET_ZONE = 10;

interface BarcodeProps {
  value: string;
  width: number;
  height: number;
  color: string;
  background: string;
}

/** A CODE128 barcode. A text that this format cannot encode is shown as text, to be typed in. */
export function Barcode({ value, width, height, color, background }: BarcodeProps) {
  const modules = encodeCode128(value);
  if (!modules) {
    return (
      <Typography size={24} textAlign="center" color={color} selectable>
        {value}
      </Typography>
    );
  }

  const span = modules.length + 2 * QUIET_ZONE;
  const bars = [...modules.matchAll(/1+/g)].map(
    ({ 0: bar, index }) => `M${QUIET_ZONE + index} 0h${bar.length}v1h-${bar.length}z`,
  );
  return (
    <Svg
      role="img"
      aria-label={value}
      width={width}
      height={height}
      viewBox={`0 0 ${span} 1`}
      preserveAspectRatio="none"
    >
      <Rect width={span} height={1} fill={background} />
      <Path d={bars.join('')} fill={color} />
    </Svg>
  );
}

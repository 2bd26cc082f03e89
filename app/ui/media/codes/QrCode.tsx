import { encodeQR } from 'qr';
import { useMemo } from 'react';
import Svg, { Path } from 'react-native-svg';

interface QrCodeProps {
  value: string;
  size: number;
  color?: string;
  /** For screen readers; without it they pass the picture by. */
  accessibilityLabel?: string;
}

/** The encoder demands a margin, counted in cells. */
const MARGIN = 1;

function drawCells(value: string) {
  const rows = encodeQR(value, 'raw', { border: MARGIN });
  const cells = rows.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')));
  return { path: cells.join(''), side: rows.length - 2 * MARGIN };
}

/** Fills its square to the edge, on no ground of its own: a camera needs some calm room around it. */
export function QrCode({ value, size, color = '#000000', accessibilityLabel }: QrCodeProps) {
  const { path, side } = useMemo(() => drawCells(value), [value]);
  return (
    <Svg
      aria-hidden={!accessibilityLabel}
      aria-label={accessibilityLabel}
      role="img"
      width={size}
      height={size}
      viewBox={`${MARGIN} ${MARGIN} ${side} ${side}`}
    >
      <Path d={path} fill={color} />
    </Svg>
  );
}

import { encodeQR } from 'qr';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface QrCodeProps {
  value: string;
  /** The size of the code without the panel around it. */
  size: number;
  /** Without a label, screen readers skip the code. */
  accessibilityLabel?: string;
}

/** In cells. The encoder requires a margin. */
const MARGIN = 1;

function drawCells(value: string) {
  const rows = encodeQR(value, 'raw', { border: MARGIN });
  const cells = rows.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')));
  return { path: cells.join(''), side: rows.length - 2 * MARGIN };
}

/**
 * On a light panel in every theme, because many scanners only read dark codes on a light background. The usual accent
 * colour is too light for the small cells of a long link.
 */
export function QrCode({ value, size, accessibilityLabel }: QrCodeProps) {
  const { isLight, primary500 } = useAppTheme();
  const { altBackground, whiteBG } = useThemedStyles();
  const { path, side } = useMemo(() => drawCells(value), [value]);
  return (
    <View style={[styles.panel, isLight ? altBackground : whiteBG]}>
      <Svg
        aria-hidden={!accessibilityLabel}
        aria-label={accessibilityLabel}
        role="img"
        width={size}
        height={size}
        viewBox={`${MARGIN} ${MARGIN} ${side} ${side}`}
      >
        <Path d={path} fill={primary500} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ panel: { alignSelf: 'center', padding: 16, borderRadius: 20 } });

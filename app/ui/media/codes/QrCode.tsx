import { encodeQR } from 'qr';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface QrCodeProps {
  value: string;
  /** Of the code alone, without the panel. */
  size: number;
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

/**
 * On a light panel of its own in every theme, as many scanners read nothing but dark on light. The usual accent is too
 * pale for the fine cells of a long link.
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

import Svg, { G, Path, Rect } from 'react-native-svg';

const WING = 'M24 30H2l6 11h16ZM24 46H9l6 11h9ZM24 62h-8l8 14Z';

/** Frame for a square avatar of 96 at x = 27, y = 16. */
export function ZezBadge({ color }: { color: string }) {
  return (
    <Svg width={150} height={128} viewBox="0 0 150 128">
      <Rect x={27} y={16} width={96} height={96} rx={6} fill="none" stroke={color} strokeWidth={6} />
      <G fill={color}>
        <Path d={WING} />
        <Path d={WING} transform="translate(150 0) scale(-1 1)" />
        <Path d="M58 14 55 3l11 6 9-9 9 9 11-6-3 11Z" />
        <Rect x={43} y={103} width={64} height={24} rx={12} />
      </G>
      <Path
        d="M55 110h10l-10 10h10M80 110h-9v10h9m-9-5h8M85 110h10l-10 10h10"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={2.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

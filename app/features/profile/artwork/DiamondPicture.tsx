import Svg, { G, Path } from 'react-native-svg';

/** Path and opacity. */
const FACETS = [
  ['M4 32 22 10l6 22Z', 0.7],
  ['M22 10h22L28 32Z', 0.5],
  ['M28 32 44 10l16 22Z', 0.95],
  ['M44 10h22l-6 22Z', 0.6],
  ['M60 32l6-22 18 22Z', 0.8],
  ['M4 32h24l16 46Z', 0.45],
  ['M28 32h32L44 78Z', 0.75],
  ['M60 32h24L44 78Z', 0.3],
] as const;

/** White, for a coloured background. */
export function DiamondPicture() {
  return (
    <Svg width={88} height={80} viewBox="0 0 88 80">
      <G fill="#FFFFFF">
        {FACETS.map(([outline, light]) => (
          <Path key={outline} d={outline} opacity={light} />
        ))}
        <Path d="m79 0 2 6 6 2-6 2-2 6-2-6-6-2 6-2ZM11 56l1.5 4.5L17 62l-4.5 1.5L11 68l-1.5-4.5L5 62l4.5-1.5Z" />
      </G>
    </Svg>
  );
}

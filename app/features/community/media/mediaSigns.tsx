/*
 * Draws the heart, play and sound icons as SVG, with the speaker's colour and state chosen by the
 * caller.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { GLYPHS } from '@/ui/media/artwork/pictureParts';

/** Icons over photos and videos. Each has its own background or shadow, to be visible on any picture. */

const SHADE = '#0B1524';
const COVER_SIZE = 80;

/**
 * A closed outline to fill; the waves and the cross are open lines and need a stroke.
 */
const SPEAKER = 'M3,9V15H7L12,20V4L7,9H3Z';
const WAVES = 'M15 8.8A4.6 4.6 0 0 1 15 15.2M17.4 5.8A8.4 8.4 0 0 1 17.4 18.2';
const CROSS = 'M15.5 9.2L21 14.8M21 9.2L15.5 14.8';

/**
 * The dark copy is drawn first and 0.8 units lower, so it shows as a shadow under the white heart.
 */
export const HeartSign = () => (
  <Svg width={COVER_SIZE} height={COVER_SIZE} viewBox="0 0 24 24">
    <Path d={GLYPHS.heart} fill={SHADE} opacity={0.25} transform="translate(0 0.8)" />
    <Path d={GLYPHS.heart} fill="#FFFFFF" />
  </Svg>
);

export const PlaySign = () => (
  <Svg width={COVER_SIZE} height={COVER_SIZE} viewBox="0 0 80 80">
    <Circle cx={40} cy={40} r={36} fill={SHADE} opacity={0.5} />
    <Path d="M33 27L55 40L33 53Z" fill="#FFFFFF" stroke="#FFFFFF" strokeWidth={5} strokeLinejoin="round" />
  </Svg>
);

/**
 * The view box runs from -8 to 32, so its middle is 12, the centre of the speaker's 24 unit grid.
 */
export const SoundSign = ({ isMuted, color }: { isMuted: boolean; color: string }) => (
  <Svg width={40} height={40} viewBox="-8 -8 40 40">
    <Circle cx={12} cy={12} r={20} fill={SHADE} opacity={0.5} />
    <Path d={SPEAKER} fill={color} />
    <Path d={isMuted ? CROSS : WAVES} fill="none" stroke={color} strokeWidth={1.8} strokeLinecap="round" />
  </Svg>
);

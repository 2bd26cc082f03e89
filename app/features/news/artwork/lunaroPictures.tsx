/*
 * Builds the pictures for another brand's history as elements created once, at module load, and
 * exported as one array. Their accent colours come from that brand's palette rather than from the
 * current theme. Each scene is painted from back to front.
 */
import { Circle, Path } from 'react-native-svg';

import { CarFrontShape } from '@/ui/media/artwork/CarFront';
import { Badge, Card } from '@/ui/media/artwork/pictureParts';
import {
  At,
  Car,
  Firs,
  Ground,
  Hills,
  Moon,
  Road,
  Scene,
  Showroom,
  Specks,
  Town,
} from '@/ui/media/artwork/scenery';
import { LUNARO_COLORS } from '@/ui/theme/palettes';

const { primary400: TEAL, primary500: DEEP_TEAL } = LUNARO_COLORS;

/**
 * Shared by three scenes. It comes right after the sky, so the moon and the hills can cover it.
 */
const stars = <Specks count={34} height={110} size={1} />;

/**
 * The beam is painted before the sheet, and the lamp after it. The outline of the car leaves gaps
 * from 34 to 62 and from 130 to 158 for the wheels: with centres at 48 and 144 and a radius of 11,
 * each has 3 units free on both sides.
 */
const firstSketch = (
  <Scene sky="night">
    {stars}
    <Moon x={304} y={46} scale={1.2} />
    <Hills far="#1F3658" near="#182A47" />
    <Ground color="#5E4638" />
    <Path d="M46 74L250 176H30Z" fill="#FFE9B0" opacity={0.16} />
    <Card x={88} y={88} width={190} height={100} radius={6}>
      <Path
        d="M34 72H18V54L34 32C60 24 96 24 112 28L134 46C156 48 172 52 174 62V72H158M62 72H130M40 46H122L108 33C88 30 64 31 48 35ZM82 32V68"
        fill="none"
        stroke={DEEP_TEAL}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={48} cy={72} r={11} fill="none" stroke="#293038" strokeWidth={2} />
      <Circle cx={144} cy={72} r={11} fill="none" stroke="#293038" strokeWidth={2} />
    </Card>
    <Path d="M290 196L326 176" stroke="#FFB800" strokeWidth={5} strokeLinecap="round" />
    <Path
      d="M14 186H50M32 186L16 122L42 72"
      fill="none"
      stroke="#C3CAD5"
      strokeWidth={4}
      strokeLinecap="round"
    />
    <Path d="M34 92A24 24 0 0 1 74 66Z" fill={TEAL} />
  </Scene>
);

/**
 * `CarFrontShape` gets no position of its own here; `At` sets its place and size.
 */
const firstModel = (
  <Scene sky="night">
    {stars}
    <Moon x={62} y={50} scale={1.4} />
    <Hills far="#25436A" near="#1B3354" />
    <Ground color="#141D2E" />
    <At x={87} y={56} scale={0.58}>
      <CarFrontShape color={TEAL} lightsOn />
    </At>
  </Scene>
);

const firstDealers = (
  <Scene sky="dusk">
    <Town color="#6C6F9F" windows="#FFD98A" />
    <Showroom x={140} color={DEEP_TEAL} glass="#FFE2A8" />
    <Road />
    <Car x={246} color="#F5F7FA" />
  </Scene>
);

/**
 * The heart is painted last and keeps its own coordinates, so it does not move with the car.
 */
const today = (
  <Scene sky="dusk">
    {stars}
    <Moon x={296} y={44} />
    <Hills far="#8586B3" near="#4F6690" />
    <Firs at={[20, 47, 314, 341]} color="#26385A" />
    <Road color="#2C3446" />
    <Car x={180} scale={0.54} color={TEAL} />
    <Badge
      name="heart"
      x={166}
      y={74}
      size={24}
      color={LUNARO_COLORS.red300}
      radius={22}
      background="#FFFFFF"
    />
  </Scene>
);

/** In the same order as `translations.brandHistory.lunaro`. */
export const lunaroPictures = [firstSketch, firstModel, firstDealers, today];

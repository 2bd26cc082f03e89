/*
 * Builds the pictures for a brand's history as ready-made elements, collected in one array. They
 * are created once, when the module loads, and take no props, so their colours come from a fixed
 * palette and do not follow the theme. Within a scene, shapes are painted from back to front, and
 * their order decides what hides what. Most details use the scene's own coordinates, so they stay
 * where they are when the car or building next to them is moved.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Badge, Card, Person, TextBar } from '@/ui/media/artwork/pictureParts';
import {
  At,
  Car,
  Firs,
  Ground,
  Hills,
  OldCar,
  Road,
  Scene,
  Showroom,
  Specks,
  Sun,
  Town,
} from '@/ui/media/artwork/scenery';
import { COLORS } from '@/ui/theme/palettes';

/**
 * Read straight from the palette, because a theme hook cannot run outside a component.
 */
const { primary400: BLUE, primary500: DEEP_BLUE } = COLORS;

/**
 * One element shared by three daytime scenes. React elements are immutable, so it can be reused,
 * but a change here shows in all three.
 */
const greenHills = <Hills far="#A5C4D8" near="#6BA08E" />;

/**
 * Inside `At` the coordinates are relative to its point, and negative `y` goes up. The chimney
 * comes before the roof, which hides its lower end. The cart's wheel has its centre at -14 and a
 * radius of 14, so it just touches the ground line at 0.
 */
const workshop = (
  <Scene sky="old">
    <Sun x={300} y={48} />
    <Hills far="#CDB890" near="#A9A06F" />
    <Ground color="#8E8558" />
    <Path d="M0 190C70 180 130 198 210 190S320 180 360 186V210H0Z" fill="#8DB4BE" />
    <Firs at={[22, 51, 334]} color="#62673F" />
    <At x={140}>
      <Rect x={26} y={-104} width={13} height={34} fill="#7B4A36" />
      <Rect x={-62} y={-60} width={124} height={62} fill="#B36F4C" />
      <Path d="M-72 -58L0 -100L72 -58Z" fill="#5E4034" />
      <Path d="M-48 2V-44H4V2Z" fill="#3E2B24" />
      <Path d="M20 -42H48V-18H20ZM34 -42V-18M20 -30H48" fill="#FFE2A0" stroke="#5E4034" strokeWidth={2} />
    </At>
    <At x={256} y={176}>
      <Path d="M-32 -38H30L26 -18H-28Z" fill="#C9965E" />
      <Path d="M-30 -28H28M26 -20L58 -4" stroke="#5E4034" strokeWidth={2.5} strokeLinecap="round" />
      <Circle cy={-14} r={14} fill="none" stroke="#3E2B24" strokeWidth={3} />
      <Path d="M-14 -14H14M0 -28V0M-10 -24L10 -4M10 -24L-10 -4" stroke="#3E2B24" strokeWidth={1.5} />
    </At>
  </Scene>
);

/**
 * The envelope is painted after the van to lie on top of it. It does not follow the van's `x` or
 * `scale`, so it has to be adjusted with them. The specks come last and fall in front of
 * everything.
 */
const firstVan = (
  <Scene sky="old">
    <Town color="#CDB08A" windows="#FAF0DC" />
    <Road color="#6F6558" />
    <OldCar kind="van" x={180} scale={1.15} color="#5F93A3" />
    <Path
      d="M116 116H162V144H116ZM116 116L139 133L162 116"
      fill="#FFFFFF"
      stroke="#3F6F7E"
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <Specks count={40} height={180} size={1.6} />
  </Scene>
);

/**
 * The load and its two straps are placed separately from the wagon and must be moved with it. The
 * straps follow the load, which would otherwise cover them.
 */
const familyWagon = (
  <Scene sky="day">
    <Sun x={60} y={46} />
    {greenHills}
    <Ground color="#82B07C" />
    <Firs at={[18, 246, 338]} color="#2F6657" />
    <Path d="M258 182L298 124L338 182Z" fill="#FFB800" />
    <Path d="M286 182L298 146L310 182Z" fill="#8A5A00" />
    <OldCar kind="wagon" x={136} scale={1.15} color="#E4574C" />
    <Path d="M46 117C70 96 150 96 178 117Z" fill="#F5F7FA" />
    <Path d="M82 104V120M142 104V120" stroke="#3A4250" strokeWidth={2.5} />
  </Scene>
);

/**
 * The slope rises 58 units over 210, from (80, 186) to (290, 128), which is about 15.4 degrees.
 * The wagon is turned by that angle, negative because positive angles turn clockwise. The centre
 * of rotation equals the wagon's own `x` and `y`, so it tilts without leaving its place.
 */
const testTrack = (
  <Scene sky="day">
    {greenHills}
    <Ground color="#6BA08E" />
    <Firs at={[16, 44]} color="#2F6657" />
    <Path d="M0 180L80 186L290 128H360V210H0Z" fill="#9A8467" />
    <Path d="M0 184C30 180 60 186 86 190C70 204 30 206 0 204Z" fill="#8CC2EA" />
    <Path
      d="M120 196L350 150M190 198L350 176"
      stroke="#7A6750"
      strokeWidth={4}
      strokeLinecap="round"
      strokeDasharray="1 17"
    />
    <G transform="rotate(-15.4 186 158)">
      <OldCar kind="wagon" x={186} y={158} color="#F5F7FA" />
    </G>
    <Path d="M322 130V74" stroke="#3A4250" strokeWidth={2.5} />
    <Path d="M323 74L350 84L323 95Z" fill="#E4574C" />
  </Scene>
);

/**
 * The snow caps start at the same peaks as the ridge, (76, 48) and (290, 40), so a changed peak
 * needs both paths changed. The sun is painted before the ridge in order to set behind it.
 */
const firstCrossover = (
  <Scene sky="dusk">
    <Sun x={186} y={84} />
    <Path d="M-20 170L76 48L160 140L200 108L228 128L290 40L390 170Z" fill="#5A6796" />
    <Path
      d="M76 48L100 74L84 70L74 80L66 70L56 73ZM290 40L313 70L298 66L288 76L280 66L269 70Z"
      fill="#F4F8FD"
    />
    <Firs at={[20, 47, 312, 341]} color="#26385A" />
    <Ground color="#4B4658" />
    <Car x={180} scale={0.54} color="#3F9C7B" />
  </Scene>
);

/**
 * The barrier's stripes are two lines on one path: a solid yellow one, then a dark one with dashes
 * of 11 and gaps of 12 that let the yellow through. The round mark on the car is a yellow circle
 * with two opposite quarters painted dark.
 */
const safetyCentre = (
  <Scene sky="hall">
    <Ground color="#AEB9CA" />
    <Path d="M30 20H100M145 20H215M260 20H330" stroke="#FFFFFF" strokeWidth={7} strokeLinecap="round" />
    <Rect x={296} y={92} width={64} height={102} fill="#7F8496" />
    <Path d="M296 92V194" stroke="#FFB800" strokeWidth={12} />
    <Path d="M296 92V194" stroke="#293038" strokeWidth={12} strokeDasharray="11 12" />
    <Path d="M14 138H54M24 154H52M10 170H48" stroke="#7F8496" strokeWidth={3} strokeLinecap="round" />
    <Car x={166} scale={0.54} color="#F39222" />
    <Circle cx={164} cy={165} r={8} fill="#FFE066" />
    <Path d="M164 157V173A8 8 0 0 1 156 165H172A8 8 0 0 0 164 157Z" fill="#293038" />
    <Badge name="check" x={230} y={70} size={26} color="#FFFFFF" radius={24} background={COLORS.green200} />
  </Scene>
);

/**
 * The ground is painted after the showroom and before the car, so it can cover the foot of the
 * building but not the wheels.
 */
const firstDealers = (
  <Scene sky="winter">
    <Hills far="#C9D8EA" near="#F4F8FD" />
    <Firs at={[20, 48, 340]} color="#4F7286" />
    <Showroom x={206} color={DEEP_BLUE} glass="#A9C9F0" />
    <Ground color="#E9F0F9" />
    <Car x={124} y={198} color={BLUE} />
    <Specks count={56} height={200} size={1.7} />
  </Scene>
);

/**
 * The three signal arcs share a centre near (233, 125), and their radii grow by 16: 24, 40 and 56.
 * To keep them concentric, their end points must change along with the radii. The contents of the
 * card are centred on 42, half of its width of 84.
 */
const connectedCar = (
  <Scene sky="night">
    <Town color="#22375A" windows="#4C6A98" />
    <Road color="#1C2536" />
    <Car x={240} color="#F5F7FA" />
    <Path
      d="M216 108A24 24 0 0 1 250 108M205 96A40 40 0 0 1 261 96M194 84A56 56 0 0 1 272 84"
      fill="none"
      stroke={COLORS.primary300}
      strokeWidth={4}
      strokeLinecap="round"
    />
    <Card x={36} y={34} width={84} height={150} radius={16}>
      <TextBar x={28} y={9} width={28} color="#1B2433" />
      <Circle cx={42} cy={64} r={27} fill={BLUE} />
      <Path
        d="M42 50V63M34 55A13 13 0 1 0 50 55"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={3.5}
        strokeLinecap="round"
      />
      <TextBar x={14} y={108} width={56} />
      <TextBar x={24} y={122} width={36} />
    </Card>
  </Scene>
);

/**
 * Each person stands above a car with the same `x`: 62, 180 and 298, which is an even step of 118.
 * The middle one is larger and higher.
 */
const owners = (
  <Scene sky="day">
    {greenHills}
    <Road />
    <Car x={62} y={192} scale={0.3} color="#E4574C" />
    <Car x={180} y={192} scale={0.3} color={BLUE} />
    <Car x={298} y={192} scale={0.3} color="#F5F7FA" />
    <Person x={62} y={96} radius={25} skin="#F3CDB0" hair="#B98545" shirt="#E4574C" />
    <Person x={180} y={76} radius={31} skin="#E8B48F" hair="#3B2A20" shirt={BLUE} />
    <Person x={298} y={96} radius={25} skin="#C98F6B" hair="#2B2F38" shirt="#3F9C7B" />
    <Badge name="heart" x={212} y={48} size={16} color="#FFFFFF" radius={14} background={COLORS.red300} />
  </Scene>
);

/** In the same order as `translations.brandHistory.arvel`. */
export const arvelPictures = [
  workshop,
  firstVan,
  familyWagon,
  testTrack,
  firstCrossover,
  safetyCentre,
  firstDealers,
  connectedCar,
  owners,
];

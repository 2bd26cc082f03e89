/*
 * Draws the guide's pictures of the car controls, the car state, trips, statistics and autorun
 * settings as static SVG. Each picture puts shared parts on a `Ground` or `MapGround`, and parts
 * inside a `Card` or a translated group are placed from its own corner or origin. Repeated parts
 * come from small tables, where the index gives the position and the name serves as the React key,
 * so names within a table must differ.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { CarTopShape } from '@/features/zelto/carPictures/CarTopShape';
import {
  Car,
  Entry,
  Figure,
  Finger,
  Icon,
  type IconName,
  paints,
  Pin,
  stroke,
  Toggle,
  useAccent,
  ValueStrip,
} from '@/ui/media/artwork/guideParts';
import { Card, TextBar } from '@/ui/media/artwork/pictureParts';

import { Ground, MapGround, RoundKey } from './stepParts';

/**
 * The outer keys stand at 40 and 188, evenly around the card's middle at 114. The main key has
 * radius 34 at y = 28, so it rises 6 above the card's top edge.
 */
export const MainButtonsPicture = () => (
  <Ground>
    <Car x={80} y={18} width={200} />
    <Card x={66} y={112} width={228} height={64} radius={32}>
      <RoundKey name="Alarm" x={40} y={32} radius={23} color="#FFD166" />
      <RoundKey name="TurnOn" x={114} y={28} radius={34} fill={paints.bad} />
      <RoundKey name="Lock2" x={188} y={32} radius={23} color="#FFD166" />
    </Card>
  </Ground>
);

/**
 * Shown from left to right in this order.
 */
const OTHER_COMMANDS: IconName[] = ['Lights2', 'Horn', 'Location', 'ServiceMode'];

/**
 * Columns are 70 apart, so four keys stand at 45, 115, 185 and 255, which leaves 45 on both sides
 * of the 300 wide card. A fifth would fall outside it. Each bar starts 20 left of its key's centre
 * and is 40 wide, so it sits centred below.
 */
export const OtherButtonsPicture = () => (
  <Ground>
    <Path d="M168 26L180 36L192 26M168 40L180 50L192 40" {...stroke(paints.white)} strokeWidth={3.5} />
    <Card x={30} y={66} width={300} height={100} radius={26}>
      {OTHER_COMMANDS.map((name, index) => (
        <G key={name}>
          <RoundKey name={name} x={45 + index * 70} y={42} />
          <TextBar x={25 + index * 70} y={78} width={40} />
        </G>
      ))}
    </Card>
  </Ground>
);

/**
 * Wider than the key's radius of 31, so the progress ring runs around the key.
 */
const RING = 38;
/**
 * The full circumference, about 239. A share of 0.3 draws a dash of about 72, and the gap of a
 * full circumference keeps a second dash from appearing.
 */
const RING_LENGTH = 2 * Math.PI * RING;

/** Three steps: holding the button, holding complete, finger lifted and command sent. */
export const HoldPicture = () => (
  <Ground>
    {[0.3, 1, 0].map((share, index) => (
      <G key={share} transform={`translate(${72 + index * 108} 80)`}>
        <RoundKey name="TurnOn" x={0} y={0} radius={31} fill={share ? paints.ink : paints.bad} />
        <Circle r={RING} {...stroke(paints.white)} opacity={0.25} />
        {share > 0 && (
          <Circle
            r={RING}
            {...stroke(paints.white)}
            strokeDasharray={[share * RING_LENGTH, RING_LENGTH]}
            transform="rotate(-90)"
          />
        )}
        <Finger x={6} y={share ? 14 : 52} />
      </G>
    ))}
  </Ground>
);

/**
 * `as const` keeps the icon names as literal types, so they fit the icon's `name` and a typing
 * error is caught.
 */
const INDICATORS = [
  ['Gas', '72 %', paints.warm],
  ['Battery2', '12.6 V', paints.good],
  ['OutdoorTemp', '+9°', '#3D9BFF'],
] as const;

/**
 * Cards are 42 high and 51 apart, which leaves 9 between them; the third ends at y = 170.
 */
export const CarStatePicture = () => (
  <Ground>
    {INDICATORS.map(([name, figure, color], row) => (
      <Card key={name} x={40} y={26 + row * 51} width={130} height={42} radius={18}>
        <Icon name={name} x={28} y={21} size={24} color={color} />
        <Figure x={82} y={21} size={19}>
          {figure}
        </Figure>
      </Card>
    ))}
    <Rect x={186} y={18} width={140} height={164} rx={26} fill={paints.ink} />
    <G transform="translate(260 27) scale(0.33)">
      <CarTopShape isDriverDoorOpened />
    </G>
  </Ground>
);

/**
 * The halo and the pin share the point 170, 112 and must move together.
 */
export function LocationPicture() {
  const accent = useAccent();
  return (
    <MapGround>
      <Circle cx={170} cy={112} r={30} fill={accent} opacity={0.2} />
      <Pin name="Car" x={170} y={112} />
      <Card x={204} y={62} width={84} height={34} radius={17}>
        <Icon name="GaugeMid24" x={24} y={17} size={20} />
        <Figure x={56} y={17}>
          42
        </Figure>
      </Card>
      <Finger x={112} y={122} />
    </MapGround>
  );
}

/**
 * The route starts at the ringed dot at 70, 164 and ends at 170, 64, next to the pin. The entry
 * widths double as React keys, so they must differ.
 */
export function TripsPicture() {
  const accent = useAccent();
  return (
    <MapGround>
      <Path d="M70 164V140H120V64H170" {...stroke(accent)} />
      <Circle cx={70} cy={164} r={7} fill={paints.white} stroke={accent} strokeWidth={3.5} />
      <Pin name="Car" x={170} y={68} />
      <Card x={208} y={44} width={122} height={112} radius={18}>
        {[62, 44, 54].map((width, row) => (
          <Entry key={width} name="Path" x={24} y={24 + row * 32} width={width} />
        ))}
      </Card>
    </MapGround>
  );
}

/**
 * A half circle of radius 72 around x = 108, the middle of the 216 wide card. `GAUGE_LENGTH` uses
 * the same radius, so change both together.
 */
const GAUGE = 'M36 116A72 72 0 0 1 180 116';
const GAUGE_LENGTH = Math.PI * 72;

/**
 * The dash covers 0.86 of the arc to match the figure 86. The end labels at 36 and 180 stand under
 * the two ends of the arc.
 */
export const ScorePicture = () => (
  <Ground>
    <Card x={72} y={22} width={216} height={152} radius={26}>
      <Path d={GAUGE} {...stroke(paints.mist)} strokeWidth={14} />
      <Path
        d={GAUGE}
        {...stroke(paints.good)}
        strokeWidth={14}
        strokeDasharray={[0.86 * GAUGE_LENGTH, GAUGE_LENGTH]}
      />
      <Figure x={108} y={98} size={44}>
        86
      </Figure>
      {['0', '100'].map((end, index) => (
        <Figure key={end} x={36 + index * 144} y={136} size={12} color={paints.faint}>
          {end}
        </Figure>
      ))}
    </Card>
  </Ground>
);

const STATISTICS = [
  ['Road', '1 240'],
  ['GaugeMax24', '112'],
  ['Car', '38'],
  ['Fuel24', '8.4'],
] as const;

/**
 * Fills two columns row by row: index 3 gives column 1 and row 1, so x = 186 and y = 104. Steps of
 * 148 and 74 leave gaps of 12 both ways.
 */
export const StatisticsPicture = () => (
  <Ground>
    {STATISTICS.map(([name, figure], index) => (
      <Card
        key={name}
        x={38 + (index % 2) * 148}
        y={30 + Math.floor(index / 2) * 74}
        width={136}
        height={62}
        radius={20}
      >
        <Icon name={name} x={32} y={31} size={30} />
        <Figure x={90} y={31} size={22}>
          {figure}
        </Figure>
      </Card>
    ))}
  </Ground>
);

const AUTORUN_SWITCHES: IconName[] = ['SeatHeating', 'HeatingWheel', 'WindshieldDefrosting', 'WindowClosed'];

/**
 * The third switch is off, so the picture shows both states. Widths alternate between 118 and 88
 * to look like labels of different length.
 */
export const AutorunSwitchesPicture = () => (
  <Ground>
    <Card x={56} y={20} width={248} height={156} radius={20}>
      {AUTORUN_SWITCHES.map((name, row) => (
        <G key={name}>
          <Entry name={name} x={30} y={25 + row * 35} width={row % 2 ? 88 : 118} />
          <Toggle x={214} y={25 + row * 35} isOn={row !== 2} />
        </G>
      ))}
    </Card>
  </Ground>
);

/**
 * Three neighbouring values per setting; the middle one is shown as chosen.
 */
const AUTORUN_VALUES = [
  ['Time', ['10', '15', '20']],
  ['OutdoorTemp', ['−25°', '−20°', '−15°']],
  ['Battery2', ['11.4', '11.5', '11.6']],
] as const;

/**
 * The strip's x of 160 is the middle of the highlighted box, 122 + 76 / 2. The spread copies the
 * readonly tuple into a plain array.
 */
export const AutorunValuesPicture = () => (
  <Ground>
    {AUTORUN_VALUES.map(([name, values], row) => (
      <Card key={name} x={46} y={20 + row * 54} width={268} height={46} radius={18}>
        <Icon name={name} x={30} y={23} size={26} />
        <Rect x={122} y={5} width={76} height={36} rx={12} fill={paints.mist} />
        <ValueStrip x={160} y={23} step={68} values={[...values]} />
      </Card>
    ))}
  </Ground>
);

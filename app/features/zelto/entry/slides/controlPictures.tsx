import { Circle, G, Path, Rect } from 'react-native-svg';

import {
  Car,
  Entry,
  Figure,
  Finger,
  Icon,
  type IconName,
  Key,
  paints,
  Scene,
  Toggle,
  useAccent,
  ValueStrip,
} from '@/ui/media/artwork/guideParts';
import { Card, TextBar } from '@/ui/media/artwork/pictureParts';

const QUICK_ACTIONS: IconName[] = ['Lock2', 'Engine', 'CarSignal', 'Trunk', 'WindowClosed', 'SunroofClosed'];

export const QuickPanelPicture = () => (
  <Scene>
    <Car x={60} y={20} width={240} />
    {QUICK_ACTIONS.slice(0, 5).map((name, index) => (
      <Key key={name} name={name} x={60 + index * 60} y={154} side={48} />
    ))}
  </Scene>
);

export const ChooseActionsPicture = () => (
  <Scene>
    {[0, 1].map((column) => (
      <Card key={column} x={22 + column * 164} y={28} width={152} height={140}>
        {QUICK_ACTIONS.slice(column * 3, column * 3 + 3).map((name, row) => (
          <G key={name}>
            <Entry name={name} x={24} y={28 + row * 42} width={row === 1 ? 38 : 52} />
            <Toggle x={124} y={28 + row * 42} isOn={name !== 'SunroofClosed'} />
          </G>
        ))}
      </Card>
    ))}
  </Scene>
);

const KEY_BORDER =
  'M0 -42H18A24 24 0 0 1 42 -18V18A24 24 0 0 1 18 42H-18A24 24 0 0 1 -42 18V-18A24 24 0 0 1 -18 -42Z';
const KEY_BORDER_LENGTH = 295;

/** Shows the long hold: the border fills, then the command is sent. */
export const HoldPicture = () => (
  <Scene>
    {[0.2, 0.65, 1].map((share, index) => (
      <G key={share} transform={`translate(${68 + index * 112} 82)`}>
        <Key
          name={share < 1 ? 'Engine' : 'Mark'}
          color={share < 1 ? undefined : paints.good}
          x={0}
          y={0}
          side={68}
        />
        <Path d={KEY_BORDER} fill="none" stroke={paints.white} strokeWidth={4} opacity={0.25} />
        <Path
          d={KEY_BORDER}
          fill="none"
          stroke={paints.white}
          strokeWidth={4}
          strokeLinecap="round"
          strokeDasharray={[share * KEY_BORDER_LENGTH, KEY_BORDER_LENGTH]}
        />
        <Finger x={8} y={share < 1 ? 16 : 54} />
      </G>
    ))}
  </Scene>
);

export function AccessCodePicture() {
  const accent = useAccent();
  return (
    <Scene>
      <Key name="GuardCheck" x={180} y={50} side={52} />
      <Card x={38} y={94} width={284} height={76}>
        {[0, 1, 2, 3, 4, 5].map((cell) => (
          <G key={cell} transform={`translate(${14 + cell * 44} 14)`}>
            <Rect
              width={36}
              height={48}
              rx={9}
              fill={paints.mist}
              stroke={cell === 4 ? accent : 'none'}
              strokeWidth={2}
            />
            {cell < 4 && <Circle cx={18} cy={24} r={6} fill={paints.ink} />}
          </G>
        ))}
      </Card>
    </Scene>
  );
}

const INDICATORS = [
  { name: 'Gas', figure: '64%', share: 0.64, color: paints.warm },
  { name: 'LightningFilled', figure: '78%', share: 0.78, color: paints.good },
  { name: 'Climate', figure: '22°', share: 0.4, color: undefined },
] as const;

export function IndicatorsPicture() {
  const accent = useAccent();
  return (
    <Scene>
      {INDICATORS.map(({ name, figure, share, color = accent }, index) => (
        <Card key={name} x={24 + index * 108} y={36} width={96} height={124}>
          <Icon name={name} x={48} y={34} size={32} color={color} />
          <Figure x={48} y={74} size={26}>
            {figure}
          </Figure>
          <TextBar x={16} y={100} width={64} />
          <TextBar x={16} y={100} width={64 * share} color={color} />
        </Card>
      ))}
    </Scene>
  );
}

const TIRES = [
  [-1, -1, '2.4'],
  [1, -1, '2.4'],
  [-1, 1, '2.3'],
  [1, 1, '2.3'],
] as const;

export const TiresPicture = () => (
  <Scene>
    <G transform="translate(180 100)">
      {TIRES.map(([side, axle, pressure]) => (
        <G key={`${side}${axle}`}>
          <Rect x={side * 36 - 6} y={axle * 46 - 15} width={12} height={30} rx={5} fill="#1B2330" />
          <Card x={side * 108 - 50} y={axle * 46 - 24} width={100} height={46}>
            <Figure x={32} y={23} size={22}>
              {pressure}
            </Figure>
            <Figure x={74} y={24} size={15} color={paints.faint}>
              14°
            </Figure>
          </Card>
        </G>
      ))}
      <Path d="M-37 -52Q-37 -82 0 -82T37 -52V60Q37 82 0 82T-37 60Z" fill="#F4F8FF" />
      <Path
        d="M-30 -36Q0 -50 30 -36L25 -14Q0 -20 -25 -14ZM-24 50Q0 55 24 50L27 66Q0 74 -27 66Z"
        fill="#2B3A52"
      />
      <Rect x={-18} y={-6} width={36} height={40} rx={6} fill={paints.line} />
    </G>
  </Scene>
);

const HUB_ENTRIES: IconName[] = ['Car', 'Climate', 'Map24', 'Zone', 'Group', 'CarSchedule'];

export const HubPicture = () => (
  <Scene>
    <Car x={16} y={48} width={180} />
    <Card x={36} y={134} width={140} height={36} radius={18}>
      <Icon name="Lock2" x={24} y={18} size={18} color={paints.good} />
      <Icon name="Gas" x={70} y={18} size={18} color={paints.warm} />
      <Figure x={102} y={18}>
        64%
      </Figure>
    </Card>
    {HUB_ENTRIES.map((name, index) => (
      <Key key={name} name={name} x={242 + (index % 2) * 62} y={43 + Math.floor(index / 2) * 56} side={46} />
    ))}
  </Scene>
);

/** The buttons, each with the part of the car that it controls. */
const CONTROLS = [
  ['Trunk', 44, 62, 72, 118],
  ['WindowClosed', 112, 38, 140, 108],
  ['SunroofClosed', 180, 38, 176, 99],
  ['Lock2', 248, 38, 190, 140],
  ['Engine', 316, 62, 270, 128],
] as const;

export const GeneralControlPicture = () => (
  <Scene>
    <Car x={50} y={84} width={260} />
    {CONTROLS.map(([name, x, y, toX, toY]) => (
      <G key={name}>
        <Path
          d={`M${x} ${y}L${toX} ${toY}`}
          stroke={paints.warm}
          strokeWidth={1.5}
          strokeDasharray={[3, 3]}
        />
        <Circle cx={toX} cy={toY} r={4} fill={paints.warm} />
        <Key name={name} x={x} y={y} />
      </G>
    ))}
  </Scene>
);

const CLIMATE_STRIPS = [
  ['Climate', ['20°', '21°', '22°', '23°', '24°']],
  ['Time', ['5', '10', '15', '20', '25']],
] as const;

export const TemperaturePicture = () => (
  <Scene>
    {CLIMATE_STRIPS.map(([name, values], index) => (
      <Card key={name} x={26} y={26 + index * 78} width={308} height={66}>
        <Icon name={name} x={32} y={33} size={28} />
        <Rect x={151} y={9} width={58} height={48} rx={12} fill={paints.mist} />
        <ValueStrip x={180} y={33} step={48} values={[...values]} />
      </Card>
    ))}
  </Scene>
);

const HEATINGS = [
  ['SeatHeating', 3, paints.warm],
  ['HeatingWheel', 3, paints.warm],
  ['WindshieldDefrosting', 2, paints.warm],
  ['Ventilation24', 1, '#3D9BFF'],
] as const;

export const HeatingPicture = () => (
  <Scene>
    {HEATINGS.map(([name, level, color], index) => (
      <Card key={name} x={22 + index * 82} y={48} width={70} height={100}>
        <Icon name={name} x={35} y={40} size={38} color={color} />
        {[1, 2, 3].map((step) => (
          <Circle key={step} cx={7 + step * 14} cy={78} r={4} fill={step <= level ? color : paints.line} />
        ))}
      </Card>
    ))}
  </Scene>
);

const SETTINGS = [
  ['Key', 110],
  ['ViewCards', 140],
  ['Engine', 96],
  ['Complain', 124],
] as const;

export const SettingsPicture = () => (
  <Scene>
    <Card x={50} y={20} width={250} height={156}>
      {SETTINGS.map(([name, width], row) => (
        <G key={name}>
          <Entry name={name} x={28} y={26 + row * 35} width={width} />
          <Icon name="ChevronRight" x={216} y={26 + row * 35} size={18} color={paints.faint} />
        </G>
      ))}
    </Card>
    <Key name="Settings" x={310} y={44} side={52} color={paints.ink} />
  </Scene>
);

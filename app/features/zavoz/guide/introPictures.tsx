/*
 * Draws the guide's pictures about the phone link, the garage, the owner's profile, notices and
 * the event history as static SVG. The scenes are built from the same shared parts, and SVG paints
 * in source order, so fingers, dots and highlights come after what they must cover. Where a
 * picture needs the accent colour, it is a function with a body, because the colour comes from a
 * hook.
 */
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
  type Place,
  stroke,
  useAccent,
} from '@/ui/media/artwork/guideParts';
import { Card, Person, TextBar } from '@/ui/media/artwork/pictureParts';

import { Field, Ground, RoundKey, WideButton } from './stepParts';

/**
 * Used in both the profile and the change of owner, so the same person can be recognised in the
 * two pictures.
 */
const OWNER = { skin: '#F3CDB0', hair: '#7A4A2B', shirt: '#3683F6' };
const NEXT_OWNER = { skin: '#E8B48F', hair: '#2B2F38', shirt: '#F39222' };

/**
 * The car appears twice, small on the phone and large beside it, with two arcs between them as a
 * signal.
 */
export const PhonePicture = () => (
  <Ground>
    <Card x={30} y={24} width={84} height={148} radius={16}>
      <Car x={8} y={18} width={68} />
      <TextBar x={16} y={56} width={52} />
      <RoundKey name="TurnOn" x={42} y={104} radius={25} fill={paints.bad} />
    </Card>
    <Path d="M130 64A22 22 0 0 1 130 94M142 52A38 38 0 0 1 142 106" {...stroke(paints.white)} opacity={0.8} />
    <Car x={146} y={88} width={196} />
  </Ground>
);

const FEATURES: IconName[] = ['TurnOn', 'GuardCheck', 'Gas', 'Location'];

/**
 * `index % 3` is 0 for the first and last key, which stand at y = 58, while the two inner ones
 * stand at 44. This gives a shallow arch over the car, centred on x = 180 like the car itself.
 */
export const FeaturesPicture = () => (
  <Ground>
    {FEATURES.map((name, index) => (
      <Key key={name} name={name} x={72 + index * 72} y={index % 3 ? 44 : 58} side={48} />
    ))}
    <Car x={60} y={90} width={240} />
  </Ground>
);

/**
 * Shared by two pictures, so it is drawn from 0, 0 and moved as a group. The main card is 232 wide
 * and the arrow card starts at 240, so the whole is 280 wide and spans 40 to 320 when placed at x
 * = 40. The gas icon and its figure are centred at 202, the middle of the strip right of the
 * tinted area.
 */
function UnitCard({ x, y }: Place) {
  const accent = useAccent();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Card x={0} y={0} width={232} height={64}>
        <Rect width={172} height={64} rx={14} fill="#E6F6D2" />
        <TextBar x={14} y={13} width={84} color={paints.ink} />
        <TextBar x={14} y={27} width={128} color={paints.faint} />
        <Circle cx={18} cy={48} r={4} fill={paints.good} />
        <TextBar x={28} y={45} width={44} color={paints.white} />
        <Icon name="Gas" x={202} y={23} />
        <Figure x={202} y={46} size={13} color={accent}>
          72 %
        </Figure>
      </Card>
      <Card x={240} y={0} width={40} height={64}>
        <Icon name="ArrowRight" x={20} y={32} />
      </Card>
    </G>
  );
}

export const GaragePicture = () => (
  <Ground>
    <Car x={76} y={18} width={208} />
    <UnitCard x={40} y={110} />
  </Ground>
);

/**
 * The tap lands on the main card, which spans x 40 to 272 and y 54 to 118 here, and not on the
 * arrow card.
 */
export const OpenCardPicture = () => (
  <Ground>
    <UnitCard x={40} y={54} />
    <Circle cx={160} cy={100} r={18} fill={paints.warm} opacity={0.35} />
    <Finger x={160} y={98} />
  </Ground>
);

/**
 * Icon and width of the field beside it. The widest ends at 54 + 134 = 188, inside the 214 wide
 * card.
 */
const PROFILE_FIELDS = [
  ['User', 120],
  ['Car', 84],
  ['Document', 134],
] as const;

export const ProfilePicture = () => (
  <Ground>
    <Card x={112} y={30} width={214} height={136}>
      {PROFILE_FIELDS.map(([name, width], row) => (
        <G key={name}>
          <Icon name={name} x={30} y={29 + row * 39} />
          <Field x={54} y={20 + row * 39} width={width} />
        </G>
      ))}
    </Card>
    <Person x={66} y={98} radius={32} {...OWNER} />
  </Ground>
);

/**
 * The arrow is drawn before the envelope, so the envelope covers its middle. Both are centred on x
 * = 180, halfway between the two people.
 */
export const ChangeOwnerPicture = () => (
  <Ground>
    <Person x={66} y={72} radius={30} {...OWNER} />
    <Path d="M108 72H252M243 64L252 72L243 80" {...stroke(paints.white)} strokeWidth={3} />
    <Card x={150} y={51} width={60} height={42} radius={8}>
      <Path d="M7 8L30 26L53 8" {...stroke(paints.warm)} strokeWidth={3} />
    </Card>
    <Person x={294} y={72} radius={30} {...NEXT_OWNER} />
    <WideButton name="Desk" x={100} y={134} width={160} fill={paints.ink} />
  </Ground>
);

/**
 * The second notice is shifted by 42 and 48, and its entry is 30 shorter, so the two look like
 * separate messages.
 */
export const NoticesPicture = () => (
  <Ground>
    {(['Key', 'CarSignal'] as const).map((name, row) => (
      <Card key={name} x={44 + row * 42} y={22 + row * 48} width={230} height={38} radius={19}>
        <Entry name={name} x={26} y={19} width={150 - row * 30} />
      </Card>
    ))}
    <Car x={100} y={122} width={160} />
  </Ground>
);

/**
 * The button begins at 40 + 180 = 220 on the ground and ends at 308, so the finger at 292 points
 * to it. The three strokes start just past the car's right end at x = 252.
 */
export const AlarmPicture = () => (
  <Ground>
    <Card x={40} y={24} width={280} height={56} radius={20}>
      <RoundKey name="Warning" x={32} y={28} radius={18} fill={paints.bad} />
      <Field x={60} y={19} width={100} />
      <WideButton name="ArrowRight" x={180} y={12} width={88} />
    </Card>
    <Car x={62} y={102} width={190} />
    <Path d="M264 132L282 122M268 148H288M264 164L282 174" {...stroke('#FFD166')} />
    <Finger x={292} y={60} />
  </Ground>
);

/**
 * The dot lies about 22 from the key's centre, next to its rim at 23, and the white outline sets
 * it off. The key's centre is at 282, 62 on the ground, so the finger has to follow if the card
 * moves.
 */
export const HistoryButtonPicture = () => (
  <Ground>
    <Card x={40} y={30} width={280} height={64} radius={20}>
      <Icon name="ChevronLeft" x={28} y={32} color={paints.ink} />
      <TextBar x={84} y={29} width={96} color={paints.faint} />
      <RoundKey name="NoNotification" x={242} y={32} radius={23} fill={paints.mist} color={paints.ink} />
      <Circle cx={257} cy={16} r={7} fill={paints.bad} stroke={paints.white} strokeWidth={2} />
    </Card>
    <Car x={70} y={112} width={170} />
    <Finger x={284} y={78} />
  </Ground>
);

/**
 * The order matters: the picture shows the middle tab as selected.
 */
const TABS: IconName[] = ['ChatBubble', 'NoNotification', 'TurnOn'];
const RECORDS = [
  ['Key', '08:15'],
  ['GuardCheck', '07:40'],
] as const;

/**
 * The accent box is centred at 92 + 40 = 132, the place of index 1 (48 + 84). To select another
 * tab, move the box and change the index in the colour test together. Records are 36 high and 42
 * apart, and their icons and times are centred 18 below the top of each row.
 */
export function HistoryTabsPicture() {
  const accent = useAccent();
  return (
    <Ground>
      <Card x={48} y={24} width={264} height={148} radius={18}>
        <Rect x={92} y={12} width={80} height={36} rx={14} fill={accent} />
        {TABS.map((name, index) => (
          <Icon
            key={name}
            name={name}
            x={48 + index * 84}
            y={30}
            color={index === 1 ? paints.white : paints.faint}
          />
        ))}
        {RECORDS.map(([name, time], row) => (
          <G key={name}>
            <Rect x={12} y={58 + row * 42} width={240} height={36} rx={12} fill={paints.mist} />
            <Entry name={name} x={34} y={76 + row * 42} width={120 - row * 30} />
            <Figure x={222} y={76 + row * 42} size={13}>
              {time}
            </Figure>
          </G>
        ))}
      </Card>
    </Ground>
  );
}

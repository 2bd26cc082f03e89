import { Circle, G, Rect } from 'react-native-svg';

import {
  Car,
  Entry,
  Figure,
  Icon,
  Key,
  paints,
  Scene,
  Toggle,
  useAccent,
} from '@/ui/media/artwork/guideParts';
import { Card, Person, TextBar } from '@/ui/media/artwork/pictureParts';

const PEOPLE = [
  { skin: '#F6C9A8', hair: '#5B3A29', shirt: '#FF8A3D' },
  { skin: '#E2A77F', hair: '#22262E', shirt: '#2676EE' },
] as const;

export const InvitePicture = () => (
  <Scene>
    <Person x={180} y={60} radius={36} {...PEOPLE[0]} />
    <Key name="Key" x={222} y={82} side={30} />
    <Card x={50} y={118} width={260} height={54}>
      <Icon name="Phone" x={28} y={27} />
      <Figure x={130} y={27} size={19}>
        +7 (900) 123-45-67
      </Figure>
      <Icon name="Mark" x={234} y={27} color={paints.good} />
    </Card>
  </Scene>
);

const DAYS = Array.from({ length: 28 }, (_, day) => day);
const SHARED_FUNCTIONS = ['Lock2', 'Climate', 'Engine'] as const;

export function SharedPeriodPicture() {
  const accent = useAccent();
  return (
    <Scene>
      <Card x={22} y={28} width={160} height={140}>
        <Entry name="Calendar" x={22} y={24} width={70} />
        {DAYS.map((day) => (
          <Rect
            key={day}
            x={13 + (day % 7) * 20}
            y={46 + Math.floor(day / 7) * 21}
            width={14}
            height={14}
            rx={4}
            fill={day > 8 && day < 19 ? accent : paints.mist}
          />
        ))}
      </Card>
      <Card x={194} y={28} width={144} height={140}>
        {SHARED_FUNCTIONS.map((name, row) => (
          <G key={name}>
            <Entry name={name} x={24} y={28 + row * 42} width={44} />
            <Toggle x={116} y={28 + row * 42} isOn={name !== 'Engine'} />
          </G>
        ))}
      </Card>
    </Scene>
  );
}

export const SharedListPicture = () => (
  <Scene>
    {PEOPLE.map((person, index) => (
      <Card key={person.shirt} x={34} y={28 + index * 76} width={292} height={64}>
        <Person x={36} y={31} radius={19} {...person} />
        <TextBar x={70} y={21} width={110} color={paints.faint} />
        <TextBar x={70} y={37} width={76} />
        <Icon name="Edit" x={224} y={32} />
        <Icon name="Trash" x={262} y={32} color={paints.bad} />
      </Card>
    ))}
  </Scene>
);

export const DepartureTimePicture = () => (
  <Scene>
    <Car x={110} y={92} width={230} />
    <Card x={24} y={24} width={190} height={62}>
      <Icon name="Time" x={34} y={31} size={28} />
      <Figure x={114} y={31} size={38}>
        07:30
      </Figure>
    </Card>
    <Key name="Heating" x={262} y={55} color={paints.warm} />
    <Key name="Plus" x={58} y={144} />
  </Scene>
);

export function WeekdaysPicture() {
  const accent = useAccent();
  return (
    <Scene>
      <Card x={26} y={40} width={308} height={116}>
        <Icon name="Calendar" x={34} y={32} size={24} />
        <Figure x={86} y={32} size={24}>
          07:30
        </Figure>
        <Toggle x={272} y={32} isOn />
        {DAYS.slice(0, 7).map((day) => (
          <G key={day}>
            <Circle cx={34 + day * 40} cy={80} r={16} fill={day < 5 ? accent : paints.mist} />
            {day < 5 && <Icon name="Mark" x={34 + day * 40} y={80} size={18} color={paints.white} />}
          </G>
        ))}
      </Card>
    </Scene>
  );
}

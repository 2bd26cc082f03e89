import { Circle, Path, Rect } from 'react-native-svg';

import {
  Car,
  Entry,
  Icon,
  Key,
  MapScene,
  paints,
  Pin,
  stroke,
  Scene,
  useAccent,
} from '@/ui/media/artwork/guideParts';
import { Card, TextBar } from '@/ui/media/artwork/pictureParts';

const area = (color: string) => ({ fill: color, fillOpacity: 0.22, stroke: color, strokeWidth: 2.5 });

export function FindCarPicture() {
  const accent = useAccent();
  return (
    <MapScene>
      <Path d="M70 164V140H170V102H280V64" {...stroke(accent)} />
      <Circle cx={70} cy={164} r={16} fill="#2676EE" opacity={0.2} />
      <Circle cx={70} cy={164} r={7} fill="#2676EE" stroke={paints.white} strokeWidth={2.5} />
      <Pin name="Car" x={280} y={64} />
    </MapScene>
  );
}

export const PlacesPicture = () => (
  <MapScene>
    <Pin name="Gas" x={120} y={120} color={paints.warm} />
    <Pin name="Parking" x={280} y={128} color="#2676EE" />
    <Pin name="Car" x={200} y={160} />
    <Card x={60} y={20} width={240} height={36} radius={18}>
      <Entry name="Search" x={24} y={18} width={110} />
      <Icon name="SendMessage" x={216} y={18} size={20} />
    </Card>
  </MapScene>
);

export const SendToCarPicture = () => (
  <Scene>
    <Card x={26} y={24} width={86} height={148} radius={16}>
      <Rect x={7} y={8} width={72} height={96} rx={10} fill="#E4E9F0" />
      <Path d="M7 78H79M30 8V104" stroke={paints.white} strokeWidth={5} />
      <Pin name="Gas" x={46} y={74} color={paints.warm} />
      <Entry name="SendMessage" x={22} y={126} width={32} />
    </Card>
    <Path d="M124 74Q176 20 222 48" {...stroke(paints.white)} strokeWidth={3} strokeDasharray={[1, 8]} />
    <Pin name="Gas" x={246} y={88} color={paints.warm} />
    <Car x={140} y={94} width={200} />
  </Scene>
);

export function ZoneShapesPicture() {
  const accent = useAccent();
  return (
    <MapScene>
      <Circle cx={102} cy={100} r={62} {...area(accent)} />
      <Rect x={204} y={48} width={116} height={104} rx={4} {...area(paints.warm)} />
      <Pin name="Car" x={102} y={116} />
      <Pin name="Zone" x={262} y={116} color={paints.warm} />
    </MapScene>
  );
}

export function ZoneCrossingPicture() {
  const accent = useAccent();
  return (
    <MapScene>
      <Circle cx={180} cy={100} r={72} {...area(accent)} />
      <Path d="M44 140H146M136 130L146 140L136 150" {...stroke(paints.good)} />
      <Path d="M212 102H322M312 92L322 102L312 112" {...stroke(paints.bad)} />
      <Pin name="Car" x={84} y={132} color={paints.good} />
      <Pin name="Car" x={282} y={94} color={paints.bad} />
    </MapScene>
  );
}

export const ZoneNoticePicture = () => (
  <Scene>
    {[paints.good, paints.bad].map((color, index) => (
      <Card key={color} x={34 + index * 22} y={34 + index * 70} width={260} height={58}>
        <Circle cx={32} cy={29} r={18} fill={color} />
        <Icon name="Zone" x={32} y={29} color={paints.white} />
        <TextBar x={62} y={18} width={100} color={paints.faint} />
        <TextBar x={62} y={34} width={160} />
      </Card>
    ))}
    <Key name="Alarm" x={302} y={40} color={paints.warm} />
  </Scene>
);

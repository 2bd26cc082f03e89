import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { Car, Figure, Icon, Key, paints, stroke, useAccent } from '@/ui/media/artwork/guideParts';
import { TextBar } from '@/ui/media/artwork/pictureParts';

export const UNIT_PICTURE_HEIGHT = 156;

export const UnitPicture = () => (
  <Svg aria-hidden width={170} height={UNIT_PICTURE_HEIGHT} viewBox="0 0 170 156">
    <Circle cx={128} cy={132} r={116} fill={paints.white} opacity={0.12} />
    <Circle cx={128} cy={132} r={80} fill={paints.white} opacity={0.12} />
    <Car x={2} y={78} width={168} />
    <Key name="Engine" x={44} y={52} side={32} />
    <Key name="GuardCheck" x={88} y={38} side={38} />
    <Key name="Location" x={134} y={52} side={32} />
  </Svg>
);

/** Shows where to find the code on an activation card. */
export function ActivationCardPicture({ width }: { width: number }) {
  const accent = useAccent();
  return (
    <Svg aria-hidden width={width} height={(width * 160) / 260} viewBox="0 0 260 160">
      <Rect width={260} height={160} rx={14} fill="#1B2433" />
      <Path d="M150 0H246A14 14 0 0 1 260 14V74Q186 70 150 0Z" fill={accent} />
      <Icon name="CarSignal" x={224} y={30} size={30} color={paints.white} />
      <Figure x={56} y={32} size={22} color={paints.white}>
        ZAVOZ
      </Figure>
      <TextBar x={22} y={58} width={110} color="#465166" />
      <TextBar x={22} y={72} width={76} color="#465166" />
      <Rect x={24} y={100} width={168} height={36} rx={8} fill={paints.mist} />
      <Figure x={108} y={118} size={18}>
        XX-0000-0000
      </Figure>
      <Rect x={19} y={95} width={178} height={46} rx={12} {...stroke(paints.warm)} strokeWidth={3} />
      <Path d="M240 118H210M219 109L210 118L219 127" {...stroke(paints.warm)} strokeWidth={3} />
    </Svg>
  );
}

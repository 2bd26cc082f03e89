/*
 * Draws the five pictures of the guide step about tariffs: the current one, a comparison, an
 * order, a payment and a cancellation. They take no props and hold no state; each places shared
 * parts at fixed coordinates on a `Ground`. Coordinates inside a `Card` count from the card's own
 * corner, and later elements are painted over earlier ones, so the order of siblings matters.
 */
import { G, Path, Rect } from 'react-native-svg';

import {
  Entry,
  Figure,
  Finger,
  Icon,
  Key,
  paints,
  stroke,
  Toggle,
  useAccent,
} from '@/ui/media/artwork/guideParts';
import { Card, TextBar } from '@/ui/media/artwork/pictureParts';

import { Field, Ground, RoundKey, WideButton } from './stepParts';

/**
 * The two text bars at the bottom share one position and form a progress bar: the full track of
 * 204 is painted first, then the accent part of 132 over it, about 65%. Swapping them would hide
 * the accent part.
 */
export function CurrentTariffPicture() {
  const accent = useAccent();
  return (
    <Ground>
      <Card x={56} y={34} width={248} height={128} radius={22}>
        <Icon name="Document2" x={36} y={36} size={32} />
        <Field x={64} y={27} width={104} />
        <RoundKey name="Mark" x={214} y={36} radius={15} fill={paints.good} />
        <Entry name="Calendar" x={32} y={78} width={96} />
        <TextBar x={22} y={102} width={204} />
        <TextBar x={22} y={102} width={132} color={accent} />
      </Card>
    </Ground>
  );
}

/**
 * Cards are 128 wide and 144 apart, so they start at 44 and 188 with a gap of 16. Index 0 is
 * falsy: the first card gets the accent header and a second check mark, the other one the warm
 * header and a price tag.
 */
export function CompareTariffsPicture() {
  const accent = useAccent();
  return (
    <Ground>
      {['1', '12'].map((months, index) => (
        <Card key={months} x={44 + index * 144} y={26} width={128} height={144} radius={22}>
          <Rect x={36} y={18} width={56} height={54} rx={10} fill={paints.mist} />
          <Path
            d="M36 32V28A10 10 0 0 1 46 18H82A10 10 0 0 1 92 28V32Z"
            fill={index ? paints.warm : accent}
          />
          <Figure x={64} y={52} size={26}>
            {months}
          </Figure>
          <Entry name="Mark" x={28} y={94} width={56} />
          <Entry name={index ? 'PriceTag32' : 'Mark'} x={28} y={120} width={42} />
        </Card>
      ))}
    </Ground>
  );
}

export const OrderPicture = () => (
  <Ground>
    <Card x={62} y={22} width={236} height={152} radius={22}>
      <RoundKey name="Minus" x={62} y={34} radius={17} />
      <Figure x={118} y={34} size={28}>
        3
      </Figure>
      <RoundKey name="Plus" x={174} y={34} radius={17} />
      <Rect x={16} y={64} width={204} height={36} rx={12} fill={paints.mist} />
      <Entry name="PriceTag32" x={38} y={82} width={84} />
      <Entry name="Refresh" x={38} y={124} width={96} />
      <Toggle x={198} y={124} isOn />
    </Card>
  </Ground>
);

/**
 * Row widths double as React keys, so they must stay distinct. Rows are 24 apart, at 22, 46 and
 * 70, which leaves room for the button at 100. The tilted bank card comes after the bill and
 * overlaps its right edge, since the bill ends at 212 and the group starts at 204.
 */
export const PaymentPicture = () => (
  <Ground>
    <Card x={40} y={24} width={172} height={148} radius={20}>
      {[70, 52, 62].map((width, row) => (
        <G key={width}>
          <TextBar x={18} y={22 + row * 24} width={width} />
          <TextBar x={122} y={22 + row * 24} width={32} color={paints.faint} />
        </G>
      ))}
      <WideButton name="Mark" x={16} y={100} width={140} fill={paints.good} />
    </Card>
    <G transform="translate(204 72) rotate(-10)">
      <Rect width={124} height={80} rx={12} fill={paints.ink} />
      <Rect x={14} y={24} width={22} height={17} rx={4} fill="#FFD166" />
      <TextBar x={14} y={56} width={66} color={paints.faint} />
      <Figure x={102} y={20} size={20} color={paints.white}>
        ₽
      </Figure>
    </G>
  </Ground>
);

/**
 * The finger is a sibling after the card, so it lies on top. Its point (140, 120) falls on the
 * button, which covers 46 to 178 across and 100 to 132 down in scene coordinates. Moving the card
 * means moving the finger too.
 */
export const CancelTariffPicture = () => (
  <Ground>
    <Card x={32} y={42} width={160} height={104} radius={20}>
      <Icon name="Document2" x={30} y={28} size={26} />
      <Field x={52} y={19} width={84} />
      <WideButton name="Cross" x={14} y={58} width={132} fill={paints.bad} />
    </Card>
    <Finger x={140} y={120} />
    <Path d="M204 94H238M230 86L238 94L230 102" {...stroke(paints.white)} strokeWidth={3} />
    <Key name="Support24" x={288} y={94} side={72} />
  </Ground>
);

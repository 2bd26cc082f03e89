/*
 * Draws a car seen from above out of fixed SVG paths, with the doors, hood and trunk shown open or
 * closed according to optional flags. Everything shares one coordinate system: x = 0 is the centre
 * line, y grows from the nose at 0 to the tail at 440. The main component paints from the bottom
 * up, so the order of its elements decides what covers what. Each side consists of lights, trim
 * and two doors; it is drawn once for the left and again through a mirroring transform for the
 * right.
 */
import { G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { Defs } from '@/ui/media/artwork/Defs';
import { useGradientId } from '@/ui/media/artwork/useGradientId';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * Equals the y extent of `BODY`. `DynamicCarImage` moves the car up by half of it, 220, to rotate
 * it around its centre, so a longer or shorter outline needs a new value here.
 */
export const CAR_LENGTH = 440;

export const paints = { body: '#E4E9F0', edge: '#A9B3C3', glass: '#27344A', hollow: '#12151B' };

/**
 * A missing flag counts as false, so that part is drawn closed.
 */
export interface OpenParts {
  /** The front left door. */
  isDriverDoorOpened?: boolean;
  isPassengerDoorOpened?: boolean;
  /** The rear left door. */
  isLeftDoorOpened?: boolean;
  isRightDoorOpened?: boolean;
  isHoodOpened?: boolean;
  isTrunkDoorOpened?: boolean;
}

/**
 * Runs from the nose down the right side and back up the left, symmetrical about x = 0. The sides
 * are straight at x = ±95 between y = 150 and 320; the doors hang on that same line.
 */
const BODY =
  'M0 0C40 0 70 6 84 26C94 42 97 70 97 104L95 150V320L97 360C97 396 92 420 78 430C60 439 30 440 0 440' +
  'S-60 439 -78 430C-92 420 -97 396 -97 360L-95 320V150L-97 104C-97 70 -94 42 -84 26C-70 6 -40 0 0 0Z';
/**
 * Used for the seam of the closed hood and for the dark opening of the open one, so the two stay
 * aligned.
 */
const HOOD = 'M-54 22C-30 12 30 12 54 22C68 50 76 90 78 128C40 108 -40 108 -78 128C-76 90 -68 50 -54 22Z';
/**
 * Only the seam of the closed trunk. The open lid has its own longer path, which extends behind y
 * = 440 and needs spare room in the picture.
 */
const TAILGATE = 'M-60 366C-20 371 20 371 60 366L70 420C40 434 -40 434 -70 420Z';
/**
 * Degrees, clockwise, which swings a door on the left outwards. The rear end of the 100 long front
 * door moves by 100 × sin 48° ≈ 74, from x = -95 to about -169. That still fits into half of the
 * picture's breadth, 175, so a wider angle or a longer door must be checked against it.
 */
const DOOR_ANGLE = 48;

type DoorProps = { y: number; length: number; isOpen?: boolean; hasMirror?: boolean; testID: string };

/** A door on the left side, which opens around its front edge. */
function Door({ y, length, isOpen, hasMirror, testID }: DoorProps) {
  const { primary400 } = useAppTheme();
  const color = isOpen ? primary400 : paints.body;
  // The outer group puts the origin at the door's front outer corner, because `rotate` turns
  // around the origin. The dark gap is outside the rotated group and so stays in the body while
  // the panel swings away. The test ID exists only while the door is open, so its presence tells
  // the state.
  return (
    <G transform={`translate(-95 ${y})`} testID={isOpen ? testID : undefined}>
      {isOpen && <Rect width={27} height={length} rx={3} fill={paints.hollow} />}
      <G transform={`rotate(${isOpen ? DOOR_ANGLE : 0})`}>
        <Rect width={13} height={length} rx={2} fill={color} stroke={isOpen ? color : paints.edge} />
        <Path
          d={`M12 2L${hasMirror ? 15 : 25} 2L25 ${hasMirror ? 44 : 3}V${length - 3}L12 ${length - 1}Z`}
          fill={isOpen ? '#5B7094' : paints.glass}
        />
        {hasMirror && (
          <Path d="M2 10C-8 9 -19 13 -20 21C-14 25 -4 24 2 22Z" fill={color} stroke={paints.edge} />
        )}
      </G>
    </G>
  );
}

/** The left half; the right one is its mirror image. */
function Side({
  name,
  isFrontOpen,
  isRearOpen,
}: {
  /**
   * Becomes part of the test IDs: LEFT gives CAR.FRONT_LEFT_DOOR_OPEN.
   */
  name: string;
  isFrontOpen?: boolean;
  isRearOpen?: boolean;
}) {
  // All coordinates here have a negative x, which the caller's mirroring turns into the right
  // side. The front door covers y = 140 to 240 and the rear one 242 to 327, which leaves a gap of
  // 2 between them.
  return (
    <G>
      <Path d="M-58 13C-72 18 -84 32 -89 56C-78 44 -68 32 -58 13Z" fill="#FFFFFF" stroke="#8FA3BC" />
      <Path d="M-91 400C-88 418 -80 428 -62 433L-66 424C-78 420 -85 412 -91 400Z" fill="#FF5A52" />
      <Path d="M-83 330H-70L-68 366C-76 364 -82 350 -83 330Z" fill={paints.glass} />
      <Path d="M-59 196V352" stroke={paints.edge} strokeWidth={4} strokeLinecap="round" />
      <Door y={242} length={85} isOpen={isRearOpen} testID={`CAR.REAR_${name}_DOOR_OPEN`} />
      <Door y={140} length={100} isOpen={isFrontOpen} hasMirror testID={`CAR.FRONT_${name}_DOOR_OPEN`} />
    </G>
  );
}

/** Part of an SVG. The front of the car is at the origin and points up. Open parts have the accent colour. */
export function CarTopShape(parts: OpenParts) {
  // A gradient's definition and the fills that refer to it must both build the ID with this
  // function and the same name, or the fill does not find its gradient.
  const id = useGradientId();
  const { primary400, primary500 } = useAppTheme();
  // Later elements cover earlier ones. Each pair of wheels is one dark bar out to x = ±100,
  // painted before the body, which reaches ±97 at most, so only narrow strips stay visible. The
  // open hood and trunk come last to cover the closed seams and glass.
  return (
    <G>
      <Defs>
        <LinearGradient id={id('body')} x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor="#BFC8D6" />
          <Stop offset="0.22" stopColor="#EDF1F6" />
          <Stop offset="0.5" stopColor="#FAFCFE" />
          <Stop offset="0.78" stopColor="#EDF1F6" />
          <Stop offset="1" stopColor="#BFC8D6" />
        </LinearGradient>
        <LinearGradient id={id('glass')} x1="0" y1="0" x2="0.6" y2="1">
          <Stop offset="0" stopColor="#53657F" />
          <Stop offset="1" stopColor="#182130" />
        </LinearGradient>
      </Defs>

      <Path d={BODY} stroke="#0B1524" strokeWidth={16} strokeOpacity={0.05} fill="none" />
      <Path d={BODY} stroke="#0B1524" strokeWidth={7} strokeOpacity={0.08} fill="none" />
      <Path d="M-100 64H100V116H-100ZM-100 332H100V384H-100Z" fill="#1B2029" />
      <Path d={BODY} fill={`url(#${id('body')})`} stroke={paints.edge} />
      <Path
        d={`${HOOD}M-30 22C-38 50 -43 80 -44 108M30 22C38 50 43 80 44 108${TAILGATE}`}
        fill="none"
        stroke={paints.edge}
        strokeOpacity={0.7}
      />
      <Path d="M-77 134C-40 113 40 113 77 134L64 186C30 176 -30 176 -64 186Z" fill={`url(#${id('glass')})`} />
      <Path d="M-40 123L-18 120L-34 180L-50 183Z" fill="#FFFFFF" opacity={0.12} />
      <Rect x={-47} y={204} width={94} height={92} rx={12} fill={`url(#${id('glass')})`} />
      <Path d="M0 334C3 340 4 350 3 356H-3C-4 350 -3 340 0 334Z" fill={paints.edge} />
      <Path d="M-55 373C-20 377 20 377 55 373L62 402C30 412 -30 412 -62 402Z" fill={`url(#${id('glass')})`} />

      <Side name="LEFT" isFrontOpen={parts.isDriverDoorOpened} isRearOpen={parts.isLeftDoorOpened} />
      <G transform="scale(-1 1)">
        <Side name="RIGHT" isFrontOpen={parts.isPassengerDoorOpened} isRearOpen={parts.isRightDoorOpened} />
      </G>

      {parts.isHoodOpened && (
        <G testID="CAR.HOOD_OPEN">
          <Path d={HOOD} fill={paints.hollow} />
          <Path d="M-26 36H26M-26 48H26M-26 60H26" stroke="#5B6578" strokeWidth={7} strokeLinecap="round" />
          <Path
            d="M-68 68C-30 54 30 54 68 68L78 128C40 108 -40 108 -78 128Z"
            fill={primary400}
            stroke={primary500}
          />
        </G>
      )}
      {parts.isTrunkDoorOpened && (
        <G testID="CAR.TRUNK_OPEN">
          <Path
            d="M-60 366C-20 371 20 371 60 366L74 452C40 466 -40 466 -74 452Z"
            fill={primary400}
            stroke={primary500}
          />
          <Path
            d="M-54 375C-20 379 20 379 54 375L61 418C30 426 -30 426 -61 418Z"
            fill={`url(#${id('glass')})`}
          />
        </G>
      )}
    </G>
  );
}

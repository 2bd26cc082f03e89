/*
 * Holds the outlines of five car shapes as SVG path data in one coordinate system, so that a
 * caller can draw them with the same steps. Each shape splits the car into layers that can be
 * coloured separately. Four bodies get their lower edge from aroundWheels, which cuts the arches
 * at the wheel positions that the shape also lists; the crossover takes its body and some other
 * paths from the shared artwork. getSilhouette looks a shape up by its name.
 */
import { BODY, CLADDING, DOORS, GLASS } from '@/ui/media/artwork/carSideOutline';

/** Shapes for `drawCar`: a car from the side, facing right, 400 units wide. Its wheels stand at y = 148. */
interface Silhouette {
  /**
   * A closed outline. For the sedan, aroundWheels gets wheels 94 and 308, radius 31 and y = 126,
   * and continues the path with H339, an arc to 277, H125, an arc to 63, and Z. Sweep flag 0 leads
   * the arcs over the top, which leaves the arches open.
   */
  body: string;
  /** Dark plastic along the lower edge. */
  cladding: string;
  glass: string;
  /**
   * Two closed strips that divide the single glass area into windows. They follow its slope, so a
   * new glass outline needs new pillars.
   */
  pillars: string;
  gleam: string;
  /**
   * An open curve meant for a stroke, since a fill would close it into an area.
   */
  crease: string;
  doors: string;
  handles: string;
  mirror: string;
  headlight: string;
  tailLight: string;
  /**
   * Where the body is built with aroundWheels, the same pair is repeated in that call and, as
   * plain numbers, in the cladding. The sedan's middle strip runs from 125 to 277, which is 94 +
   * 31 to 308 - 31. Change them together.
   */
  wheels: Wheels;
  /**
   * Smaller than the arch, by 4 units in the hatchback and 5 in the other bodies built with
   * aroundWheels. With the ground at y = 148, the sedan's 26 puts the wheel centres at y = 122.
   */
  wheelRadius: number;
  /** Covers the dark parts of the roof if the roof has another colour than the body. */
  darkRoof?: string;
  /**
   * An open line along the roof, present in the large shape alone.
   */
  rails?: string;
}

/** The x coordinates of the wheel centres. */
type Wheels = [rear: number, front: number];

/** The lower edge of the body at height `y`, from the front bumper around both wheels to the rear bumper. */
const aroundWheels = ([rear, front]: Wheels, radius: number, y: number) =>
  [front, rear].map((x) => `H${x + radius}A${radius} ${radius} 0 0 0 ${x - radius} ${y}`).join('') + 'Z';

/**
 * `satisfies` checks each entry but keeps the exact keys for SilhouetteName. Their order matters,
 * because a picture without a named shape takes one by position. Even an entry added at the end
 * has an effect: colour index 5 would then give the new shape instead of 5 % 5 = 0, the crossover.
 */
export const silhouettes = {
  crossover: {
    body: BODY,
    cladding: CLADDING,
    glass: GLASS,
    pillars: 'M150 34.5L156 34.3L160 65H153ZM88 39.5L94 38L90 65.5H83Z',
    gleam: 'M204 42L236 62.5H220L190 41.5Z',
    crease: 'M54 76C130 69 250 70 340 81',
    doors: DOORS,
    handles: 'M133 81H149M217 82H233',
    mirror: 'M232 57C240 55 248 57 249 62C249 65 246 66 241 66L234 65Z',
    headlight: 'M343 80C354 82 363 87 369 95C360 95 350 92 343 86Z',
    tailLight: 'M29 82C35 79 43 78 52 79L49 86C42 86 35 87 28 89Z',
    wheels: [92, 306],
    wheelRadius: 27,
  },

  /** With a spare wheel at the back. */
  offRoader: {
    body:
      'M38 116C33 115 32 111 32 104V60L40 27C41 21 45 18 52 17.5C110 15 190 15 232 17.5C240 18 244 21 248 27' +
      `L268 60C300 60 332 62 352 65C364 67 369 73 370 82V104C370 112 367 116 360 116${aroundWheels([92, 304], 35, 116)}`,
    cladding:
      'M32 103H50A44 44 0 0 1 134 103H262A44 44 0 0 1 346 103H370C370 112 367 116 360 116H339A35 35 0 0 0 269 116' +
      'H127A35 35 0 0 0 57 116H38C33 115 32 111 32 103ZM32 58H26C22 58 20 61 20 65V95C20 99 22 102 26 102H32Z',
    glass:
      'M45 56L51 31C52 28 54 26.5 58 26.5C110 24.5 190 24.5 228 26.5C233 26.5 236 28 238 32L253 57C190 58 110 58 45 56Z',
    pillars: 'M166 22L174 22L176 61H167ZM92 22L100 22L98 61H90Z',
    gleam: 'M221 31L239 54H224L206 29Z',
    crease: 'M48 68C130 66 260 66 344 71',
    doors: 'M172 58L171 103M254 58C259 74 259 90 253 103M93 58C94 72 102 78 112 86',
    handles: 'M146 75H162M228 76H244',
    mirror: 'M236 45C245 43 253 45 254 52C254 55 251 56 246 56L238 55Z',
    headlight: 'M351 72H366C369 75 370 79 370 84V88H351C348 83 348 77 351 72Z',
    tailLight: 'M32 68H41V90H32Z',
    wheels: [92, 304],
    wheelRadius: 30,
  },

  sedan: {
    body:
      'M30 126C25 125 22 121 22 113V95C22 87 23 80 27 74L60 69C82 58 106 46 134 41C160 36.5 192 37 214 42' +
      `C238 48 258 60 278 73C314 75 346 80 363 89C374 95 379 104 379 114C379 122 376 126 369 126${aroundWheels([94, 308], 31, 126)}`,
    cladding:
      'M125 120H277V126H125ZM22 118H64L63 126H30C25 125 23 122 22 118ZM338 118H379C378 123 375 126 369 126H339Z',
    glass: 'M86 69C104 59 124 50 142 46.5C166 42 192 42.5 210 47C230 52 247 61 262 73C208 73 140 72 86 69Z',
    pillars: 'M178 42L184 42L189 74H182ZM122 51L127 49L114 71H107Z',
    gleam: 'M216 49L247 70H232L202 46Z',
    crease: 'M62 83C140 76 256 77 346 86',
    doors: 'M185 73L182 119M258 73C265 86 264 105 257 119M104 71C108 82 118 88 128 102',
    handles: 'M154 86H170M236 87H252',
    mirror: 'M243 63C252 61 260 63 261 69C261 72 258 73 253 73L245 72Z',
    headlight: 'M338 84C354 86 368 92 375 101C360 100 346 96 337 89Z',
    tailLight: 'M24 83C32 78 46 76 62 77L57 83C45 83 33 86 22 90Z',
    wheels: [94, 308],
    wheelRadius: 26,
  },

  hatchback: {
    body:
      'M65 125C59 124 57 119 57 111V91C57 83 59 77 63 71L72 47L67 44C77 36 88 32 102 30C132 26 172 26 196 31' +
      `C217 36 235 51 250 68C280 69 310 74 327 85C338 92 344 101 344 112C344 121 341 125 334 125${aroundWheels([108, 292], 30, 125)}`,
    cladding:
      'M57 114H71A38 38 0 0 1 145 114H255A38 38 0 0 1 329 114H344C344 121 341 125 334 125H322' +
      'A30 30 0 0 0 262 125H138A30 30 0 0 0 78 125H65C60 124 57 120 57 114Z',
    glass:
      'M82 68L92 47C95 42 99 40 106 39C134 35.5 166 35.5 188 39C206 42 221 54 234 68.5C186 70 132 70 82 68Z',
    pillars: 'M156 35L162 35L166 71H159ZM108 38L114 37L109 71H102Z',
    gleam: 'M194 43L223 66H208L180 39.5Z',
    crease: 'M78 80C140 74 240 74 312 82',
    doors: 'M162 69L159 115M232 69C238 83 238 102 232 115M102 70C108 84 120 90 135 102',
    handles: 'M136 83H151M209 84H224',
    mirror: 'M216 59C224 57 232 59 233 64C233 67 230 68 225 68L218 67Z',
    headlight: 'M311 82C323 83 333 89 337 98C329 101 315 98 310 91Z',
    tailLight: 'M60 79C64 74 70 73 76 74L74 92C68 93 62 93 57 93Z',
    wheels: [108, 292],
    wheelRadius: 26,
    darkRoof: 'M50 20H262V69H238L200 50H96L88 52H50Z',
  },

  /** With seven seats. */
  large: {
    body:
      'M22 122C17 121 15 116 15 108V82C15 75 17 69 20 63L32 33C36 25 42 20.5 52 19C108 13.5 192 13.5 230 19' +
      `C248 22 265 39 282 57C322 57 356 60 373 69C383 75 387 85 387 100V108C387 118 384 122 377 122${aroundWheels([86, 314], 34, 122)}`,
    cladding:
      'M15 109H44A43 43 0 0 1 128 109H272A43 43 0 0 1 356 109H387C387 118 384 122 377 122H348' +
      'A34 34 0 0 0 280 122H120A34 34 0 0 0 52 122H22C17 121 15 117 15 109Z',
    glass:
      'M39 58L50 35C53 30 57 27.5 63 27C120 22.5 182 23 223 27C238 30 251 43 264 58.5C190 60 110 60 39 58Z',
    pillars: 'M176 21L183 21L187 61H179ZM102 22L109 22L107 61H99Z',
    gleam: 'M230 32L256 56H239L214 27Z',
    crease: 'M40 72C130 67 262 67 350 71',
    doors: 'M182 60L179 109M264 59C270 75 270 95 262 109M101 60C102 76 113 84 124 97',
    handles: 'M154 77H171M239 78H256',
    mirror: 'M245 48C254 46 263 48 264 54C264 57 261 58 255 58L247 57Z',
    headlight: 'M354 69H372C379 74 383 80 385 88H360C354 84 353 76 354 69Z',
    tailLight: 'M19 66L30 62L29 92H15V82C15 76 17 71 19 66Z',
    wheels: [86, 314],
    wheelRadius: 29,
    rails: 'M64 17.5L72 13C112 9.5 180 9.5 212 13L222 17.5',
  },
} satisfies Record<string, Silhouette>;

export type SilhouetteName = keyof typeof silhouettes;

/**
 * Widens the type to Silhouette, so that the optional darkRoof and rails can be read from any
 * shape; they are undefined where missing.
 */
export const getSilhouette = (name: SilhouetteName): Silhouette => silhouettes[name];

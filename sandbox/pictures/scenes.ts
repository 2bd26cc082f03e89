/*
 * Turns a picture name and a frame size into a finished SVG string. drawPicture reads the scene,
 * colour, car shape and ending from the name, seeds one random generator with the whole name, and
 * passes all of it to a function from the `scenes` table. Scenes join strings of markup, so what
 * comes later in the string is painted over what comes earlier. They share the one generator, so
 * the number and order of random calls decide the result: an added or moved call changes existing
 * pictures.
 */
import { drawCar, drawWheel, fitCar } from './car';
import { goodsScenes } from './goods';
import { createRandom, drawHills, drawRoad, drawSky, type Frame, pick } from './shapes';
import { type SilhouetteName, silhouettes } from './silhouettes';
import { wraps } from './wraps';

interface SceneFrame extends Frame {
  /** The shape of the car, if the scene has one. */
  shape: SilhouetteName;
  /** A banner has text on the left, so its car is on the right. */
  isBanner: boolean;
  /** Goods carry the sign of their brand. */
  isLunaro: boolean;
}

/** Returns SVG. `color` is the colour of the car or the main colour, `random` varies the rest. */
type Scene = (frame: SceneFrame, color: string, random: () => number) => string;

const SKIES = [
  ['#7FB8FF', '#EAF4FF'],
  ['#2F5D9B', '#F7C59F'],
  ['#63AEC1', '#E9F7F4'],
  ['#5B6FB5', '#FFD9C7'],
] as const;
/**
 * Order and length both matter: a picture without a named shape gets the silhouette at its
 * colour's index here, modulo the number of silhouettes. That lookup compares strings exactly,
 * hence the upper case.
 */
const COLORS = ['#3683F6', '#63AEC1', '#E4574C', '#F5F7FA', '#5B6168', '#F39222'];
const SKINS = ['#F3CDB0', '#E8B48F', '#C98F6B'];

/** In portrait pictures the scene is in the lower part, below the text. */
const getHorizon = ({ width, height }: Frame) => (height > width ? 0.72 : 0.66);

/**
 * Heights are fractions of the picture. With the landscape horizon of 0.66 the road begins at 0.72
 * and the car is placed at 0.66 + 0.34 * 0.48 = 0.823, above the dashed line at about 0.92. The
 * road comes first so that the car covers it.
 */
const carOnRoad = (frame: SceneFrame, color: string, horizon: number) =>
  drawRoad(frame, horizon + 0.06) +
  drawCar(
    { color, shape: frame.shape },
    { x: frame.width * (frame.isBanner ? 0.71 : 0.5), y: frame.height * (horizon + (1 - horizon) * 0.48) },
    fitCar(frame.width, frame.height) * (frame.isBanner ? 0.55 : 0.85),
  );

/**
 * Binds one wrap design and returns a scene for it. No shape is passed on, so a shape in the
 * picture's name has no effect here.
 */
const wrappedCar =
  (wrap: string): Scene =>
  (frame, color) =>
    drawSky(frame, ['#C9D8EA', '#F4F8FD']) +
    drawCar({ color, wrap }, { x: frame.width / 2, y: frame.height * 0.82 }, frame.width * 0.96);

const portrait =
  (haircut: 'long' | 'short'): Scene =>
  ({ width, height }, color, random) => {
    // The figure is drawn around the middle in hundredths of the shorter side: 400 x 800 gives
    // scale 4 and the origin (200, 400).
    const size = Math.min(width, height);
    const [skin, hair] = [pick(SKINS, random), pick(['#3B2A20', '#7A4A2B', '#2B2F38', '#B98545'], random)];
    // The white layer pales the background, so that clothes of the same colour stand out. Long
    // hair comes before the face because it hangs behind it.
    return `<rect width="${width}" height="${height}" fill="${color}"/><rect width="${width}" height="${height}" fill="#FFF" opacity=".55"/>
<g transform="translate(${width / 2} ${height / 2}) scale(${size / 100})">
${haircut === 'long' ? `<rect x="-22" y="-28" width="44" height="52" rx="20" fill="${hair}"/>` : ''}
<path d="M-36 52C-36 28-20 20 0 20C20 20 36 28 36 52Z" fill="${color}"/><rect x="-7" y="8" width="14" height="18" rx="6" fill="${skin}"/>
<ellipse cy="-6" rx="16" ry="19" fill="${skin}"/><path d="M-18-6C-20-30 20-32 18-6C14-16 4-18-4-17C-10-16-16-13-18-6Z" fill="${hair}"/></g>`;
  };

/**
 * A later key replaces an earlier one of the same name, so the places of the spreads count: goods
 * win over wraps and the scenes above them, but not over those below.
 */
const scenes: Record<string, Scene> = {
  ...Object.fromEntries(Object.entries(wraps).map(([name, wrap]) => [name, wrappedCar(wrap)])),

  /** The car without a background. */
  car: ({ width, height, shape }, color) =>
    drawCar({ color, shape }, { x: width / 2, y: height * 0.82 }, fitCar(width, height)),

  /** Like "car", with the wide margins of catalogue pictures, which the garage crops. */
  studio: ({ width, height, shape }, color) =>
    drawCar({ color, shape }, { x: width / 2, y: height * 0.79 }, width * 0.58),

  /** The car is in the middle, because cards crop the picture to portrait and landscape. */
  showroom: ({ width, height, shape }, color) => {
    const [ceiling, floor] = [height * 0.13, height * 0.57];
    // Sky and hills get a shorter frame that ends at the floor. In a picture 1000 high it is 570
    // high, so the hills start at 0.96 * 570 = 547 and rise at most 91 above that. Their own fixed
    // seed keeps the view the same whatever the picture's name.
    const view = { width, height: floor };
    const posts = [0.2, 0.5, 0.8].map((place) => `M${width * place} ${ceiling}V${floor}`);
    return (
      drawSky(view, ['#5B7FBF', '#FFDDBD']) +
      drawHills(view, '#8FA3C4', 0.96, createRandom('hills')) +
      `<path d="${posts.join('')}" stroke="#F4F7FB" stroke-width="${width * 0.006}"/>
<rect width="${width}" height="${ceiling}" fill="#8497B8"/><rect y="${ceiling * 0.86}" width="${width}" height="${ceiling * 0.14}" fill="#FFF1CC"/>
<linearGradient id="floor" x2="0" y2="1"><stop stop-color="#E3E0E1"/><stop offset="1" stop-color="#A3AFC3"/></linearGradient>
<rect y="${floor}" width="${width}" height="${height - floor}" fill="url(#floor)"/>
<ellipse cx="${width / 2}" cy="${height * 0.715}" rx="${width * 0.41}" ry="${height * 0.075}" fill="#7F8EA8" opacity=".35"/>
<ellipse cx="${width / 2}" cy="${height * 0.7}" rx="${width * 0.41}" ry="${height * 0.075}" fill="#F4F6FA"/>` +
      drawCar({ color, shape }, { x: width / 2, y: height * 0.715 }, width * 0.7)
    );
  },

  // Random numbers go to the sun, then the sky, then the hills. The rows of hills run from far to
  // near, each 0.08 lower, and the road then covers the foot of the nearest.
  road: (frame, color, random) => {
    const horizon = getHorizon(frame);
    const sun = { x: frame.width * (0.15 + random() * 0.7), r: Math.min(frame.width, frame.height) * 0.08 };
    return (
      drawSky(frame, pick(SKIES, random)) +
      `<circle cx="${sun.x}" cy="${frame.height * horizon * 0.45}" r="${sun.r}" fill="#FFF6DA" opacity=".9"/>` +
      drawHills(frame, '#8FB3C9', horizon - 0.08, random) +
      drawHills(frame, '#5E8F84', horizon, random) +
      drawHills(frame, '#3F7266', horizon + 0.08, random) +
      carOnRoad(frame, color, horizon)
    );
  },

  winter: (frame, color, random) => {
    const horizon = getHorizon(frame);
    // Made before the hills but painted last, in front of the car. The flakes use up the first 180
    // random numbers, so changing their count also changes the hills.
    const flakes = Array.from({ length: 60 }, () => {
      const [x, y, r] = [random() * frame.width, random() * frame.height, 1 + random() * 3];
      return `<circle cx="${x}" cy="${y}" r="${r}"/>`;
    });
    return (
      drawSky(frame, ['#6E8FB8', '#E5EEF8']) +
      drawHills(frame, '#C9D8EA', horizon - 0.05, random) +
      drawHills(frame, '#F4F8FD', horizon + 0.08, random) +
      carOnRoad(frame, color, horizon) +
      `<g fill="#FFF" opacity=".85">${flakes.join('')}</g>`
    );
  },

  city: (frame, color, random) => {
    const { width, height } = frame;
    const horizon = getHorizon(frame);
    const houses = Array.from({ length: 11 }, (_, index) => {
      const [x, side] = [(index * width) / 11, width / 11 + 1];
      const top = height * horizon - Math.min(width, height) * (0.12 + random() * 0.3);
      // Three columns and four rows: place 7 is column 1, row 2. The unit is a seventh of the
      // house, so windows start at 1, 3 and 5 units with equal gaps. Dark windows use up a random
      // number too.
      const windows = Array.from({ length: 12 }, (_unused, place) => {
        const [column, row] = [place % 3, Math.floor(place / 3)];
        const size = side / 7;
        return random() < 0.55
          ? `<rect x="${x + size + column * size * 2}" y="${top + size + row * size * 2}" width="${size}" height="${size * 1.2}"/>`
          : '';
      });
      return `<rect x="${x}" y="${top}" width="${side}" height="${height - top}" fill="${index % 2 ? '#22314F' : '#2B3C60'}"/>
<g fill="#FFD98A" opacity=".8">${windows.join('')}</g>`;
    });
    return drawSky(frame, ['#16223C', '#C77F78']) + houses.join('') + carOnRoad(frame, color, horizon);
  },

  service: (frame, color) => {
    const { width, height } = frame;
    const carWidth = fitCar(width, height) * 0.8;
    // Inner edges of the two posts. For a picture 1000 wide and a car of 500 they are 210 and 790,
    // and the left post spans 185 to 210, so the beam meets both. Beam and car share the height
    // 0.68 and must move together.
    const [left, right, floor] = [width / 2 - carWidth * 0.58, width / 2 + carWidth * 0.58, height * 0.88];
    const post = carWidth * 0.05;
    return (
      drawSky(frame, ['#E7EEF8', '#F8FAFD']) +
      `<rect y="${floor}" width="${width}" height="${height - floor}" fill="#B9C4D4"/>
<g fill="#3683F6"><rect x="${left - post}" y="${height * 0.14}" width="${post}" height="${floor - height * 0.14}" rx="4"/>
<rect x="${right}" y="${height * 0.14}" width="${post}" height="${floor - height * 0.14}" rx="4"/></g>
<rect x="${left}" y="${height * 0.68}" width="${right - left}" height="${post / 2}" fill="#7F8496"/>` +
      drawCar({ color, shape: frame.shape }, { x: width / 2, y: height * 0.68 }, carWidth)
    );
  },

  /** Sets of wheels on the racks of a storeroom, and a price tag with the discount. Upright cards crop the sides. */
  tyres: ({ width, height }, color) => {
    const radius = height * 0.13;
    const shelves = [0.42, 0.8].map((place) => height * place);
    // Wheels are 2.2 radii apart. At 1200 x 675 the radius is 87.75 and 6.2 steps fit; rounding up
    // and adding one gives 8 columns. With index 4 in the middle, the centres run from -172 to
    // 1179, so the wheels pass both edges. The added column makes up for the shorter right half of
    // an even count.
    const columns = Array.from({ length: Math.ceil(width / radius / 2.2) + 1 }, (_, index) => index);
    const middle = Math.floor(columns.length / 2);
    const rack = shelves.map((y) => {
      const wheels = columns.map((index) =>
        drawWheel({ x: width / 2 + (index - middle) * radius * 2.2, y: y - radius }, radius),
      );
      return `${wheels.join('')}<rect y="${y}" width="${width}" height="${height * 0.035}" fill="${color}"/>`;
    });
    return (
      drawSky({ width, height }, ['#E7EEF8', '#C9D8EA']) +
      `<rect y="${height * 0.92}" width="${width}" height="${height * 0.08}" fill="#AEBBCD"/>${rack.join('')}
<g transform="translate(${width / 2} ${height * 0.49}) rotate(-8) scale(${height / 675})"><rect x="-125" y="-55" width="250" height="110" rx="18" fill="#E4574C"/>
<text y="25" text-anchor="middle" font-family="sans-serif" font-size="72" font-weight="700" fill="#FFF">−15 %</text></g>`
    );
  },

  ...goodsScenes,

  gift: (frame, color) => {
    const { width, height } = frame;
    const size = Math.min(width, height) * 0.5;
    const [x, y] = [(width - size) / 2, height / 2 - size * 0.3];
    return (
      drawSky(frame, ['#FFFFFF', '#DCE9FF']) +
      `<rect x="${x}" y="${y + size * 0.1}" width="${size}" height="${size * 0.75}" rx="${size * 0.05}" fill="${color}"/>
<rect x="${x - size * 0.06}" y="${y}" width="${size * 1.12}" height="${size * 0.22}" rx="${size * 0.04}" fill="${color}"/>
<rect x="${x - size * 0.06}" y="${y + size * 0.19}" width="${size * 1.12}" height="${size * 0.05}" fill="#0B1524" opacity=".15"/>
<g fill="#FFD166"><rect x="${x + size * 0.42}" y="${y}" width="${size * 0.16}" height="${size * 0.85}"/>
<path transform="translate(${x + size / 2} ${y}) scale(${size / 100})" d="M0 0C-8-26-38-30-36-12C-35-2-14 0 0 0C14 0 35-2 36-12C38-30 8-26 0 0Z"/></g>`
    );
  },

  woman: portrait('long'),
  man: portrait('short'),
};

/** Makes the top of full-screen pictures darker, because white text is shown there. */
const shadeForTexts = ({ width, height }: Frame) =>
  height < width * 2
    ? ''
    : `<linearGradient id="textShade" x2="0" y2="1"><stop offset=".3" stop-color="#0B1524" stop-opacity=".7"/>
<stop offset="1" stop-color="#0B1524" stop-opacity="0"/></linearGradient><rect width="${width}" height="${height * 0.55}" fill="url(#textShade)"/>`;

/**
 * hasOwn keeps inherited names such as "constructor" from passing as shapes.
 */
const isSilhouette = (name: string): name is SilhouetteName => Object.hasOwn(silhouettes, name);

/**
 * The name "city-3683F6-sedan-opening" means: scene, colour and shape of the car, and any text that varies
 * the rest. An unknown scene becomes a road. Without a colour the name determines one, and without a shape
 * the colour does. "-banner" at the end leaves room for text, "-lunaro" puts that brand's sign on goods.
 */
export function drawPicture(name: string, frame: Frame): string {
  const random = createRandom(name);
  // The second part is the place of the colour even if it holds something else, so a shape or
  // ending counts from the third part on: "road-x-banner" is a banner.
  const [kind = '', hex = '', ...rest] = name.split('-');
  const scene = (Object.hasOwn(scenes, kind) && scenes[kind]) || scenes.road!;
  // Picking a colour uses one random number, so the scene then starts one step later in the
  // sequence.
  const color = /^[\dA-F]{6}$/i.test(hex) ? `#${hex}` : pick(COLORS, random);
  const shapes = Object.keys(silhouettes).filter(isSilhouette);
  // Index 2, "#E4574C", gives the sedan, and index 5 wraps to 5 % 5 = 0, the crossover. A colour
  // outside the list has index -1, which finds no shape and falls back to the crossover.
  const shape = rest.find(isSilhouette) ?? shapes[COLORS.indexOf(color) % shapes.length] ?? 'crossover';
  const ending = rest.at(-1);
  const drawing = scene(
    { ...frame, shape, isBanner: ending === 'banner', isLunaro: ending === 'lunaro' },
    color,
    random,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${frame.width}" height="${frame.height}" viewBox="0 0 ${frame.width} ${frame.height}">${drawing}${shadeForTexts(frame)}</svg>`;
}

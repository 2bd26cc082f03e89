/*
 * Turns a table of SVG drawings into functions that draw a product on a light panel. The drawings
 * are strings made once, when the module loads, and contain no size or brand choice. A scene
 * function scales the drawing to its frame, sets the product's colour on the surrounding group
 * and, for Lunaro, swaps the mark inside the finished string. A new entry in `shapes` gets its
 * scene and its name in `GoodsShape` without further changes.
 */
import type { Frame } from './shapes';

/**
 * Attributes for a part in shadow. The translucent dark fill lets the product's colour show
 * through, so the same drawing works in different colours.
 */
const SHADE = 'fill="#0B1524" opacity=".18"';
/**
 * Also the text that the scenes search for when they swap marks. It must therefore stay in the
 * drawings exactly as written here, and an ordinary outline must not contain it.
 */
const ARVEL_MARK = 'M-5 4L0-5L5 4L0 1Z';
/**
 * Centred on the origin and about 10 units across like the other mark, because it takes over that
 * mark's `translate` and fill.
 */
const LUNARO_MARK = 'M2.3-4.4A5 5 0 0 0-2.9 4.1ZM3.1-3.9A5 5 0 0 1-2 4.6A5.3 5.3 0 0 0 3.1-3.9Z';
/**
 * `x` and `y` are the centre of the mark in the units of the drawing. Its own white fill keeps it
 * from taking the product's colour. It is written with the Arvel path, whatever the brand.
 */
const mark = (x: number, y: number) =>
  `<path transform="translate(${x} ${y})" d="${ARVEL_MARK}" fill="#FFF" opacity=".9"/>`;

/** The right half of a set of mats. */
const mats = `<path d="M6-40H33Q41-40 41-32V2Q41 8 35 8H9Q3 8 3 2V-20L8-27ZM9 14H35Q41 14 41 20V34Q41 40 35 40H9Q3 40 3 34V20Q3 14 9 14Z"/>
<path d="M12-36H32Q37-36 37-31V4H7V-18L12-26ZM7 18H37V36H7Z" ${SHADE}/>
<path d="M12.4-17H32M12.4-11H32M12.4-5H32M12.4 1H32M12.4 22H32M12.4 27H32M12.4 32H32" stroke="#FFF" stroke-opacity=".4" stroke-width="2.4" stroke-linecap="round" stroke-dasharray="0 4.8"/>`;

/** SVG in a square from -50 to 50. Elements without a colour get the colour of the product. */
const shapes = {
  shirt: `<path d="M-12-32Q0-22 12-32L28-27L42-9L30 0L23-8V34H-23V-8L-30 0L-42-9L-28-27Z"/>
<path d="M-12-32Q0-22 12-32L15-31Q0-15-15-31ZM-23 30H23V34H-23Z" ${SHADE}/>${mark(11, -8)}`,

  cap: `<path d="M-34 12C-36-30 26-34 24 12Z"/><path d="M-2 10Q26 2 44 18Q20 26-2 14H-34V10Z"/>
<path d="M-2 10Q26 2 44 18Q20 26-2 14ZM-6-21Q-20-8-18 10H-20Q-22-10-6-21Z" ${SHADE}/><circle cx="-5" cy="-21" r="2.5"/>${mark(8, -3)}`,

  mug: `<path d="M16-16H24A14 14 0 0 1 24 18H16V11H23A7 7 0 0 0 23-9H16Z"/><path d="M-30-28H18V22A10 10 0 0 1 8 32H-20A10 10 0 0 1-30 22Z"/>
<ellipse cx="-6" cy="-28" rx="24" ry="4" fill="#E7EEF8"/><path d="M9-24H18V22A10 10 0 0 1 9 32Z" ${SHADE}/>${mark(-7, 3)}`,

  umbrella: `<path d="M0-38V28A7 7 0 0 1-14 28" fill="none" stroke="#7F8496" stroke-width="3" stroke-linecap="round"/>
<path d="M-42 2C-38-44 38-44 42 2Q28-8 14 2Q0-8-14 2Q-28-8-42 2Z"/><path d="M0-32Q14-20 14 2Q0-8-14 2Q-14-20 0-32Z" ${SHADE}/>${mark(0, -13)}`,

  backpack: `<path d="M-8-28V-33A8 6 0 0 1 8-33V-28" fill="none" stroke="#7F8496" stroke-width="3"/>
<rect x="-32" y="4" width="64" height="26" rx="6"/><path d="M-26-6A26 24 0 0 1 26-6V30A8 8 0 0 1 18 38H-18A8 8 0 0 1-26 30Z"/>
<rect x="-17" y="8" width="34" height="23" rx="5" ${SHADE}/><path d="M-13 15H13" stroke="#FFD166" stroke-width="1.5"/>${mark(0, -10)}`,

  mat: `${mats}<g transform="scale(-1 1)">${mats}</g>${mark(-24, -30)}${mark(24, -30)}`,

  roofbox: `<path d="M-26 12V22M24 12V22M-38 22H38" stroke="#7F8496" stroke-width="4" stroke-linecap="round"/>
<path d="M-44 4C-36-12-6-20 30-18Q44-17 44-4Q44 13 34 13H-34Q-44 13-44 4Z"/><path d="M-44 4L44-1Q43 13 34 13H-34Q-44 13-44 4Z" ${SHADE}/>${mark(24, -9)}`,

  charger: `<path d="M0 20C0 44 34 42 34 14V2" fill="none" stroke="#7F8496" stroke-width="3"/><rect x="29" y="-12" width="10" height="18" rx="3"/>
<rect x="-26" y="-36" width="46" height="58" rx="10"/><circle cx="-3" cy="-9" r="15" ${SHADE}/><path d="M0-20L-10-7H-4L-6 2L4-11H-2Z" fill="#FFD166"/>`,

  tracker: `<path d="M-10-18Q0-27 10-18M-18-26Q0-42 18-26" fill="none" stroke="#63AEC1" stroke-width="3" stroke-linecap="round"/>
<rect x="-34" y="-8" width="68" height="38" rx="7"/><path d="M-34 20H34V23A7 7 0 0 1 27 30H-27A7 7 0 0 1-34 23Z" ${SHADE}/>
<circle cx="22" cy="2" r="2.5" fill="#6FD66F"/>${mark(-18, 6)}`,

  voucher: `<g transform="rotate(-8)"><rect x="-42" y="-26" width="84" height="52" rx="6"/><rect x="18" y="-26" width="8" height="52" fill="#FFD166"/>
<path d="M-32 8H4M-32 16H-8" stroke="#FFF" stroke-opacity=".7" stroke-width="3" stroke-linecap="round"/>${mark(-27, -11)}</g>`,
};

/**
 * `Object.fromEntries` types the keys of `goodsScenes` as plain strings, so this type is what lets
 * the compiler check a product's name.
 */
export type GoodsShape = keyof typeof shapes;

/**
 * The smaller side sets the scale. A frame of 460 by 230 gives 230 / 115 = 2, so the 100 units of
 * a drawing take 200 pixels, with 15 left above and below, and the panel's corners get a radius of
 * 23. The shadow comes before the product to lie behind it. `replaceAll` is needed because the mat
 * has two marks. The charger has none and looks the same for both brands.
 */
export const goodsScenes = Object.fromEntries(
  Object.entries(shapes).map(([name, shape]) => [
    name,
    ({ width, height, isLunaro }: Frame & { isLunaro: boolean }, color: string) =>
      `<rect width="${width}" height="${height}" rx="${Math.min(width, height) / 10}" fill="#F3F5FA"/>
<g transform="translate(${width / 2} ${height / 2}) scale(${Math.min(width, height) / 115})" fill="${color}">
<ellipse cy="44" rx="30" ry="3" fill="#0B1524" opacity=".08"/>${isLunaro ? shape.replaceAll(ARVEL_MARK, LUNARO_MARK) : shape}</g>`,
  ]),
);

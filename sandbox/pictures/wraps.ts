/**
 * Provides decorations for the side of a car as SVG markup, keyed by design name. Three designs
 * are fixed markup, while the pixels are computed through `repeat`, which joins the results for
 * each index. They form 30 columns of 5 squares, 9 units apart. A square shows if (index * 61) %
 * 150 is at least its index, so they thin out towards the front: index 1 gives 61 and shows, 149
 * gives 89 and is hidden.
 */
const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** Car wrap designs in the coordinates of `drawCar`. Each name can also be used as a scene. */
export const wraps = {
  stripes: `<path d="M20 88H190L204 74H380V81H207L193 95H20Z" fill="#E4574C"/>
<path d="M20 98H195L209 84H380V88H211L197 102H20Z" fill="#2676EE"/>`,

  flames: `<path d="M380 70C340 64 310 78 262 68C276 76 288 78 296 82C256 86 224 72 176 80C204 82 220 88 238 92
C200 96 170 88 128 100C166 98 190 104 214 106C200 110 184 110 164 114H380Z" fill="#F0531C"/>
<path d="M380 80C350 76 330 86 300 84C306 88 310 90 316 91C290 94 262 88 226 98C250 98 262 102 274 104L250 114H380Z" fill="#FFC533"/>`,

  peaks: `<circle cx="214" cy="78" r="8" fill="#FFB800"/>
<path d="M20 116L58 78L78 94L112 68L146 98L172 76L204 100L232 84L276 116Z" fill="#63AEC1"/>
<path d="M103 75L112 68L123 78L114 76L110 80ZM165 82L172 76L181 83L173 82Z" fill="#FFF"/>
<path d="M20 118L44 96L96 116L140 92L184 112L214 98L262 118Z" fill="#22526B"/>`,

  pixels: repeat(
    150,
    (index) =>
      `<rect x="${26 + 9 * Math.floor(index / 5)}" y="${68 + 9 * (index % 5)}" width="8" height="8" rx="1"
fill="${['#7B5CF0', '#2676EE', '#20C5C9'][(index * 7) % 3]}" opacity="${(index * 61) % 150 >= index ? 1 : 0}"/>`,
  ),
};

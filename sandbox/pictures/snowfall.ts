/*
 * Serves a looping snowfall as Lottie JSON and exports the fields that point a story slide to it.
 * The route builds the layers anew for each request, but seeds the generator with the path, so the
 * responses are identical. Its 240 frames at 30 per second last 8 seconds.
 */
import type { FastifyInstance } from 'fastify';

import { ORIGIN } from './pictures';
import { createRandom } from './shapes';

const PATH = '/animations/snowfall.json';
const [WIDTH, HEIGHT, FRAMES, FLAKES] = [360, 780, 240, 36];

/** The fields of a story slide with falling snow. */
export const snowfall = { animationFile: `${ORIGIN}${PATH}`, animationWidth: WIDTH, animationHeight: HEIGHT };

const fixed = (value: number | number[]) => ({ a: 0, k: value });

/** Two flakes, one picture height apart, fall by that height, so that the loop has no visible start. */
function drawFlake(random: () => number, index: number) {
  // Sizes run from 3 to 9, which makes the opacity below 58 to 94.
  const [x, y, size] = [random() * WIDTH, random() * HEIGHT, 3 + random() * 6];
  const disc = (top: number) => ({ ty: 'el', p: fixed([0, top]), s: fixed([size, size]) });
  // The straight easing keeps the speed constant; otherwise the flakes would visibly change speed
  // where the loop restarts.
  const fall = [
    { t: 0, s: [x, y, 0], i: { x: 1, y: 1 }, o: { x: 0, y: 0 } },
    { t: FRAMES, s: [x, y + HEIGHT, 0] },
  ];
  return {
    ty: 4,
    ind: index + 1,
    nm: `flake ${index + 1}`,
    ip: 0,
    op: FRAMES,
    st: 0,
    ks: {
      o: fixed(40 + size * 6),
      r: fixed(0),
      a: fixed([0, 0, 0]),
      s: fixed([100, 100, 100]),
      p: { a: 1, k: fall },
    },
    shapes: [disc(0), disc(-HEIGHT), { ty: 'fl', c: fixed([1, 1, 1, 1]), o: fixed(100) }],
  };
}

export function addAnimationRoutes(app: FastifyInstance): void {
  app.get(PATH, () => {
    const random = createRandom(PATH);
    const layers = Array.from({ length: FLAKES }, (_, index) => drawFlake(random, index));
    return { v: '5.7.0', fr: 30, ip: 0, op: FRAMES, w: WIDTH, h: HEIGHT, assets: [], layers };
  });
}

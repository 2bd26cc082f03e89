/*
 * Draws a car from the side as SVG markup, using the paths of a silhouette. `drawCar` stacks the
 * layers from back to front: ground shadow, wheel wells, painted body, wrap, shading, glass,
 * details and finally the wheels from `drawWheel`. `fitCar` computes a width that can be passed to
 * `drawCar`. The results are fragments, so the caller provides the `svg` element.
 */
import { CAR_SIDE_HEIGHT, CAR_SIDE_WIDTH } from '@/ui/media/artwork/carSideOutline';

import type { Point } from './shapes';
import { getSilhouette, type SilhouetteName } from './silhouettes';

/**
 * The height, in silhouette units, of the line under the wheels. `drawCar` uses it both to place
 * the wheels and to move that line to `ground.y`.
 */
const GROUND = 148;
const DARK = '#232A36';

/**
 * `shade` runs from top to bottom, white first and dark at the end, so that a flat colour looks
 * curved. The clip path keeps a wrap and a dark roof inside the body.
 */
const drawDefinitions = (body: string) => `<defs><clipPath id="body"><path d="${body}"/></clipPath>
<linearGradient id="shade" x2="0" y2="1"><stop stop-color="#FFF" stop-opacity=".42"/>
<stop offset=".45" stop-color="#FFF" stop-opacity=".05"/><stop offset="1" stop-color="#0B1524" stop-opacity=".42"/></linearGradient>
<linearGradient id="glass" x2=".35" y2="1"><stop stop-color="#53657F"/><stop offset="1" stop-color="#182130"/></linearGradient>
<radialGradient id="ground"><stop stop-color="#0B1524" stop-opacity=".45"/><stop offset="1" stop-color="#0B1524" stop-opacity="0"/></radialGradient>
</defs>`;

/**
 * Drawn with a radius of 27 and then scaled, so tyre, rim and spokes keep their proportions: a
 * radius of 13.5 gives the scale 0.5.
 */
export function drawWheel({ x, y }: Point, radius: number): string {
  const spokes = [0, 72, 144, 216, 288].map(
    (angle) =>
      `<path d="M-3.4-2.5L-4.6-18.4A19 19 0 0 1 4.6-18.4L3.4-2.5Z" fill="#DCE2EA" transform="rotate(${angle})"/>`,
  );
  return `<g transform="translate(${x} ${y}) scale(${radius / 27})"><circle r="27" fill="#1B2029"/><circle r="19.5" fill="#3A4250"/>
${spokes.join('')}<circle r="18.8" fill="none" stroke="#C3CAD5" stroke-width="1.6"/><circle r="4.6" fill="#F5F7FA"/></g>`;
}

interface Paint {
  /**
   * Fills the body and the mirror, and also the pillars unless the shape has a dark roof.
   */
  color: string;
  shape?: SilhouetteName;
  /**
   * SVG markup in silhouette units. It lies above the colour but below the shading, so it gets the
   * same light as the paint.
   */
  wrap?: string;
}

/**
 * A car from the side. `ground` is the middle of the line on which its wheels stand. The outline keeps a
 * white car visible on a white page, and a black one on a dark page.
 */
export function drawCar(
  { color, shape = 'crossover', wrap = '' }: Paint,
  ground: Point,
  width: number,
): string {
  const scale = width / CAR_SIDE_WIDTH;
  const car = getSilhouette(shape);
  // The rear wheel comes first and needs the smaller x, because `front - rear` becomes the radius
  // of the shadow. The car therefore faces right.
  const [rear, front] = car.wheels;
  const well = car.wheelRadius + 11;
  // A half disc with its flat side down, 11 units larger than the wheel, which leaves a dark gap
  // around the tyre.
  const drawWell = (x: number) => `M${x - well} 122A${well} ${well} 0 0 1 ${x + well} 122Z`;
  return `${drawDefinitions(car.body)}<g transform="translate(${ground.x - width / 2} ${ground.y - GROUND * scale}) scale(${scale})">
<ellipse cx="${(rear + front) / 2}" cy="147" rx="${(front - rear) * 0.88}" ry="8" fill="url(#ground)"/><path d="${drawWell(rear)}${drawWell(front)}M${rear} 100H${front}V122H${rear}Z" fill="#10151E"/>
<path d="${car.body}" fill="${color}"/><g clip-path="url(#body)">${wrap}${car.darkRoof ? `<path d="${car.darkRoof}" fill="${DARK}"/>` : ''}</g>
<path d="${car.body}" fill="url(#shade)" stroke="#8A94A6" stroke-opacity=".5"/><path d="${car.cladding}" fill="${DARK}"/>
<path d="${car.glass}" fill="url(#glass)"/><path d="${car.pillars}" fill="${car.darkRoof ? DARK : color}"/>
<path d="${car.gleam}" fill="#FFF" opacity=".16"/>
<g fill="none" stroke-linecap="round"><path d="${car.doors}" stroke="#0B1524" stroke-opacity=".28" stroke-width="1.3"/>
<path d="${car.crease}" stroke="#FFF" stroke-opacity=".35" stroke-width="1.4"/>
<path d="${car.handles}" stroke="#0B1524" stroke-opacity=".3" stroke-width="4.4"/><path d="${car.handles}" stroke="#E7ECF3" stroke-width="2.6"/>
<path d="${car.rails ?? ''}" stroke="#7F8A9C" stroke-width="3" stroke-linejoin="round"/></g>
<path d="${car.mirror}" fill="${color}" stroke="#0B1524" stroke-opacity=".25"/>
<path d="${car.headlight}" fill="#F4FAFF" stroke="#0B1524" stroke-opacity=".3"/><path d="${car.tailLight}" fill="#FF5A52"/>
${car.wheels.map((x) => drawWheel({ x, y: GROUND - car.wheelRadius }, car.wheelRadius)).join('')}</g>`;
}

/** The largest width that fits, with a margin. */
export function fitCar(width: number, height: number): number {
  // Limits the car to 80% of the width and 75% of the height. If the outline were twice as wide as
  // high, a frame of 400 by 100 would give min(320, 150) = 150.
  return Math.min(width * 0.8, (height * 0.75 * CAR_SIDE_WIDTH) / CAR_SIDE_HEIGHT);
}

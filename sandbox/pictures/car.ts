import {
  BODY,
  CAR_SIDE_HEIGHT,
  CAR_SIDE_WIDTH,
  CLADDING,
  DOORS,
  GLASS,
} from '@/ui/media/artwork/carSideOutline';

import type { Point } from './shapes';

const DEFINITIONS = `<defs><clipPath id="body"><path d="${BODY}"/></clipPath>
<linearGradient id="shade" x2="0" y2="1"><stop stop-color="#FFF" stop-opacity=".42"/>
<stop offset=".45" stop-color="#FFF" stop-opacity=".05"/><stop offset="1" stop-color="#0B1524" stop-opacity=".42"/></linearGradient>
<linearGradient id="glass" x2=".35" y2="1"><stop stop-color="#53657F"/><stop offset="1" stop-color="#182130"/></linearGradient>
<radialGradient id="ground"><stop stop-color="#0B1524" stop-opacity=".45"/><stop offset="1" stop-color="#0B1524" stop-opacity="0"/></radialGradient>
</defs>`;

function wheel(x: number): string {
  const spokes = [0, 72, 144, 216, 288].map(
    (angle) =>
      `<path d="M-3.4-2.5L-4.6-18.4A19 19 0 0 1 4.6-18.4L3.4-2.5Z" fill="#DCE2EA" transform="rotate(${angle})"/>`,
  );
  return `<g transform="translate(${x} 121)"><circle r="27" fill="#1B2029"/><circle r="19.5" fill="#3A4250"/>
${spokes.join('')}<circle r="18.8" fill="none" stroke="#C3CAD5" stroke-width="1.6"/><circle r="4.6" fill="#F5F7FA"/></g>`;
}

/**
 * A car seen from the side, its wheels on `ground`, the middle of its lower edge. `wrap` lies on its paint.
 * The outline keeps a white car from vanishing on a white page, and a black one on a dark page.
 */
export function drawCar(color: string, ground: Point, width: number, wrap = ''): string {
  const scale = width / CAR_SIDE_WIDTH;
  return `${DEFINITIONS}<g transform="translate(${ground.x - width / 2} ${ground.y - 148 * scale}) scale(${scale})">
<ellipse cx="200" cy="147" rx="190" ry="8" fill="url(#ground)"/><path d="M56 92H346V124H56Z" fill="#10151E"/>
<path d="${BODY}" fill="${color}"/><g clip-path="url(#body)">${wrap}</g><path d="${BODY}" fill="url(#shade)" stroke="#8A94A6" stroke-opacity=".5"/><path d="${CLADDING}" fill="#232A36"/>
<path d="${GLASS}" fill="url(#glass)"/><path d="M150 34.5L156 34.3L160 65H153ZM88 39.5L94 38L90 65.5H83Z" fill="${color}"/>
<path d="M204 42L236 62.5H220L190 41.5Z" fill="#FFF" opacity=".16"/>
<path d="${DOORS}" fill="none" stroke="#0B1524" stroke-opacity=".28" stroke-width="1.3"/>
<path d="M133 80H149M217 81H233" stroke="#FFF" stroke-opacity=".65" stroke-width="3" stroke-linecap="round"/>
<path d="M343 80C354 82 363 87 369 95C360 95 350 92 343 86Z" fill="#F4FAFF"/>
<path d="M29 82C35 79 43 78 52 79L49 86C42 86 35 87 28 89Z" fill="#FF5A52"/>
${wheel(92)}${wheel(306)}</g>`;
}

/** The widest car that fits, with some air around it. */
export function fitCar(width: number, height: number): number {
  return Math.min(width * 0.8, (height * 0.75 * CAR_SIDE_WIDTH) / CAR_SIDE_HEIGHT);
}

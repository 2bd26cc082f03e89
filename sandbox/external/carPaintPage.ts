/*
 * Draws a complete HTML page with a car whose paint can be changed from outside. The server side
 * only puts the styles, the script and the SVG into one string; the rest happens in the browser.
 * There the script enters a Socket.IO room named after the `sessionId` in the URL and posts
 * `web-ready` every second until the first command arrives. Commands then set the colour, show a
 * wrap or toggle the dark mode.
 */
import { drawCar } from '../pictures/car';
import { wraps } from '../pictures/wraps';

/**
 * All wraps and the night scene are in the page from the start with opacity 0. The script only
 * switches the classes `shown` and `dark`, so changes fade in without redrawing.
 */
const STYLE = `
body { background: radial-gradient(90% 24% at 50% 33%, #7F93B566, #7F93B500) var(--bgColor, #fff); height: 100vh; margin: 0; overflow: hidden; }
svg { display: block; left: 0; position: absolute; top: 33%; transform: translateY(-50%); width: 100%; overflow: visible; }
#night { background: radial-gradient(120% 45% at 50% 36%, #26375A, #070B14); inset: 0; position: absolute; }
#night, #beam, [data-wrap] { opacity: 0; transition: opacity .4s; }
.dark #night, .dark #beam, [data-wrap].shown { opacity: 1; }
#car { color: #FFFFF0; transition: color .3s; }
#podium { fill: var(--primaryColor, #3683F6); stroke: var(--primaryColor, #3683F6); }`;

// XSS: values from the URL or the room are only compared or set as style values, never inserted as HTML.
const SCRIPT = `
const query = new URLSearchParams(location.search);
for (const name of ['bgColor', 'primaryColor']) {
  if (CSS.supports('color', query.get(name))) document.body.style.setProperty('--' + name, query.get(name));
}
const commands = new Map(Object.entries({
  color: (value) => { document.getElementById('car').style.color = value; },
  paint: (value) => document.querySelectorAll('[data-wrap]').forEach((wrap) => wrap.classList.toggle('shown', wrap.dataset.wrap === value)),
  'toggle-dark-mode': () => document.body.classList.toggle('dark'),
}));

const room = 'car-paint-' + query.get('sessionId');
const socket = io();
let isAnswered = false;
// The app may join the room after the page.
const sayReady = () => {
  if (isAnswered || !socket.connected) return;
  socket.emit('ws-gateway', { type: 'room-post', room, recipientTopic: 'car-paint', payload: { command: 'web-ready' } });
};
setInterval(sayReady, 1000);
socket.on('connect', () => {
  socket.emit('ws-gateway', { type: 'room-enter', room });
  sayReady();
});
socket.on('car-paint', ({ command, value }) => {
  isAnswered = true;
  commands.get(command)?.(value);
});`;

/** Replaces the 3D showroom on the brand's website. The Socket.IO client comes from the gateway. */
export function drawCarPaintPage(): string {
  // The script compares `data-wrap` with the value of the `paint` command, so senders must use the
  // exact keys of `wraps`. A value that matches none hides every wrap.
  const allWraps = Object.entries(wraps).map(([name, wrap]) => `<g data-wrap="${name}">${wrap}</g>`);
  // The order of the scripts matters: the client must load before the inline script calls `io()`,
  // and that script sets styles on the body at once, so it has to stand inside it. The car is
  // drawn in `currentColor`, which lets the `color` command repaint it through the style of `#car`
  // alone.
  return `<!doctype html>
<html lang="en"><meta name="viewport" content="width=device-width"><title>Showroom</title><style>${STYLE}</style>
<body><div id="night"></div>
<svg viewBox="0 0 420 220" role="img" aria-label="X12">
<linearGradient id="light"><stop stop-color="#FFF6DA" stop-opacity=".8"/><stop offset="1" stop-color="#FFF6DA" stop-opacity="0"/></linearGradient>
<g id="podium"><ellipse cx="210" cy="182" rx="240" ry="44" fill-opacity=".07" stroke="none"/>
<ellipse cx="210" cy="180" rx="198" ry="28" fill-opacity=".12" stroke-opacity=".5"/></g>
<path id="beam" d="M366 116L440 100V170L372 127Z" fill="url(#light)"/>
<g id="car">${drawCar({ color: 'currentColor', wrap: allWraps.join('') }, { x: 210, y: 180 }, 400)}</g></svg>
<script src="/socket.io/socket.io.min.js"></script><script>${SCRIPT}</script></body></html>`;
}

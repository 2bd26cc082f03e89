import { encodeQR } from 'qr';

import type { SimulatedCar } from './SimulatedCar';

/** The multimedia screen with its sign-in code. It reloads, because a used code is replaced by a new one. */
export const drawLoginScreen = ({ loginCode }: SimulatedCar) => `<!doctype html>
<html lang="en"><meta name="viewport" content="width=device-width"><meta http-equiv="refresh" content="5"><title>Sign in</title>
<body style="background: #12151B; color: #fff; display: grid; font-family: sans-serif; height: 100vh; margin: 0; place-content: center; text-align: center">
<h1>Scan to sign in</h1><div style="background: #fff; border-radius: 16px; width: 320px">${encodeQR(loginCode, 'svg', { border: 4 })}</div></body></html>`;

// The sandbox and the app in the browser, side by side until Ctrl+C.
import { spawn } from 'node:child_process';

const start = (command, args, env = {}) =>
  spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });

// Where there is no desktop, no browser can open by itself, which Expo would take for a failed start.
const hasDesktop =
  process.platform !== 'linux' ||
  ['DISPLAY', 'WAYLAND_DISPLAY', 'WSL_DISTRO_NAME'].some((name) => process.env[name]);

// On a phone the app runs as a build of its own, under its own scheme: "Expo Go" lacks its native parts.
const expoArguments = ['start', '--web', '--dev-client', '--scheme', 'arvel'];

const processes = [
  start(process.execPath, ['--import', 'tsx', 'sandbox/main.ts']),
  start(process.execPath, ['node_modules/expo/bin/cli', ...expoArguments, ...process.argv.slice(2)], {
    EXPO_NO_TELEMETRY: '1',
    // The lock file decides on versions, and no code leads a phone to an app that it must first install.
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
    EXPO_NO_QR_CODE: '1',
    ...(!process.env.BROWSER && !hasDesktop && { BROWSER: 'none' }),
  }),
];

const stop = () => processes.forEach((child) => child.kill('SIGTERM'));
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
// Whoever ends npm and not this script would leave both ports taken.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && stop(), 1000).unref();
processes.forEach((child) =>
  child.on('exit', (code) => {
    stop();
    process.exitCode ||= code ?? 0;
  }),
);

// Starts the sandbox and the app in the browser. Ctrl+C stops both.
import { spawn } from 'node:child_process';

const start = (command, args, env = {}) =>
  spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });

// Without a desktop no browser can open, and Expo would exit with an error.
const hasDesktop =
  process.platform !== 'linux' ||
  ['DISPLAY', 'WAYLAND_DISPLAY', 'WSL_DISTRO_NAME'].some((name) => process.env[name]);

// "Expo Go" lacks our native modules: a phone needs a development build with this scheme.
const expoArguments = ['start', '--web', '--dev-client', '--scheme', 'arvel'];

const processes = [
  start(process.execPath, ['--import', 'tsx', 'sandbox/main.ts']),
  start(process.execPath, ['node_modules/expo/bin/cli', ...expoArguments, ...process.argv.slice(2)], {
    EXPO_NO_TELEMETRY: '1',
    // No version check, because the lock file decides on versions. No QR code, because it works only on
    // phones on which the app is already installed.
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
    EXPO_NO_QR_CODE: '1',
    ...(!process.env.BROWSER && !hasDesktop && { BROWSER: 'none' }),
  }),
];

const stop = () => processes.forEach((child) => child.kill('SIGTERM'));
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
// Stop when npm is killed: otherwise both processes keep running and their ports stay in use.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && stop(), 1000).unref();
processes.forEach((child) =>
  child.on('exit', (code) => {
    stop();
    process.exitCode ||= code ?? 0;
  }),
);

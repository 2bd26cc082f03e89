// The sandbox and the app in the browser, side by side until Ctrl+C.
import { spawn } from 'node:child_process';

const start = (command, args, env = {}) =>
  spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });

const processes = [
  start(process.execPath, ['--import', 'tsx', 'sandbox/main.ts']),
  start(process.execPath, ['node_modules/expo/bin/cli', 'start', '--web', ...process.argv.slice(2)], {
    EXPO_NO_TELEMETRY: '1',
  }),
];

const stop = () => processes.forEach((child) => child.kill('SIGTERM'));
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
processes.forEach((child) =>
  child.on('exit', (code) => {
    stop();
    process.exitCode ||= code ?? 0;
  }),
);

import { spawn } from 'node:child_process';

export const expoEnvironment = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

/**
 * Runs a command. Returns its exit code and output.
 * @param {string} command
 * @param {string[]} args
 * @param {{ env?: Record<string, string>, cwd?: string, live?: boolean }} [options]
 * @returns {Promise<{ code: number, output: string }>}
 */
export function run(command, args, { env = {}, cwd, live = false } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const collect = (chunk) => {
      output += chunk;
      if (live) process.stdout.write(chunk);
    };
    child.stdout.on('data', collect);
    child.stderr.on('data', collect);
    child.on('error', (error) => resolve({ code: 1, output: `${output}${error.message}\n` }));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}

/**
 * Runs a step and prints its result in one line, with the output only after a failure. `count` reads the
 * number of tests from the output. Without it, the step counts as one.
 */
export async function step(name, command, args, { count, env } = {}) {
  const start = Date.now();
  const { code, output } = await run(command, args, { env });
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  const failed = code !== 0;
  console.log(`${failed ? '✗' : '✓'} ${name} (${seconds} s)`);
  if (failed) console.log(output.trimEnd());
  const counted = count?.(output);
  if (!counted) return { passed: failed ? 0 : 1, failed: failed ? 1 : 0 };
  // A test runner that crashed without a failing test counts as one failure.
  return failed && counted.failed === 0 ? { ...counted, failed: 1 } : counted;
}

export const jestCount = (output) => {
  const line = output.match(/^Tests:.*$/m)?.[0];
  const read = (word) => Number(line?.match(new RegExp(`(\\d+) ${word}`))?.[1] ?? 0);
  return line && { passed: read('passed'), failed: read('failed') };
};

export const nodeTestCount = (output) => {
  const read = (word) => Number(output.match(new RegExp(`^(?:ℹ|#) ${word} (\\d+)`, 'm'))?.[1] ?? 0);
  return { passed: read('pass'), failed: read('fail') + read('cancelled') };
};

export function finish(results) {
  const sum = (key) => results.reduce((total, result) => total + result[key], 0);
  console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
  process.exitCode = sum('failed') > 0 ? 1 : 0;
}

// TypeScript 7 (native) checks the whole app in two seconds. ESLint and dependency-cruiser need TypeScript 6
// as a library, so both are installed, and this one is called by its path.
const checkTypes = (name, project) =>
  step(name, 'node', ['node_modules/typescript-native/bin/tsc', '--noEmit', '-p', project]);

const cached = (tool) => ['--cache', '--cache-location', `.cache/${tool}`];

/**
 * Types are always checked for the whole project, because a change can break other files. `paths` limits the
 * other steps.
 * @param {string[]} [paths]
 */
export function staticSteps(paths = []) {
  const files = paths.length > 0 ? paths : ['.'];
  const modules =
    paths.length > 0 ? paths.filter((path) => /^(app|sandbox)\b/.test(path)) : ['app', 'sandbox'];
  const lintOptions = ['--max-warnings', '0', '--no-warn-ignored', '--no-error-on-unmatched-pattern'];
  return [
    checkTypes('types, phone', 'tsconfig.json'),
    checkTypes('types, browser', 'tsconfig.web.json'),
    step('lint', 'npx', ['eslint', ...files, ...lintOptions, ...cached('eslint')]),
    step('format', 'npx', ['prettier', '--check', '--ignore-unknown', ...cached('prettier'), ...files]),
    ...(modules.length > 0
      ? [step('imports', 'npx', ['depcruise', ...modules, '--config', '.dependency-cruiser.js'])]
      : []),
  ];
}

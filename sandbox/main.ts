/*
 * Starts the sandbox from the command line, prints the seeded accounts for signing in, and shuts
 * down on a signal.
 */
import { parseArgs } from 'node:util';

import { formatPhone } from './auth/phone';
import { SEEDED_ACCESS_CODE } from './data/telematics/zelto';
import { dealerClients, fleetOwner, users } from './data/users';
import { startSandbox } from './server';
import { DEFAULT_PORT } from './settings';

async function main(): Promise<void> {
  // `parseArgs` throws on an unknown option. Inside `main`, that ends in the same error message as
  // a failed start.
  const { values } = parseArgs({ options: { port: { type: 'string', default: String(DEFAULT_PORT) } } });
  const { url, close } = await startSandbox({ port: Number(values.port) });
  const [owner, friend] = users;
  const newcomer = dealerClients.at(-1)!;
  console.log(`
Sandbox at ${url}
  Sign in:          ${formatPhone(owner!.phone)}  password ${owner!.password}
  Second user:      ${formatPhone(friend!.phone)}  password ${friend!.password}
  Fleet owner:      ${formatPhone(fleetOwner.phone)}  password ${fleetOwner.password}
  Dealer's account: ${newcomer.login}  password ${newcomer.password}  brand ${newcomer.brand.toUpperCase()}
  Car access code:  ${SEEDED_ACCESS_CODE}
  Codes by SMS appear here and at ${url}/sandbox/codes/last
`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    // `once` removes the handler after the first signal, so a second Ctrl+C ends the process at
    // once if `close` hangs.
    process.once(signal, () => void close().then(() => process.exit(0)));
  }
}

main().catch((error: Error) => {
  console.error(`The sandbox could not start: ${error.message}`);
  // Unlike `process.exit`, this lets pending output finish.
  process.exitCode = 1;
});

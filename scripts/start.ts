import { build, createServer, preview } from 'vite';
import {
  brandNamed,
  chassisNumbers,
  demoAccounts,
  demoInvitations,
  demoPassword,
  startStandIn,
} from '../backend/server.ts';
import { readSettings, stopAtFault } from './settings.ts';

const settings = readSettings();
stopAtFault(settings);
/**
 * An unset setting and an empty one both fall back to the default, here 5173.
 */
const port = Number(settings.PORT || 5173);
const standInPort = Number(settings.STAND_IN_PORT || 4010);
const isForDevelopment = process.argv.includes('--dev');

const standIn = settings.BACKEND_URL ? null : await startStandIn({ port: standInPort }).catch(portIsTaken(standInPort));

if (isForDevelopment) {
  const server = await createServer({ logLevel: 'warn' });
  await server.listen().catch(portIsTaken(port));
} else {
  await build({ logLevel: 'warn' });
  await preview({ logLevel: 'warn' }).catch(portIsTaken(port));
}

console.log(`\nApp:      http://localhost:${port}`);
if (standIn) {
  console.log(`Backend:  ${standIn.url} (a stand-in that forgets everything when it stops)\n`);
  console.log(`Sign in with the password ${demoPassword} as`);
  for (const { email, about } of demoAccounts) console.log(`  ${email.padEnd(24)} ${about}`);
  console.log('\nInvitations to register');
  for (const [state, invitation] of Object.entries(demoInvitations)) {
    console.log(`  ${state.padEnd(24)} http://localhost:${port}/quick_registration?${new URLSearchParams(invitation)}`);
  }
  const { accepted, unknown, unreadable, taken } = chassisNumbers(brandNamed(settings.APP_BRAND));
  console.log('\nChassis numbers for a new vehicle');
  console.log(`  ${accepted}        accepted, as is any other of this form`);
  console.log(`  ${unknown}        not known`);
  console.log(`  ${unreadable}        not readable`);
  console.log(`  ${taken}        registered to another user`);
  console.log('\nOne-time codes appear here as they are sent.');
}

/**
 * Makes the handler for a server that can't start. It ends the process, hence the return type
 * never, which lets the awaited value keep its type after the catch.
 */
function portIsTaken(wanted: number): (error: Error) => never {
  return error => {
    // The sign of a taken port may stand in the error's code or only in its message, so both are
    // searched as one string. Other errors are printed whole.
    const isTaken = /EADDRINUSE|already in use/.test(`${(error as NodeJS.ErrnoException).code} ${error.message}`);
    const setting = wanted === port ? 'PORT' : 'STAND_IN_PORT';
    console.error(isTaken ? `Port ${wanted} is taken. Set ${setting} to another one.` : error);
    process.exit(1);
  };
}

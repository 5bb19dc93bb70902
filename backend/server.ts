/*
 * Builds the whole backend as one Fastify app and starts it. startStandIn creates a store, sets
 * the body parsers and error handlers, and then hands the app and that store to every function in
 * routeGroups. Handlers can throw a Refusal anywhere, and the error handler turns it into a JSON
 * answer. Imported by another module, nothing starts by itself; run as the main script, the module
 * starts one backend and prints its address.
 */
import { pathToFileURL } from 'node:url';
import fastify, { type FastifyInstance } from 'fastify';
import { accountDeletionRoutes } from './accountDeletion.ts';
import { addressRoutes } from './addresses.ts';
import { attachmentRoutes } from './attachments.ts';
import { bookingRoutes } from './booking.ts';
import { branchRoutes } from './branches.ts';
import { cartRoutes } from './carts.ts';
import { catalogueRoutes } from './catalogue.ts';
import { contentRoutes } from './content.ts';
import { demoAccounts, demoInvitations, demoPassword } from './data/accounts.ts';
import { type Brand, brandNamed } from './data/brand.ts';
import { chassisNumbers } from './data/chassisNumbers.ts';
import { readForms } from './forms.ts';
import { helpRoutes } from './help.ts';
import { homeRoutes } from './home.ts';
import { identityPages } from './identityPages.ts';
import { newsRoutes } from './news.ts';
import { notificationRoutes } from './notifications.ts';
import { oneTimeCodeRoutes } from './oneTimeCodes.ts';
import { orderRoutes } from './orders.ts';
import { pageRoutes } from './pages.ts';
import { passwordRoutes } from './passwords.ts';
import { paymentSite } from './paymentSite.ts';
import { pictureRoutes } from './pictures.ts';
import { Refusal } from './refusal.ts';
import { registrationRoutes } from './registration.ts';
import { registrationCardRoutes } from './registrationCards.ts';
import { roadsideService } from './roadsideService.ts';
import { serviceHistorySite } from './serviceHistorySite.ts';
import { signInRoutes } from './signIn.ts';
import { standInRoutes } from './standIn.ts';
import { createStore, type Store } from './store.ts';
import { storeSite } from './storeSite.ts';
import { streetRoutes } from './streets.ts';
import { testDriveRoutes } from './testDrives.ts';
import { trackingSite } from './trackingSite.ts';
import { tradeInRoutes } from './tradeIns.ts';
import { userRoutes } from './users.ts';
import { localeOf } from './values.ts';
import { vehicleRoutes } from './vehicles.ts';
import { warrantyRoutes } from './warranties.ts';

/**
 * Passed on so that whoever starts a backend finds its demo data in the same module;
 * signIn.test.ts takes demoPassword from here.
 */
export { brandNamed, chassisNumbers, demoAccounts, demoInvitations, demoPassword };

/** Starts a backend of its own, with its own data, that only this machine can reach. Port 0 takes any free port. */
export async function startStandIn({
  port,
  brand = brandNamed(process.env.APP_BRAND),
  quiet = false,
}: {
  port: number;
  brand?: Brand;
  quiet?: boolean;
}): Promise<{ url: string; close: () => Promise<void> }> {
  // "/logout" and "/logout/" reach the same route. Open connections are cut on close, so close()
  // does not wait for clients that keep theirs alive.
  const app = fastify({ routerOptions: { ignoreTrailingSlash: true }, forceCloseConnections: true });
  // Quiet silences only the store's log; unexpected errors still go to console.error.
  const store = createStore(brand, quiet ? () => {} : line => console.log(line));
  readEmptyBodies(app);
  readForms(app);
  answerRefusals(app);
  // Each group is called directly and not through app.register, so all share one instance with the
  // parsers and handlers set above. The same method and path declared in two groups would make the
  // start fail.
  for (const register of routeGroups) register(app, store);
  await app.listen({ port, host: 'localhost' });
  // With port 0 the system picks the port, and only the listening server knows which one. The type
  // also allows null or a text for other kinds of sockets, hence the check.
  const address = app.server.address();
  const takenPort = address && typeof address === 'object' ? address.port : port;
  return { url: `http://localhost:${takenPort}`, close: () => app.close() };
}

/**
 * This has to stay above the start at the end of the module: that code runs while the module
 * loads, and a const cannot be read before its own line has run.
 */
const routeGroups: ((app: FastifyInstance, store: Store) => void)[] = [
  standInRoutes,
  pictureRoutes,
  contentRoutes,
  signInRoutes,
  oneTimeCodeRoutes,
  passwordRoutes,
  registrationRoutes,
  userRoutes,
  accountDeletionRoutes,
  homeRoutes,
  helpRoutes,
  newsRoutes,
  notificationRoutes,
  vehicleRoutes,
  registrationCardRoutes,
  bookingRoutes,
  testDriveRoutes,
  attachmentRoutes,
  tradeInRoutes,
  addressRoutes,
  branchRoutes,
  streetRoutes,
  warrantyRoutes,
  catalogueRoutes,
  cartRoutes,
  orderRoutes,
  pageRoutes,
  roadsideService,
  serviceHistorySite,
  storeSite,
  paymentSite,
  trackingSite,
  identityPages,
];

/** Many calls announce JSON and send nothing: their values are in the address. */
function readEmptyBodies(app: FastifyInstance): void {
  // Fastify brings its own JSON parser, which refuses an empty body, and adding a second one for
  // the same type throws. So the built-in one goes first.
  app.removeContentTypeParser('application/json');
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, body, done) => {
    try {
      done(null, body === '' ? undefined : JSON.parse(String(body)));
    } catch {
      // A Refusal given to done ends up in the error handler below, so broken JSON is answered in
      // the same shape as other refusals.
      done(new Refusal(400, 'bad_request', 'The request is not valid JSON.'));
    }
  });
}

function answerRefusals(app: FastifyInstance): void {
  // The query is cut off: GET /nowhere?x=1 is told as "There is no GET /nowhere."
  app.setNotFoundHandler((request, reply) =>
    reply.code(404).send({ message: `There is no ${request.method} ${request.url.split('?')[0]}.`, code: 'no_route' }),
  );
  app.setErrorHandler((error, request, reply) => {
    if (error instanceof Refusal) {
      const { status, code, family } = error;
      const told = { message: error.messageIn(localeOf(request)), code };
      // A refusal with a family is wrapped as a list under errors.vin, the others are sent flat.
      // The status is the refusal's own in both cases.
      return reply.code(status).send(family ? { errors: { vin: [{ ...told, family }] } } : told);
    }
    // Only errors below 500 pass on their own message. Anything else is logged here and answered
    // with a general text, so inner details stay in the console.
    if (isClientError(error)) return reply.code(error.statusCode).send({ message: error.message, code: 'bad_request' });
    console.error(error);
    return reply.code(500).send({ message: 'The stand-in failed.', code: 'internal_error' });
  });
}

/** Such as a body that is too large or of an unknown kind. */
const isClientError = (error: unknown): error is Error & { statusCode: number } =>
  error instanceof Error && 'statusCode' in error && typeof error.statusCode === 'number' && error.statusCode < 500;

// True only when this module is the script that node was started with, so a test that imports it
// gets no extra server. An empty STAND_IN_PORT falls back to 4010, but "0" is a non-empty text and
// takes a free port.
if (process.argv[1] && import.meta.url === pathToFileURL(process.argv[1]).href) {
  const { url } = await startStandIn({ port: Number(process.env.STAND_IN_PORT || 4010) });
  console.log(`Stand-in backend: ${url}`);
}

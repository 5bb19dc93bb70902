/*
 * Runs WebKit on a virtual screen and steers it over HTTP. Opening starts the screen, then the
 * driver on it, then a session, and each step needs what an earlier one gave: the display number,
 * the port, the session's address. The same helper carries each command and turns a refusal into
 * an exception.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { expect, findOnPath } from './app.ts';

/** What iPhones draw with, driven by the WebDriver protocol on a screen of its own. */
export class WebKit {
  static readonly isInstalled = Boolean(findOnPath('WebKitWebDriver') && findOnPath('Xvfb'));

  readonly #programs: readonly ChildProcess[];
  readonly #session: string;

  static async open(address: string): Promise<WebKit> {
    const screen = spawn('Xvfb', ['-displayfd', '1', '-screen', '0', '800x900x24', '-nolisten', 'tcp'], {
      stdio: ['ignore', 'pipe', 'ignore'],
    });
    // Xvfb chooses a free display and writes its number to stdout, so '99' and a line break become
    // ':99'.
    const [display] = await once(screen.stdout, 'data');
    const port = await freePort();
    const env = { ...process.env, DISPLAY: `:${String(display).trim()}` };
    const driver = spawn('WebKitWebDriver', [`--port=${port}`], { env, stdio: 'ignore' });
    const url = `http://127.0.0.1:${port}`;
    // The driver may not be listening yet right after its start, so this asks until it answers.
    await expect(() => fetch(`${url}/status`)).toPass();
    const { sessionId } = await ask<{ sessionId: string }>('POST', `${url}/session`, { capabilities: {} });
    const webKit = new WebKit([driver, screen], `${url}/session/${sessionId}`);
    // It gets as narrow as its own buttons let it.
    await ask('POST', `${webKit.#session}/window/rect`, { width: 390, height: 844 });
    await ask('POST', `${webKit.#session}/url`, { url: address });
    return webKit;
  }

  private constructor(programs: readonly ChildProcess[], session: string) {
    this.#programs = programs;
    this.#session = session;
  }

  /** As `page.evaluate` does. */
  run<Args extends unknown[], Answer>(work: (...args: Args) => Answer, ...args: Args): Promise<Awaited<Answer>> {
    // The source of the function travels, not its scope. Arguments and answer have to survive
    // JSON, and the driver waits for a promise.
    return ask('POST', `${this.#session}/execute/sync`, { script: `return (${work}).apply(null, arguments)`, args });
  }

  /** Types into the field that has the focus. */
  async type(text: string): Promise<void> {
    // The driver names an element by an object with one fixed key; only its value is needed.
    const [field] = Object.values(await ask<Record<string, string>>('GET', `${this.#session}/element/active`));
    await ask('POST', `${this.#session}/element/${field}/value`, { text });
  }

  async close(): Promise<void> {
    try {
      await ask('DELETE', this.#session);
    } finally {
      // Both programs are stopped even when the session can't be ended.
      for (const program of this.#programs) program.kill();
    }
  }
}

async function ask<Answer>(method: 'GET' | 'POST' | 'DELETE', url: string, body?: object): Promise<Answer> {
  const reply = await fetch(url, { method, body: JSON.stringify(body) });
  // WebDriver puts answers and errors alike under value.
  const { value } = await reply.json();
  if (!reply.ok) throw new Error(`WebKit: ${value.error}: ${value.message}`);
  return value;
}

/** The driver can't look for one itself. */
async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  // Read before closing, since a closed server has no address.
  const address = server.address();
  server.close();
  return address && typeof address === 'object' ? address.port : 0;
}

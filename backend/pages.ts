import type { FastifyInstance, FastifyReply } from 'fastify';
import { articles, manualParts, serviceHistory } from './data/pages.ts';
import { Refusal } from './refusal.ts';
import type { Store } from './store.ts';
import { queryOf, textOf } from './values.ts';

/** Web pages of outside parties. The app shows them in a frame. */
export function pageRoutes(app: FastifyInstance, store: Store): void {
  app.get<{ Params: { '*': string } }>('/pages/*', (request, reply) => {
    const article = Object.entries(articles).find(([path]) => path === request.params['*'])?.[1];
    if (!article) throw new Refusal(404, 'no_page', 'There is no such page.');
    return send(reply, article.title, article.content);
  });
  app.get<{ Params: { part: string } }>('/pages/manuals/:model/:part', (request, reply) => {
    const part = Object.entries(manualParts).find(([name]) => name === request.params.part)?.[1];
    if (!part) throw new Refusal(404, 'no_page', 'There is no such manual.');
    return send(reply, part.title, part.content);
  });

  // The service-history site first looks a vehicle up, then it shows its services.
  app.get('/pages/service-history/i18n/vehicle/:country', (request, reply) => {
    store.data.lookedUpVin = textOf(queryOf(request).back).replace('/lookup?vin=', '');
    return reply.redirect('/api/pages/service-history/home?brand=all');
  });
  app.get('/pages/service-history/home', (_, reply) => send(reply, 'Service history', '<p>Choose a vehicle.</p>'));
  app.get('/pages/service-history/service-history', (_, reply) =>
    send(reply, 'Service history', serviceHistory(escaped(store.data.lookedUpVin))),
  );

  app.get('/pages/payment', (request, reply) =>
    send(reply, 'Payment', `<p>To pay: <b>${escaped(textOf(queryOf(request).amount))}</b></p>${paymentForm}`),
  );
  app.get('/pages/payment/thank_you', (_, reply) => send(reply, 'Thank you', '<p>Your payment has been received.</p>'));
  app.get('/pages/payment/checkout/error', (_, reply) => send(reply, 'Payment', '<p>Your card was refused.</p>'));
}

const paymentForm = `
  <label>Card number <input inputmode="numeric" autocomplete="off"></label>
  <a class="button" href="payment/thank_you">Pay</a>
  <a class="button light" href="payment/checkout/error">Pay with a card that is refused</a>`;

/** Each page tells the app around it where it is: in a browser the app couldn't know. */
const send = (reply: FastifyReply, title: string, content: string) =>
  reply.type('text/html; charset=utf-8').send(`<!doctype html>
<html lang="en">
  <meta name="viewport" content="width=device-width">
  <title>${title}</title>
  <style>${styles}</style>
  <script>parent.postMessage({ address: location.href }, '*')</script>
  <h1>${title}</h1>
  ${content}
</html>`);

const styles = `
  body { max-width: 640px; margin: auto; padding: 24px; font: 16px/1.5 sans-serif; color: #222 }
  h1 { font-weight: 400 }
  table { width: 100%; border-collapse: collapse }
  td, th { padding: 12px 8px 12px 0; text-align: start; border-bottom: 1px solid #ddd }
  label { display: block; margin-bottom: 24px }
  input { display: block; box-sizing: border-box; width: 100%; padding: 12px; font: inherit; border: 1px solid #999 }
  .button { display: block; margin-top: 12px; padding: 14px; text-align: center; text-decoration: none;
    color: #fff; background: #222; border: 1px solid #222 }
  .light { color: #222; background: #fff }`;

const signs: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const escaped = (text: string): string => text.replace(/[&<>"]/g, sign => signs[sign] ?? sign);

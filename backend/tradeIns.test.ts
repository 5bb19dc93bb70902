/*
 * Sends a trade-in through the whole server, twice refused and once accepted, then reads it back
 * from the overview page.
 */
import { expect, test } from 'vitest';
import { testStandIn } from './testClient.ts';

const { ask, signIn, fetch } = testStandIn();

const request = {
  ...{ car_id: '5001', new_model_id: '501', branch_id: '101', mileage: '48200' },
  ...{ first_name: 'Layla', last_name: '<b>Haddad', email: 'a@example.com', phone_code: '971', phone_number: '5' },
};

/**
 * The content is the part's own name, so the last check can tell the files apart.
 */
const formOf = (part: string, type: string) => {
  const form = new FormData();
  form.append(part, new Blob([part], { type }), part);
  return form;
};

test('a trade-in is kept with its photos and its video, where people can look at it', async () => {
  const owner = (await signIn('owner@example.com')).session;
  const stranger = (await signIn('garage@example.com')).session;
  const upload = '/attachments?attachable_type=TradeIn&category=dashboard';
  const { id } = (await ask('POST', upload, formOf('file', 'image/jpeg'), owner)).body;
  const path = `/trade_ins?${new URLSearchParams({ ...request, attachment_ids: `[${id}]` })}`;
  // The car and the photo belong to the owner, so for anybody else they do not exist.
  expect(await ask('POST', path, formOf('video', 'video/mp4'), stranger)).toMatchObject({ status: 404 });
  // The refused attempts must leave nothing behind, or the page would list more files below.
  expect(await ask('POST', path, formOf('video', 'text/html'), owner)).toMatchObject({ status: 422 });
  expect(await ask('POST', path, formOf('video', 'video/mp4'), owner)).toMatchObject({ status: 200 });

  const page = await (await fetch('/stand-in/trade-ins')).text();
  expect(page).toContain('48200 km');
  expect(page).toContain('&#60;b&#62;Haddad');
  // Fetches whatever the page refers to; the photo comes before the film, as the card puts them.
  const kept = [...page.matchAll(/src="([^"]+)"/g)].map(async ([, address = '']) => (await fetch(address)).text());
  expect(await Promise.all(kept)).toEqual(['file', 'video']);
});

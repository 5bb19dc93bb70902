/*
 * Reports one store event twice: to the analytics service with its fields less those without a
 * value, and to the attribution service as a list of texts. The items are cleaned once, and both
 * services get that result.
 */
import { analytics } from '#platform/analytics.ts';
import { attribution } from '#platform/attribution.ts';
import { attributionTokenOf } from './attributionTokens.ts';
import type { FireBaseEventName } from './events.ts';

export interface CommerceItem {
  item_id: string;
  item_name: string;
  item_category: string;
  item_variant?: string | null;
  item_brand?: string | null;
  /** A price that is no number (NaN) is left out. */
  price?: number | null;
  quantity?: number | null;
}

export interface Sale {
  currency: string;
  value: number | null;
  items: readonly CommerceItem[];
}

export interface Purchase extends Sale {
  affiliation: string;
  shipping: number | null;
  transaction_id: string;
}

export interface ItemList {
  item_list_id: string;
  item_list_name: string;
  items: readonly CommerceItem[];
}

/** The online store's events have names and parameters that the analytics service prescribes. */
export async function sendCommerceEvent(
  name: string,
  kind: FireBaseEventName,
  details: Sale | Purchase | ItemList,
): Promise<void> {
  const sent: Record<string, unknown> = { ...details, items: details.items.map(present) };
  // Logging comes first and is awaited: if it rejects, the attribution service isn't told.
  await analytics.logEvent({ name, params: present(sent) });
  const callbackParams = callbackNames
    .filter(([key]) => key in sent)
    .map(([key, name]) => ({ key: name, value: textOf(sent[key]) }));
  attribution.trackEvent({ eventToken: attributionTokenOf(kind), callbackParams });
}

/** What the attribution service is told, in this order and under these names. */
const callbackNames = [
  ['currency', 'currency'],
  ['transaction_id', 'transactionId'],
  ['value', 'value'],
  ['item_list_id', 'item_list_id'],
  ['item_list_name', 'item_list_name'],
  ['items', 'items'],
] as const;

/**
 * Drops null, undefined and NaN but keeps 0 and empty text, so a free item still has its price.
 */
const present = (fields: object) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value != null && !Number.isNaN(value)));

function textOf(value: unknown): string {
  if (Array.isArray(value)) return `[${value.map(item => JSON.stringify(item)).join(', ')}]`;
  // A whole number gets a decimal place, 250 to 250.0, while 249.5 and texts stay as they are;
  // numbers inside items are written by JSON.stringify, as 250.
  return Number.isInteger(value) ? `${value}.0` : String(value);
}

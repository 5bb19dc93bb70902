import type { FastifyRequest } from 'fastify';
import { Refusal } from './refusal.ts';

export type Values = Record<string, unknown>;

export const queryOf = (request: FastifyRequest): Values => recordOf(request.query);
export const bodyOf = (request: FastifyRequest): Values => recordOf(request.body);

/** Calls send their language in the address, or in the body when they have one. */
export const sentLocaleOf = (request: FastifyRequest): string =>
  textOf(queryOf(request).locale) || textOf(bodyOf(request).locale);

export const localeOf = (request: FastifyRequest): string => sentLocaleOf(request) || 'en';

export const textOf = (value: unknown): string => (typeof value === 'string' ? value.trim() : '');

/** Ids travel as numbers in bodies and as texts in addresses; 0 stands for none. */
export function numberOf(value: unknown): number {
  const number = typeof value === 'string' || typeof value === 'number' ? Number(value) : 0;
  return Number.isInteger(number) ? number : 0;
}

/** Several travel as one text, such as "[12, 15]". */
export const idsOf = (value: unknown): number[] => textOf(value).match(/\d+/g)?.map(Number) ?? [];

export function required(values: Values, name: string): string {
  const value = textOf(values[name]);
  if (!value) throw new Refusal(422, 'missing_value', `The value "${name}" is missing.`);
  return value;
}

const recordOf = (value: unknown): Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? { ...value } : {};

export const emailOf = (value: unknown): string => textOf(value).toLowerCase();

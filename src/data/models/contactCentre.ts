/*
 * Reads how customers can reach the company: the client care channel, a tile for roadside
 * assistance and a WhatsApp contact. The first two come in one answer, the last in its own.
 */
import type * as v from 'valibot';
import { integer, list, optional, reader, record, text, textOrBlank, textOrEmpty } from './json.ts';

const workingHoursEntry = record('WorkingHoursEntry', {
  title: optional(text),
  time: optional(text),
});

/**
 * The title is a text in any case, while each way of contact may be null and has to be checked
 * before it is offered.
 */
const clientCareChannel = record('ClientCareChannel', {
  title: textOrEmpty,
  description: optional(text),
  call: optional(text),
  email: optional(text),
  address: optional(text),
  opening_hours: optional(list(workingHoursEntry)),
});

const infoTile = record('InfoTile', {
  title: textOrEmpty,
  description: optional(text),
  /** Address of a picture. Blank for the packaged one. */
  icon: textOrBlank,
});

/**
 * Either half can be missing without the other being lost.
 */
const clientCareContacts = record('ClientCareContacts', {
  client_care: optional(clientCareChannel),
  /** Roadside assistance. */
  rsa: optional(infoTile),
});

const whatsAppContact = record('WhatsAppContact', {
  id: integer,
  /** Shown before the chat opens. */
  message: optional(text),
  link: optional(text),
  family: optional(text),
});

export type ClientCareChannel = v.InferOutput<typeof clientCareChannel>;
export type InfoTile = v.InferOutput<typeof infoTile>;
export type ClientCareContacts = v.InferOutput<typeof clientCareContacts>;
export type WhatsAppContact = v.InferOutput<typeof whatsAppContact>;

export const clientCareContactsFromJson = reader(clientCareContacts);
export const whatsAppContactFromJson = reader(whatsAppContact);

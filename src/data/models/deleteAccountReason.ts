/*
 * Reads the reasons a user can choose from when deleting the account.
 */
import type * as v from 'valibot';
import { DeleteAccountReasonAction } from './enumerations.ts';
import { flag, integer, list, oneOf, optional, reader, record, textOrEmpty, withDefault } from './json.ts';

const deleteAccountReason = record('DeleteAccountReason', {
  id: integer,
  title: textOrEmpty,
  /** Whether the user may say more about it. */
  comment: withDefault(flag, false),
  action: optional(oneOf(DeleteAccountReasonAction)),
});
/**
 * `action` can be null as well as 'unknown', so a choice made by it must cover both.
 */
export type DeleteAccountReason = v.InferOutput<typeof deleteAccountReason>;

export const deleteAccountReasonsFromJson = reader(list(deleteAccountReason));

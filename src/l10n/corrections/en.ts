/*
 * Replaces a few English texts by key: english.ts lays these entries over the table read from JSON
 * before it freezes the result.
 */
import type { TextTable } from '#l10n/TextTable.ts';

/**
 * An entry here wins over the table's text for the same key, and a key left out keeps the table's.
 * Keep {1} as the place for a value and \n as the line break between the password rules.
 */
export default {
  chooseGalleryTitle: 'Choose vehicle picture',
  greetingWhatsapp:
    'This is the KVX ORANTH Client Relationship Centre. Our specialists are here to assist you with your vehicle and ownership experience.',
  helpNoteMessage:
    '“Please note that all calls to our Customer Relationship Centre are recorded to ensure the highest quality and enhance our training efforts. This also helps us in verifying and clarifying any details from your conversation.”',
  passwordInfoNew:
    'Your password needs:\n- 8 to 16 characters\n- An English upper-case letter (A to Z)\n- An English lower-case letter (a to z)\n- A number (0 to 9)\n- One of these characters: ! @ # $ % ^ & * ( ) - _ + = { } ; : , . < >',
  successDeleteAccountMessage:
    'Your request to delete your {1} account has been submitted. Please allow 3-5 business days for this to be actioned.',
} satisfies Partial<TextTable>;

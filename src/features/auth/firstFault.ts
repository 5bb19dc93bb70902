import type { ValidationResult } from '#frame/forms/validators.ts';
import { text } from '#l10n/texts.ts';

/** What is wrong with a form, in words. One thing is told at a time. */
export interface Fault<Field extends string> {
  readonly field: Field;
  readonly message: string;
}

export type Checks<Form, Field extends string> = Readonly<Record<Field, (form: Form) => ValidationResult>>;

/** Looks at these fields in their order. */
export function firstFault<Form, Field extends string>(
  form: Form,
  checks: Checks<Form, Field>,
  fields: readonly Field[],
): Fault<Field> | null {
  for (const field of fields) {
    const fault = checks[field](form);
    if (fault) return { field, message: text(fault) };
  }
  return null;
}

/** Nobody is told of a fault before he has typed it all, but at once that it is mended: what is left of the one told. */
export const remainingFault = <Form, Field extends string>(
  form: Form,
  checks: Checks<Form, Field>,
  told: Fault<Field> | null,
): Fault<Field> | null => told && firstFault(form, checks, [told.field]);

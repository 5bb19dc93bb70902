/** Some addresses are signed anew in each answer. Then only what comes before the question mark tells pictures apart. */
export const isSamePicture = (one: string | null | undefined, other: string | null | undefined): boolean =>
  withoutSignature(one) === withoutSignature(other);

const withoutSignature = (address: string | null | undefined) =>
  address?.replace(/\?.*(signature|expires)=.*/i, '') ?? null;

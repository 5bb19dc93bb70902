/** Some addresses are signed anew in each answer. Then what comes before the signature tells pictures apart. */
export const isSamePicture = (one: string | null | undefined, other: string | null | undefined): boolean =>
  withoutSignature(one) === withoutSignature(other);

const withoutSignature = (address: string | null | undefined) =>
  address?.replace(/\?(.*&)?[\w-]*(signature|expires)=.*/i, '') ?? null;

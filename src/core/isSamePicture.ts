/** Some addresses are signed anew in each answer. Then only what comes before the question mark tells pictures apart. */
export const isSamePicture = (one: string | null | undefined, other: string | null | undefined): boolean =>
  pictureName(one ?? '') === pictureName(other ?? '');

/** What stays of a picture's address. */
export const pictureName = (address: string): string => address.replace(/\?.*\b(signature|sig|expires)=.*/i, '');

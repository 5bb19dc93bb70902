/** Some addresses are signed anew in each answer. The rest of them tells pictures apart. */
export const isSamePicture = (one: string | null | undefined, other: string | null | undefined): boolean =>
  pictureName(one ?? '') === pictureName(other ?? '');

/** What stays of a picture's address. */
export const pictureName = (address: string): string => address.replace(signature, '');

/** What the stores of Amazon, Google, Alibaba and Microsoft change with each signature. */
const signature =
  /[?&](?:x-(?:amz|goog|oss)-[^=&]+|\w+accesskeyid|security-token|policy|expires|signature|sig|sk?[et])=[^&#]*/gi;

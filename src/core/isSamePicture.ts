/** Some addresses are signed anew in each answer. The rest of them tells pictures apart. */
export const isSamePicture = (one: string | null | undefined, other: string | null | undefined): boolean =>
  pictureName(one ?? '') === pictureName(other ?? '');

/** What stays of a picture's address. */
export const pictureName = (address: string): string =>
  signature.test(address) ? address.replace(changesWithSignature, '') : address;

const signature = /[?&]([\w-]+-)?(sig|signature|expires)=/i;

/** At the stores of Amazon, Google and Microsoft, and at those that follow them. */
const changesWithSignature =
  /[?&](x-(amz|goog)-[\w-]+|\w+accesskeyid|googleaccessid|policy|expires|signature|sig|sk?[et])=[^&#]*/gi;

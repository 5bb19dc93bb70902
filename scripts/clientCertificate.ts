/** How newer tools encrypt (PBES2), and what older ones make the check sum with (SHA-1), which stands at the end. */
const newEncryption = Buffer.from('06092a864886f70d01050d', 'hex');
const oldCheckSum = Buffer.from('06052b0e03021a', 'hex');

/** Phones don't say that they can't read a PKCS#12 file: to their users there is no connection. */
export const isReadOnPhones = (file: Buffer): boolean =>
  !file.includes(newEncryption) && file.subarray(-100).includes(oldCheckSum);

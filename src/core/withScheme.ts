/** People also write an address of the web without "https://", or with a blank before it. */
export function withScheme(address: string): string {
  const written = address.trim();
  return /^[^\s/:?#@]+\.[^\s/:?#@]+(?:[/:?#]|$)/.test(written) ? `https://${written}` : written;
}

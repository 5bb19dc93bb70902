/** People also write an address of the web without "https://", or with a blank before it. "n.a." is none. */
export function withScheme(address: string): string {
  const written = address.trim();
  return /^[^\s/:?#@]+\.[^\s/:?#@.]{2,}\.?(?:[/:?#]|$)/.test(written) ? `https://${written}` : written;
}

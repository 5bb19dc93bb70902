type Value = string | number | boolean | null | undefined;

/** An address with these values behind it. Those that are absent or empty are left out. */
export function joinQueryParameters(address: string, parameters: Readonly<Record<string, Value>>): string {
  const pairs = Object.entries(parameters)
    .filter(([, value]) => value != null && value !== '')
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
  const [place = '', ...fragment] = address.split('#');
  const separator = !pairs.length || /[?&]$/.test(place) ? '' : place.includes('?') ? '&' : '?';
  return [place + separator + pairs.join('&'), ...fragment].join('#');
}

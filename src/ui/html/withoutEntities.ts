/** Names and headlines of the backend may be written as in HTML, some of them twice: "Wheels &amp;amp; tyres". */
export function withoutEntities(written: string): string {
  if (!/&#?\w+;/.test(written)) return written;
  const page = new DOMParser().parseFromString(written.replaceAll('<', '&lt;'), 'text/html');
  const text = page.body.textContent ?? written;
  return text === written ? written : withoutEntities(text);
}

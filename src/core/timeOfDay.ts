/** The minutes since midnight at which a text such as "9:30", "09:30" or "09:30 PM" begins. */
export function minutesOfDay(text: string | null): number | null {
  const [, hours, minutes, half] = text?.match(/^\s*(\d{1,2}):(\d{2})\s*([ap]m)?/i) ?? [];
  if (hours === undefined) return null;
  const hour = half ? (Number(hours) % 12) + (/p/i.test(half) ? 12 : 0) : Number(hours);
  return hour * 60 + Number(minutes);
}

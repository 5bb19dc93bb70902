type Habit = (value: string) => unknown;

const inCapitals: Habit = word => word.charAt(0).toUpperCase() + word.slice(1);
const asNumber: Habit = amount => Number(amount);
const nothing: Habit = () => null;

/** How other systems, and people, fill in what the stand-in has in good order. By key, for what is not empty. */
const habits: Readonly<Record<string, Habit>> = {
  // Numbers are texts, and texts numbers.
  id: String,
  country_id: String,
  year: String,
  quantity: String,
  terms_version: String,
  remaining_grace: String,
  reference_number: reference => Number(reference.replace(/\D/g, '')),
  price: asNumber,
  discounted_price: asNumber,
  // Words have capitals.
  kind: inCapitals,
  status: inCapitals,
  customer_type: inCapitals,
  code: code => code.toUpperCase(),
  phone_code: code => `+${code}`,
  // What nobody has to fill in is missing.
  city: nothing,
  landmark: nothing,
  summary_html: nothing,
  apple_store_url: nothing,
  phone_digits_length: nothing,
  cart_id: nothing,
  // Each answer signs the addresses of its pictures anew.
  phone_image_url: url => `${url}?expires=${++signatures}`,
  image_link: url => `${url}?expires=${++signatures}`,
};

let signatures = 0;

/**
 * An answer as a backend may give it that has grown over the years. It means the same, but for what it leaves out, and
 * lists have empty entries and the first one twice.
 */
export function untidy(answer: unknown): unknown {
  if (Array.isArray(answer)) {
    const items = answer.map(untidy);
    const [first] = items;
    return isRecord(first) && 'id' in first ? [...items, null, first] : items;
  }
  if (!isRecord(answer)) return answer;
  return Object.fromEntries(
    Object.entries(answer).map(([key, value]) => {
      const habit = habits[key];
      const isFilled = typeof value === 'number' || (typeof value === 'string' && value !== '');
      return [key, habit && isFilled ? habit(String(value)) : untidy(value)];
    }),
  );
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

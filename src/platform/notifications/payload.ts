/** The sender's fields as texts: iPhones also give numbers, booleans, and an object of the system's own. */
export const textsOf = (payload: object = {}): Record<string, string> =>
  Object.fromEntries(
    Object.entries(payload)
      .filter(([, value]) => ["string", "number", "boolean"].includes(typeof value))
      .map(([key, value]) => [key, String(value)]),
  );

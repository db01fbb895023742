/** How a persisted value is written as text. Text that it cannot read may throw: it counts as nothing stored. */
export interface Serializer<Value> {
  serialize(value: Value): string;
  deserialize(text: string): Value | null;
}

export const JSONSerializer: Serializer<unknown> = { serialize: JSON.stringify, deserialize: JSON.parse };

export const DateSerializer: Serializer<Date> = {
  serialize: (date) => date.toISOString(),
  deserialize(text) {
    const date = new Date(text);
    return Number.isNaN(date.getTime()) ? null : date;
  },
};

export const SetSerializer: Serializer<Set<string>> = {
  serialize: (set) => JSON.stringify([...set]),
  deserialize: (text) => new Set<string>(JSON.parse(text)),
};

type JsonSchema = {
  type?: string;
  const?: unknown;
  properties?: Record<string, JsonSchema>;
  required?: string[];
  additionalProperties?: boolean;
  items?: JsonSchema;
};

/** Whether a value is what a JSON schema asks for, as far as manifests use the language. */
export function fitsSchema(value: unknown, schema: JsonSchema): boolean {
  const { type, properties = {}, required = [], additionalProperties = true, items } = schema;
  if ("const" in schema && value !== schema.const) return false;
  if (type === "array")
    return Array.isArray(value) && (!items || value.every((one) => fitsSchema(one, items)));
  if (type === "integer") return Number.isInteger(value);
  if (type && type !== "object") return typeof value === type;
  if (typeof value !== "object" || value === null || Array.isArray(value)) return !type;
  return (
    required.every((name) => Object.hasOwn(value, name)) &&
    Object.entries(value).every(([name, part]) =>
      Object.hasOwn(properties, name) ? fitsSchema(part, properties[name] ?? {}) : additionalProperties,
    )
  );
}

/** What producers log can be anything: errors and large numbers, which JSON doesn't know, and records that hold themselves. */
export function readableJson(value: unknown): string {
  const ancestors: object[] = [];
  return (
    JSON.stringify(
      value,
      function (this: object, _key, field: unknown) {
        if (typeof field === "bigint") return String(field);
        if (typeof field !== "object" || field === null) return field;
        while (ancestors.length > 0 && ancestors.at(-1) !== this) ancestors.pop();
        if (ancestors.includes(field)) return "[Circular]";
        const readable = field instanceof Error ? { name: field.name, message: field.message } : field;
        ancestors.push(readable);
        return readable;
      },
      2,
    ) ?? ""
  );
}

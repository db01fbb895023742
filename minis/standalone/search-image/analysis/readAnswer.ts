/** Stands in for a search when the photo shows nothing to buy. */
export const PRODUCT_IDENTIFICATION_ERROR = "unidentified product";

const names = ["query1", "query2", "query3", "query4", "query5", "query6"] as const;

/** The model writes what it likes around this. */
const pattern = new RegExp(
  `"queries":\\s*\\{\\s*${names.map((name) => `"${name}":\\s*"[^"]*"`).join(",\\s*")}\\s*\\}`,
);

/** The searches that the model has written. Fails when it hasn't kept to the form. */
export function extractSearchQueries(output: string | null | undefined): string[] {
  if (!output) return [PRODUCT_IDENTIFICATION_ERROR];
  const [found] = pattern.exec(output) ?? [];
  if (!found) throw new Error("No match found");
  const { queries } = JSON.parse(`{${found}}`) as { queries: Record<string, string> };
  return names.map((name) => queries[name]?.trim() || PRODUCT_IDENTIFICATION_ERROR);
}

export const extractMaskUrl = (answer: { masks?: ({ url?: string } | null)[] | null } | null | undefined) =>
  answer?.masks?.[0]?.url || "";

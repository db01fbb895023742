type Keyed = { readonly [key: string]: string | Keyed | undefined };

/** What a merchant has written, by language. */
export type LocalisedTexts = { readonly [language: string]: Keyed | undefined };

const FALLBACK = "en";

/** By its key, or by its section and key. Nothing for one that is missing or empty. */
export function getLocaleText(
  texts: LocalisedTexts | undefined,
  key: string | [section: string, key: string],
) {
  const [language = FALLBACK] = new Intl.DateTimeFormat().resolvedOptions().locale.split("-");
  const find = (table: Keyed | undefined) =>
    [key]
      .flat()
      .reduce<Keyed[string]>((found, name) => (typeof found === "object" ? found[name] : undefined), table);
  const text = find(texts?.[language]) || find(texts?.[FALLBACK]);
  return typeof text === "string" && text ? text : undefined;
}

/** Fills in what stands in two braces. Names that nobody knows stay as they are. */
export const replaceCustomText = (template: string, values: { readonly [name: string]: string | number }) =>
  template.replace(/{{\s*(\w+)\s*}}/g, (written, name) =>
    Object.hasOwn(values, name) ? String(values[name]) : written,
  );

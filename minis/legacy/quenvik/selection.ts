import type { BundleSelectorItem } from "@app/minis-legacy-sdk/blocks";

/** JSON as a text. */
type Metafield = { value: string } | null;

export interface ExtensionData {
  product?: {
    variantOptions?: Metafield;
    /** How the parts of the bundle belong together. */
    variantOptionsV2?: Metafield;
  } | null;
}

interface OptionDefinition {
  optionName: string;
  /** With commas between them, as the next one. */
  optionValues: string;
  /** How many there are of each value. */
  optionInventories?: string;
}

export interface Bundle {
  items: BundleSelectorItem[];
  /** What stands between the chosen values, in the text that the partner reads. */
  separators: string[];
}

const WITHIN_GROUP = " ++ ";
const BETWEEN_GROUPS = " <> ";

export const getSeparators = (groups: readonly (readonly unknown[])[]) =>
  groups.flatMap((group) =>
    group.map((_, index) => (index < group.length - 1 ? WITHIN_GROUP : BETWEEN_GROUPS)),
  );

/** What the product is made of. Nothing for one that is no bundle, or that the partner's settings spoil. */
export function readBundle({ product }: ExtensionData): Bundle | undefined {
  if (!product?.variantOptions) return undefined;
  try {
    const { variantOptions, variantOptionsV2 } = product;
    return {
      items: firstListIn<OptionDefinition>(variantOptions).map(toItem),
      separators: variantOptionsV2 ? getSeparators(firstListIn<unknown[]>(variantOptionsV2)) : [],
    };
  } catch {
    // The page sells the product all the same.
    return undefined;
  }
}

function firstListIn<Entry>({ value }: NonNullable<Metafield>) {
  const [list] = Object.values(JSON.parse(value));
  if (!Array.isArray(list)) throw new TypeError("There is no list");
  return list as Entry[];
}

function toItem({ optionName, optionValues, optionInventories }: OptionDefinition): BundleSelectorItem {
  const stocks = optionInventories?.split(",") ?? [];
  return {
    title: optionName,
    options: optionValues.split(",").map((text, index) => {
      const value = text.trim();
      // Without a number nobody counts them.
      const isSoldOut = Number.parseInt(stocks[index] ?? "", 10) < 1;
      return {
        title: value,
        value,
        availability: isSoldOut ? "SoldOut" : "Available",
        selected: false,
      };
    }),
  };
}

/** The choice as the cart's line carries it: each part for people, then all of them for the partner. */
export function lineItemAttributesOf({ items, separators }: Bundle) {
  const chosen = items.map(({ title, options }) => ({
    key: title,
    value: options.find(({ selected }) => selected)?.value ?? "",
  }));
  const joined = chosen.reduce(
    (text, { value }, index) =>
      index === 0 ? value : text + (separators[index - 1] ?? BETWEEN_GROUPS) + value,
    "",
  );
  return [...chosen, { key: "_bundle_selection", value: joined }];
}

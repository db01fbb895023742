import type { StorefrontProductVariant, StorefrontProductVariantOption } from "@app/schema";
import { faker } from "./generator";
import { SAMPLE_THUMBHASH } from "./images";
import type { Sample } from "./Sample";

const DEFAULT_AMOUNT = 5;

/** `values` are the values themselves, or how many to make up. */
export function generateOption(name = "Size", values?: string[] | number) {
  const isCount = typeof values === "number" && !Number.isNaN(values);
  return {
    __typename: "StorefrontProductVariantOption",
    name,
    values: isCount
      ? Array.from({ length: values }, () => faker.word.sample())
      : Array.isArray(values)
        ? values
        : ["S", "M"],
  } satisfies Sample<StorefrontProductVariantOption>;
}

interface VariantsOptions {
  /** The option that sets the variants apart. */
  options?: { name: string; values: string[] };
  /** How many, when the option doesn't tell. */
  amount?: number;
}

/** Variants of one option that have all but their title in common, their ids included. */
export function generateVariantsWithOptions({ options, amount }: VariantsOptions) {
  const option = options?.values.length
    ? options
    : generateOption(faker.word.sample(), amount || DEFAULT_AMOUNT);
  return option.values.map((value) => {
    const title = value || faker.word.sample();
    return {
      __typename: "StorefrontProductVariant",
      id: "gid",
      title,
      quantityAvailable: 100,
      availableForSale: true,
      requiresShipping: true,
      variantImage: {
        __typename: "StorefrontVariantImage",
        id: "git",
        image: {
          __typename: "Image",
          url: "url",
          height: 960,
          width: 1200,
          altText: "alt text",
          sensitive: false,
          thumbhash: SAMPLE_THUMBHASH,
        },
      },
      selectedOptions: [
        {
          __typename: "StorefrontProductVariantSelectedOption",
          name: option.name || faker.word.sample(),
          value: title,
        },
      ],
      compareAtPrice: null,
      price: { __typename: "MoneyV2", amount: "123.0", currencyCode: "USD" },
    } satisfies Sample<StorefrontProductVariant, "requiresShipping">;
  });
}

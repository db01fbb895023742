import type {
  DiscoveryProduct,
  StorefrontProductVariant,
  StorefrontProductVariantOption,
  StorefrontProductVariantSelectedOption,
  StorefrontVariantImage,
} from "@app/schema";
import { faker, randomInteger, randomPicture, randomWords } from "./generator";
import { createMoneyV2Response } from "./money";
import { createPartialProduct } from "./partialProducts";
import { createMediaImageSource } from "./productMedia";
import type { Sample } from "./Sample";

const MOST_OPTIONS = 3;

type SampleVariant = Sample<StorefrontProductVariant, "requiresShipping">;

export const createConnection = <Name extends string, Node>(__typename: Name, nodes: Node[] = []) => ({
  __typename,
  nodes,
  pageInfo: { __typename: "PageInfo" as const, hasNextPage: false },
});

export const createStorefrontVariantImage = () =>
  ({
    __typename: "StorefrontVariantImage",
    id: faker.string.uuid(),
    image: createMediaImageSource({ url: randomPicture() }),
  }) satisfies Sample<StorefrontVariantImage>;

export const createVariantOption = ({
  name = faker.word.sample(),
  value = faker.word.sample(),
}: Sample<StorefrontProductVariantSelectedOption> = {}) =>
  ({
    __typename: "StorefrontProductVariantSelectedOption",
    name,
    value,
  }) satisfies Sample<StorefrontProductVariantSelectedOption>;

export const createProductVariantOptionSet = ({ name }: { name: string }) =>
  ({
    __typename: "StorefrontProductVariantOption",
    name,
    values: faker.helpers.uniqueArray(() => faker.word.sample(), 3),
  }) satisfies Sample<StorefrontProductVariantOption>;

export const createBundledBy = (variants: SampleVariant[]) =>
  createConnection("StorefrontProductVariantConnection", variants);

/** One of each; without any, the variant is no set. */
export const createBundleComponents = (variants: SampleVariant[] = []) =>
  createConnection(
    "ProductVariantBundleComponentConnection",
    variants.map((productVariant) => ({
      __typename: "ProductVariantBundleComponent" as const,
      quantity: 1,
      productVariant,
    })),
  );

const createSellingPlanAllocations = () => ({
  __typename: "SellingPlanAllocationConnection" as const,
  nodes: [],
});

/** As the product's page holds it. */
export const createProductVariant = ({
  // The page tells variants apart by the number in their ids.
  id = randomInteger(),
  title = randomWords(),
  price = createMoneyV2Response(),
  variantImage = createStorefrontVariantImage(),
  compareAtPrice,
  selectedOptions = [createVariantOption(), createVariantOption()],
  requiresShipping = true,
  availableForSale = true,
  quantityAvailable = 1,
  stockStatuses = [],
  bundledBy = createBundledBy([]),
  bundleComponents = createBundleComponents(),
  sellingPlanAllocations = createSellingPlanAllocations(),
}: SampleVariant = {}): SampleVariant => ({
  id,
  title,
  price,
  variantImage,
  compareAtPrice,
  selectedOptions,
  requiresShipping,
  availableForSale,
  quantityAvailable,
  stockStatuses,
  bundledBy,
  bundleComponents,
  sellingPlanAllocations,
});

const toServerMoney = (money: SampleVariant["price"]) => ({
  __typename: "MoneyV2" as const,
  ...money,
  amount: money?.amount || "0",
  currencyCode: money?.currencyCode || "CAD",
});

/** The variant as the server answers it. */
export const createStorefrontProductVariant = (variant = createProductVariant()) =>
  ({
    __typename: "StorefrontProductVariant",
    ...variant,
    stockStatuses: variant.stockStatuses ?? [],
    price: toServerMoney(variant.price),
    compareAtPrice: toServerMoney(variant.compareAtPrice),
    requiresShipping: variant.requiresShipping || false,
    selectedOptions: variant.selectedOptions?.map((option) => ({
      __typename: "StorefrontProductVariantSelectedOption" as const,
      ...option,
    })),
    bundledBy: createConnection("StorefrontProductVariantConnection"),
    bundleComponents: createConnection("ProductVariantBundleComponentConnection"),
    sellingPlanAllocations: {
      __typename: "SellingPlanAllocationConnection",
      nodes: variant.sellingPlanAllocations?.nodes ?? [],
    },
  }) satisfies SampleVariant;

/** A part of a set, with the product that it is sold as alone. */
export function createStorefrontProductVariantBundleComponent({
  product = createPartialProduct(),
  ...options
}: Omit<SampleVariant, "product"> & { product?: Sample<DiscoveryProduct> | null }) {
  const { bundledBy, bundleComponents, ...variant } = createProductVariant(options);
  return { __typename: "StorefrontProductVariant", ...variant, product } satisfies SampleVariant;
}

const combinationsOf = <Item>(lists: Item[][]) =>
  lists.reduce<Item[][]>(
    (combinations, list) => combinations.flatMap((each) => list.map((item) => [...each, item])),
    [[]],
  );

type OptionSet = Sample<StorefrontProductVariantOption> & { name: string };

/** A variant for each combination; the last option's values change fastest. The page knows no more than three options. */
export function createVariantsFromOptionPermutations(
  options: OptionSet[],
  firstVariantOverrides?: SampleVariant,
) {
  const choices = options.map(({ name, values = [] }) => values.map((value) => ({ name, value })));
  const isPossible = options.length > 0 && options.length <= MOST_OPTIONS;
  const variants = (isPossible ? combinationsOf(choices) : []).map((combination) =>
    createProductVariant({ selectedOptions: combination.map(createVariantOption) }),
  );
  if (firstVariantOverrides) variants[0] = { ...variants[0], ...firstVariantOverrides };
  return variants;
}

interface VariantsAndOptions {
  numOptionTypes?: number;
  firstVariantOverrides?: SampleVariant;
}

export function createVariantsAndOptions({
  numOptionTypes = 2,
  firstVariantOverrides,
}: VariantsAndOptions = {}) {
  const options = Array.from({ length: Math.min(MOST_OPTIONS, numOptionTypes) }, (_, index) =>
    createProductVariantOptionSet({ name: `${index}.${faker.word.sample()}` }),
  );
  const variants = createVariantsFromOptionPermutations(options, firstVariantOverrides);
  const paths = combinationsOf(options.map(({ values }) => [...values.keys()]));
  return {
    options,
    initialVariant: variants[0],
    variants,
    // Without it the page offers no choice.
    encodedVariantExistence: paths.map((path) => path.join(":")).join(" "),
  };
}

// A product as its own page shows it.
import { stockOf } from "../carts.mts";
import { dropOf, registerForDrop } from "../drops.mts";
import { ordersOf } from "../orders.mts";
import { reviewsOfProduct } from "../reviews.mts";
import { bundleComponentsOf, bundlesWith } from "../samples/bundles.mts";
import { productById, type SampleProduct, type SampleVariant, variantById } from "../samples/catalogue.mts";
import { hexOf, rgbOf } from "../samples/colors.mts";
import {
  descriptionHtmlOf,
  discountsOf,
  mediaOf,
  offersOf,
  sellingPlansOf,
  specialProducts,
} from "../samples/productPages.mts";
import type { Answers } from "../schema.mts";
import { rememberView } from "../viewedProducts.mts";

const COLOR_HUES: Record<string, number> = { Sand: 38, Ink: 226, Moss: 96 };

export const valuesOf = ({ variants }: SampleProduct, name: string) => [
  ...new Set(
    variants.flatMap((each) => each.selectedOptions.filter((it) => it.name === name).map((it) => it.value)),
  ),
];
export const optionNames = ({ variants }: SampleProduct) => [
  ...new Set(variants.flatMap(({ selectedOptions }) => selectedOptions.map(({ name }) => name))),
];

const answers: Answers = {
  Query: {
    storefrontProduct: (
      _,
      { productInput }: { productInput: { productId: string } },
      { user },
      { operation },
    ) => {
      const product = productById(productInput.productId);
      // Whoever shows a product in a mini asks for its store alone.
      if (product && operation.name?.value !== "MinisProductStore") rememberView(user, product);
      return product ?? null;
    },
    discoveryProductVariant: (_, { variantId }: { variantId: string }) => variantById(variantId) ?? null,
    productDrop: (_, { id }: { id: string }, context) => dropOf(id, context),
  },
  Mutation: {
    productDropRegister: (
      _,
      { id, registrationToken }: { id: string; registrationToken?: string | null },
      context,
    ) => {
      const code = registerForDrop(id, context.user, registrationToken);
      const userErrors = code
        ? [{ code, message: "You can’t register for this drop now.", field: null }]
        : [];
      return { productDrop: dropOf(id, context), userErrors };
    },
  },
  StorefrontProduct: {
    descriptionHtml: descriptionHtmlOf,
    onlineStoreUrl: ({ store, handle }: SampleProduct, _, { origin }) =>
      `${origin}/shops/${store.handle}/products/${handle}`,
    shareUrl: ({ store, handle }: SampleProduct) => `https://${store.handle}.example/products/${handle}`,
    availableForSale: ({ variants }: SampleProduct) =>
      variants.some(({ availableForSale }) => availableForSale),
    referral: ({ id }: SampleProduct) => Boolean(specialProducts[id]?.isReferral),
    reze: ({ store }: SampleProduct) => store,
    media: (product: SampleProduct) => ({ nodes: mediaOf(product) }),
    options: (product: SampleProduct) =>
      optionNames(product).map((name) => ({
        name,
        values: valuesOf(product, name),
        swatches:
          name === "Color"
            ? valuesOf(product, name).map((value) => ({
                value,
                color: hexOf(rgbOf(COLOR_HUES[value] ?? 0, 0.35, 0.5)),
                image: null,
              }))
            : [],
      })),
    encodedVariantExistence: (product: SampleProduct) => {
      const names = optionNames(product);
      if (!names.length) return null;
      const pathOf = (variant: SampleVariant) =>
        names
          .map((name) => {
            const chosen = variant.selectedOptions.find((option) => option.name === name)?.value ?? "";
            return valuesOf(product, name).indexOf(chosen);
          })
          .join(":");
      return product.variants.map(pathOf).join(" ");
    },
    variants: ({ variants }: SampleProduct, { first = 250 }: { first?: number }) => ({
      nodes: variants.slice(0, first),
    }),
    variantBySelectedOptions: (
      { variants }: SampleProduct,
      { selectedOptions }: { selectedOptions: { name: string; value: string }[] },
    ) =>
      variants.find((variant) =>
        variant.selectedOptions.every((own) =>
          selectedOptions.some(({ name, value }) => name === own.name && value === own.value),
        ),
      ) ?? null,
    requiresSellingPlan: ({ id }: SampleProduct) => specialProducts[id]?.sellingPlans === "required",
    quantityLimits: ({ id, variants }: SampleProduct, _, { user }) => {
      const maximumPerUser = specialProducts[id]?.maximumPerUser;
      if (!maximumPerUser) return null;
      const bought = ordersOf(user)
        .flatMap(({ isUnlisted, lines }) => (isUnlisted ? [] : lines))
        .filter(({ variantId }) => variants.some((variant) => variant.id === variantId))
        .reduce((sum, { quantity }) => sum + quantity, 0);
      return { maximumPerUser, remaining: Math.max(maximumPerUser - bought, 0) };
    },
    offers: offersOf,
    discounts: discountsOf,
    reviewAnalytics: (product: SampleProduct) => {
      const { rating, reviewCount } = product;
      const share = (part: number) => Math.round(reviewCount * part);
      return {
        averageRating: rating,
        totalRatings: reviewCount,
        totalReviews: reviewsOfProduct(product).length,
        totals: {
          fiveStars: share(0.7),
          fourStars: share(0.18),
          threeStars: share(0.07),
          twoStars: share(0.03),
          oneStar: share(0.02),
        },
      };
    },
    productDrop: ({ id }: SampleProduct, _, context) => dropOf(id, context),
  },
  StorefrontProductVariant: {
    quantityAvailable: (variant: SampleVariant) => stockOf(variant),
    stockStatuses: ({ id }: SampleVariant) =>
      specialProducts[variantById(id)?.product.id ?? ""]?.stock ? ["LOW_STOCK"] : [],
    sellingPlanAllocations: ({ id }: SampleVariant) => {
      const product = variantById(id)?.product;
      return { nodes: product ? sellingPlansOf(product) : [] };
    },
    bundleComponents: (variant: SampleVariant) => ({ nodes: bundleComponentsOf(variant) }),
    bundledBy: (variant: SampleVariant) => ({ nodes: bundlesWith(variant) }),
  },
  StorefrontModel3dSource: { url: ({ url }, _, { origin }) => origin + url },
  StorefrontVideoSource: { url: ({ url }, _, { origin }) => origin + url },
};
export default answers;

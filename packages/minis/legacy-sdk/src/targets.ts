// Where minis can draw blocks into the app's own pages. Server and minis know these places by the same ids. The pages
// import this file alone, so it imports nothing.

export const PRODUCT_PAGE_MINIS_UI_EXTENSION_TARGETS = [
  "tovo.product.variants.render-before",
  "tovo.product.policies.render-after",
  "tovo.product.block.render",
] as const;

export const STORE_PAGE_MINIS_UI_EXTENSION_TARGETS = ["tovo.store.block.render"] as const;

export const ORDER_PAGE_MINIS_UI_EXTENSION_TARGETS = [
  "tovo.order-confirmation-page.order-details.render-after",
  "tovo.order-management.order-details.render-after",
  "tovo.order-management.visit-reze.render-after",
] as const;

/** By what a block is asked for: the id of a product, an order or a store. */
export const SCHEMAS_TO_EXTENSION_TARGETS = {
  product: PRODUCT_PAGE_MINIS_UI_EXTENSION_TARGETS,
  order: ORDER_PAGE_MINIS_UI_EXTENSION_TARGETS,
  reze: STORE_PAGE_MINIS_UI_EXTENSION_TARGETS,
} as const;

type Targets = typeof SCHEMAS_TO_EXTENSION_TARGETS;
export type ExtensionTarget = Targets[keyof Targets][number];

/** The ids by themselves, for minis that know them so. */
export const ExtensionTarget = Object.fromEntries(
  [
    ...PRODUCT_PAGE_MINIS_UI_EXTENSION_TARGETS,
    ...STORE_PAGE_MINIS_UI_EXTENSION_TARGETS,
    ...ORDER_PAGE_MINIS_UI_EXTENSION_TARGETS,
  ].map((target) => [target, target]),
) as { readonly [Id in ExtensionTarget]: Id };

/** Whether a block stands in a store's page. */
export const isStoreExtensionTarget = (target: ExtensionTarget | undefined) =>
  target?.startsWith("tovo.store.");

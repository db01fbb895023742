/** The parameters of a route to a store's products that filter them. */
export const filtersStateParams = [
  "query",
  "inStock",
  "buyAgain",
  "sortBy",
  "gender",
  "onSale",
  "collection",
  "category",
  "favorites",
  "price",
  "shipsTo",
  "colors",
  "network",
  "sizes",
  "selectedAddressId",
  "extraSavings",
] as const;

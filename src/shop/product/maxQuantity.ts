interface Stock {
  quantityAvailable?: number | null;
  availableForSale?: boolean | null;
}

/** How many of a variant can be bought at once. Stores also sell what they don't count, and what is yet to come. */
export const determineMaxQuantity = ({ quantityAvailable, availableForSale }: Stock): number | undefined =>
  availableForSale && quantityAvailable && quantityAvailable > 0 ? quantityAvailable : undefined;

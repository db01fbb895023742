/** What the running shopping event, such as a sale week, shows on other screens. */
export interface ShoppingEvent {
  handle: string;
  endDate?: string | null;
  discovery?: {
    topBannerEnabled?: boolean | null;
    topBannerOnExploreAndCategoryPagesEnabled?: boolean | null;
    backgroundAnimationEnabled?: boolean | null;
  } | null;
}

interface CurrentShoppingEvent {
  shoppingEvent: ShoppingEvent | undefined;
  fetchShoppingEvent: () => Promise<void>;
}

const none: CurrentShoppingEvent = { shoppingEvent: undefined, fetchShoppingEvent: async () => undefined };

// TODO(shopping events): there is never one.
export const useShoppingEvent = () => none;

import type { SearchTargetType } from "@/core/currentPage/context";
import { PageType } from "@/core/currentPage/pageType";

// Sizes of both tab bars, the cart button and the search input, in points.
export const TAB_ITEM_WIDTH = 52;
export const TAB_ITEM_COLLAPSED_WIDTH = 44;
export const TAB_ITEM_HEIGHT = 44;
/** Of the round cart button, and of the search button in an expanded bar. */
export const FLOATING_TAB_ITEM_WIDTH = 56;
export const FLOATING_TAB_ITEM_HEIGHT = 56;
export const TAB_ITEM_MARGIN_VERTICAL = 6;
export const TAB_ITEM_MARGIN_HORIZONTAL = 6;
export const FLOATING_BOTTOM_TAB_BAR_BOTTOM_MARGIN = 44;
export const FLOATING_BOTTOM_TAB_BAR_DISTANCE_FROM_BOTTOM = 8;

// The dynamic bar's progress between its two shapes.
export const ANIMATION_STATE_COLLAPSED = 0;
export const ANIMATION_STATE_MIDPOINT = 50;
export const ANIMATION_STATE_EXPANDED = 100;
export const COLLAPSED_SCALE = 0.95;
export const EXPANDED_SCALE = 1;
export const COLLAPSE_SPRING_CONFIG = { stiffness: 300, damping: 20, overshootClamping: true };
export const EXPAND_SPRING_CONFIG = { stiffness: 350, damping: 32 };
export const ENABLE_COLLAPSE_ON_SCROLL: boolean = false;
/** How far a list scrolls in one direction before the bar changes its shape. */
export const SCROLL_THRESHOLD_TO_START_COLLAPSE = 100;

// Layers, the higher above the lower.
export const TYPEAHEAD_CONTENT_Z_INDEX = 2;
export const TABS_Z_INDEX = 3;
export const GRADIENT_Z_INDEX = 4;
export const BACK_BUTTON_Z_INDEX = 4;
export const TYPEAHEAD_INPUT_SCRIM_Z_INDEX = 4;
export const TYPEAHEAD_INPUT_Z_INDEX = 5;
export const TYPEAHEAD_CLOSE_BUTTON_Z_INDEX = 10;

/** Pages that show the dynamic bar collapsed. */
export const COLLAPSED_TABBAR_PAGE_TYPES: readonly PageType[] = [
  PageType.Agent,
  PageType.DiscoverySearchScreen,
  PageType.Store,
  PageType.Product,
  PageType.CollectionDetails,
  PageType.BoostedShops,
  PageType.ProductListing,
  PageType.OrderHistoryV2,
];

/** What the search entry searches while its input lies on a scrim. */
export const PAGE_CONTEXT_TYPES_WITH_SCRIM_BEHAVIOUR: readonly SearchTargetType[] = [
  "agent_search",
  "product_details",
  "order_details",
];

/** Of the shopping agent's message, shown above the input. */
export const CONTEXT_ITEM_TYPES_TO_RENDER: readonly string[] = ["product", "order", "image"];

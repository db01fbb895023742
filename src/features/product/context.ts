import type { RecommendationContext } from "@app/schema";
import { type ReadonlySignal, type Signal, signal } from "@preact/signals-react";
import { createContext, useContext } from "react";
import { type SharedValue, useSharedValue } from "react-native-reanimated";
import type { PageType } from "@/core/currentPage/pageType";
import type { NormalizedIncentive } from "@/features/feed/types";
import type { StorefrontWebViewParams } from "@/shop/storefront/useNavigateToStorefrontWebview";
import type { OptionsTree, SelectedOption } from "./data/optionsTree";
import type { PartialProduct } from "./data/partialProduct";
import type {
  ProductDetailsQuery,
  ProductReviewNumbersFragment,
  ProductVariantFragment,
} from "./data/product.generated";
import type { MediaImage, ShownMediaItem } from "./media/mediaItems";
import type { ProductShippingFactsQuery, ShippingFactsFragment } from "./shipping/shippingFacts.generated";

export interface LineItemAttribute {
  key: string;
  value: string;
}

/** What the route "Product.Details" takes. */
export interface ProductPageParams {
  productId: string;
  /** Default: the variant that the product page chooses. */
  variantId?: string;
  /** Of the store. */
  brokerId?: string;
  /** The product on the store's own website. */
  webUrl?: string;
  productTitle?: string;
  rezeName?: string;
  /** Where the user comes from. */
  referralPageType?: PageType | null;
  referralPageValue?: string;
  referralSectionName?: string;
  referralSectionRecommendationContext?: RecommendationContext | null;
  /** The page was opened from a place that belongs to the merchant. */
  fromMerchantOwnedSurface?: boolean;
  /** Of a link to a drop. */
  dropRegistrationToken?: string;
  /** To be applied at the checkout. */
  discountCode?: string;
  /** Of the line that a purchase makes. */
  attributes?: readonly LineItemAttribute[];
  /** Whom a purchase is owed to, such as a mini. */
  attribution?: unknown;
  adToken?: string;
  /** A link from outside finds its page there already. */
  animation?: "none";
  /** The only variants that may be chosen. */
  includedVariantIds?: readonly string[];
}

type StorefrontProduct = NonNullable<ProductDetailsQuery["storefrontProduct"]>;

export interface LoadedProduct extends Omit<StorefrontProduct, "variants"> {
  variants: readonly ProductVariantFragment[];
  /** The one to show first. */
  initialVariant: ProductVariantFragment;
}

export interface QuantityLimits {
  maximumPerUser?: number | null;
  remaining?: number | null;
}

/** The state of one product page. A section draws again only for the signals that it reads. */
export interface ProductDetails {
  product: ReadonlySignal<LoadedProduct | undefined>;
  /** What is known of the product before it has loaded. */
  partialProduct: ReadonlySignal<PartialProduct | undefined>;
  storefrontProductLoading: ReadonlySignal<boolean>;
  storefrontProductError: ReadonlySignal<unknown>;
  reze: ReadonlySignal<StorefrontProduct["reze"] | undefined>;
  /** Until the product has loaded, the few numbers that its card had. */
  reviews: ReadonlySignal<Partial<ProductReviewNumbersFragment> | undefined>;
  productDiscount: ReadonlySignal<NonNullable<StorefrontProduct["discounts"]>[number] | undefined>;
  /** Of the store; null when it gives none. */
  incentive: ReadonlySignal<NormalizedIncentive | null | undefined>;
  /** There is something to use on the page. */
  interactive: ReadonlySignal<boolean>;
  /** What lies far below waits until the page stands. */
  nonCriticalProductDetailsDeferred: ReadonlySignal<boolean>;
  /** The recommendations wait until the user comes near them. */
  feedDeferred: Signal<boolean>;
  showFullScreenSpinner: Signal<boolean>;

  variants: ReadonlySignal<readonly ProductVariantFragment[]>;
  /** What the page shows and sells: the last choice that exists and has loaded. */
  selectedVariant: ReadonlySignal<ProductVariantFragment | undefined>;
  /** What the user has chosen, also while its variant is on its way or when nobody makes it. */
  chosenOptions: ReadonlySignal<readonly SelectedOption[]>;
  /** Nobody makes it. */
  isChoiceUnavailable: ReadonlySignal<boolean>;
  showingInitialVariant: ReadonlySignal<boolean>;
  /** Absent for a product whose variants can't be told apart by their options. */
  optionsTree: ReadonlySignal<OptionsTree | undefined>;
  loadingIndividualVariant: ReadonlySignal<boolean>;
  showVariantPicker: ReadonlySignal<boolean>;
  /** A drop's steps stand in the place of buying. */
  showDropSection: ReadonlySignal<boolean>;
  isFavorite: ReadonlySignal<boolean>;

  quantity: Signal<number>;
  quantityLimits: ReadonlySignal<QuantityLimits>;
  /** What the line of a purchase carries besides: what the page was opened with, then what each mini adds. */
  lineItemAttributes: ReadonlySignal<readonly LineItemAttribute[]>;
  /** Minis can switch them off. */
  buyButtonsEnabled: Signal<boolean>;
  /** Subscriptions are sold in the store's own web shop. */
  optedOutOfNativeSubscriptions: ReadonlySignal<boolean>;
  showStorefrontLink: ReadonlySignal<boolean>;
  storefrontWebViewParams: ReadonlySignal<StorefrontWebViewParams | undefined>;
  webviewNavigationId: ReadonlySignal<string>;
  /** The store's own page has opened in place of this one. */
  webViewRendered: ReadonlySignal<boolean>;

  media: ReadonlySignal<readonly ShownMediaItem[]>;
  modelSource: ReadonlySignal<{ glb: string; usdz: string } | null>;
  /** The picture that stood before the product had loaded. */
  partialImageShown: ReadonlySignal<MediaImage | undefined>;
  /** Height over width of the carousel. */
  maxImageAspectRatio: ReadonlySignal<number>;

  /** How the chosen variant comes to the user's address. */
  shippingData: ReadonlySignal<ShippingFactsFragment | undefined>;
  shippingLoading: ReadonlySignal<boolean>;
  shippingError: ReadonlySignal<unknown>;
  deliveryPromiseSettings: ReadonlySignal<
    NonNullable<ProductShippingFactsQuery["deliveryPromiseSettings"]> | undefined
  >;

  route: ReadonlySignal<{ key?: string; params?: ProductPageParams }>;
  /** They stay the same for the life of the page. */
  actions: {
    refetchStorefrontProduct: () => Promise<void>;
    refetchProductQuantityLimitRemaining: () => Promise<void>;
    setSelectedVariant: (variant: ProductVariantFragment) => void;
    getVariantById: (id: string) => ProductVariantFragment | undefined;
    /**
     * Looks the variant up and selects it, unless the user has chosen another one since. A combination that nobody
     * makes stays chosen and can't be bought. Never rejects.
     */
    setAndFetchVariantByOptions: (options: readonly SelectedOption[]) => Promise<void>;
    /** Asks for the variant anew after the user's address has changed. Never rejects. */
    handleAddressChange: () => Promise<void>;
    navigateToStorefrontWebview: () => void;
    /** Takes the place of what this mini has added before. */
    setMiniLineItemAttributes: (mini: { handle: string }, attributes: readonly LineItemAttribute[]) => void;
  };
}

const nothing = () => undefined;
const nothingLater = async () => undefined;

const DEFAULT_PRODUCT_DETAILS: ProductDetails = {
  product: signal(undefined),
  partialProduct: signal(undefined),
  storefrontProductLoading: signal(false),
  storefrontProductError: signal(undefined),
  reze: signal(undefined),
  reviews: signal(undefined),
  productDiscount: signal(undefined),
  incentive: signal(undefined),
  interactive: signal(false),
  nonCriticalProductDetailsDeferred: signal(true),
  feedDeferred: signal(false),
  showFullScreenSpinner: signal(false),
  variants: signal([]),
  selectedVariant: signal(undefined),
  chosenOptions: signal([]),
  isChoiceUnavailable: signal(false),
  showingInitialVariant: signal(true),
  optionsTree: signal(undefined),
  loadingIndividualVariant: signal(false),
  showVariantPicker: signal(false),
  showDropSection: signal(false),
  isFavorite: signal(false),
  quantity: signal(1),
  quantityLimits: signal({}),
  lineItemAttributes: signal([]),
  buyButtonsEnabled: signal(true),
  optedOutOfNativeSubscriptions: signal(false),
  showStorefrontLink: signal(false),
  storefrontWebViewParams: signal(undefined),
  webviewNavigationId: signal(""),
  webViewRendered: signal(false),
  media: signal([]),
  modelSource: signal(null),
  partialImageShown: signal(undefined),
  maxImageAspectRatio: signal(0),
  shippingData: signal(undefined),
  shippingLoading: signal(false),
  shippingError: signal(undefined),
  deliveryPromiseSettings: signal(undefined),
  route: signal({}),
  actions: {
    refetchStorefrontProduct: nothingLater,
    refetchProductQuantityLimitRemaining: nothingLater,
    setSelectedVariant: nothing,
    getVariantById: nothing,
    setAndFetchVariantByOptions: nothingLater,
    handleAddressChange: nothingLater,
    navigateToStorefrontWebview: nothing,
    setMiniLineItemAttributes: nothing,
  },
};

export const ProductDetailsContext = createContext(DEFAULT_PRODUCT_DETAILS);

/**
 * The product page around the caller. Sheets are drawn above all screens and so outside of it: give them what they
 * need from here by closure.
 */
export const useProductDetails = () => useContext(ProductDetailsContext);

/** From 0 to 1: how far a drop's steps have shrunk the pictures above them. */
export const useDropMediaShrinkSharedValue = (): { dropMediaShrinkValue: SharedValue<number> } => ({
  dropMediaShrinkValue: useSharedValue(0),
});

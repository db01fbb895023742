// What the feed's views draw: the server's records (`serverTypes.ts`), prepared once for each answer.
import type { MoneyV2 } from "@/core/money";
import type { BadgeVariant } from "@/shared/components/badge/badgeVariant";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import type { ColorToken, SpacingToken } from "@/shared/components/theme/theme";
import type {
  AdMetadata,
  ContentNodeKind,
  MediaSource,
  PageInfo,
  Reze,
  SectionAction,
  SectionFooter,
  SectionHeader,
  ServerContentNode,
  ServerSectionFields,
  TovoCashIncentive,
} from "./serverTypes";
import type { CardSize } from "./sizes/cardSize";

// Sections

interface SectionFields extends ServerSectionFields {
  /** The section's index in the feed. */
  yPos: number;
  /** The section's first row in the feed. */
  absoluteYPos: number;
  /** It is one row of an expandable grid, and shares its `id` with the other rows. */
  virtual: boolean;
  /** Absent on all but the first row of an expandable grid, which reports for them all. */
  trackingId?: string;
  /** The section after it belongs to it and follows closely. */
  grouped: boolean;
  /** In points. */
  cardWidth: number;
  header?: SectionHeader;
  footer?: SectionFooter;
  action?: SectionAction;
  centered: boolean;
  /** It is framed as a card. */
  elevated: boolean;
  withDividerLine: boolean;
  hasDarkTheme: boolean;
  backgroundVideo?: BackgroundVideo;
  backgroundImage?: BackgroundImage;
  /** The part of the screen that it fills. Absent with very large text, which needs room to grow. */
  height?: "HALF" | "FULL";
}

export type BackgroundVideo = MediaSource<"Video">;
export type BackgroundImage = MediaSource<"Image"> & {
  /** The decoded thumbhash. */
  thumbhashDataURL?: string;
};

interface Items {
  /** `nodes` is absent when the server sent no list. */
  items: { nodes?: ContentNode[]; pageInfo?: PageInfo | null };
}

interface Sections {
  /** A grid. */
  ListSection: Items & { itemsPerRow?: number | null };
  /** Cards side by side. A fraction of cards in view shows that there are more. */
  ShelfSection: Items & { itemsInView?: number | null };
  RezeVideoSection: Items;
  SingleSection: { item?: ContentNode };
}

type SectionKind = keyof Sections;
/** One row of the feed's list. `FeedSection<"ShelfSection">` is a section of one kind. */
export type FeedSection<Kind extends SectionKind = SectionKind> = {
  [Key in Kind]: { __typename: Key } & SectionFields & Sections[Key];
}[Kind];

// Cards

export interface NodePosition {
  /** The column, or in a shelf the place. */
  xPos: number;
  /** The row in the section and those it is grouped with. */
  yPos: number;
  /** The row in the feed. */
  absoluteYPos: number;
}

interface ProductCardNode {
  product: ProductModel;
  showRezeName: boolean;
  showTitle: boolean;
  showReviews: boolean;
  showPrice: boolean;
  showLastPurchasedDate: boolean;
  reviewStarsFillColor?: ColorToken;
}

/** What the feed adds to a server card, or puts in a field's place. */
interface PreparedFields {
  ProductCard: ProductCardNode;
  ProductVariantCard: ProductCardNode;
  ProductLineItem: ProductCardNode;
  ProductDetailsCard: { product: ProductDetails };
  ProductFocusedMerchantCard: { badge?: IncentiveBadgeProps };
  /** A picture of a collage. Its `xPos` and `yPos` are percentages of the section's size. */
  ProductListItemCard: {
    position: "absolute";
    rotation?: string;
    zIndex?: number;
    rowPaddingOverride: SpacingToken;
  };
  RichText: { elevated: boolean };
}
type Prepared<Kind> = Kind extends keyof PreparedFields ? PreparedFields[Kind] : unknown;

/** A card of a section. `ContentNode<"ProductCard">` is a card of one kind. */
export type ContentNode<Kind extends ContentNodeKind = ContentNodeKind> = {
  [Key in Kind]: Omit<ServerContentNode<Key>, keyof Prepared<Key>> &
    Prepared<Key> &
    NodePosition & { __typename: Key; cardSize: CardSize };
}[Kind];

// Products

/** A product as every product card of the app takes it. Prices and dates are formatted. */
export interface ProductModel {
  id: string;
  title: string;
  /** The product's web page. */
  url?: string;
  price: string;
  originalPrice?: string;
  hasDiscount: boolean;
  variantId?: string;
  variantTitle?: string;
  defaultVariantId?: string;
  image?: ImageRecord & { thumbhashDataURL?: string };
  images?: readonly ImageRecord[];
  rezeName?: string;
  reze?: Reze;
  isFavorite: boolean;
  isProductDiscoveryEligible?: boolean;
  reviews?: { averageRating: number; count: number };
  lastPurchasedDate?: string;
  /** Who put it into a shared list. */
  addedByUser?: { displayName?: string | null; avatar?: { image?: ImageRecord | null } | null };
  overlayItems?: OverlayItems;
  /** The list that the card is shown in, if it is one. */
  productListSubject?: { id: string; publicId?: string };
  eventData: ProductEventData;
}

/** What the reports about a product say, and the actions on it need. */
interface ProductEventData {
  /** The id of the store that sells it. */
  brokerId: string;
  corvaneRezeId?: number;
  sectionId?: string;
  webUrl?: string;
  shareUrl?: string;
  isInMultipleLists?: boolean;
  adMetadata?: AdMetadata | null;
  universalProductId?: string;
  /** Those of the stores that sell it, if they are several. */
  productIds?: readonly string[];
  isRestricted?: boolean;
  isReferral?: boolean;
  recommendationFamily?: string;
  recommendedSourceProductId?: string;
  xPos?: number;
  yPos?: number;
}

/** For the large card with pictures, stores and reviews. */
export interface ProductDetails extends ProductModel {
  productImages: readonly ImageRecord[];
  rezeLogos?: readonly ImageRecord[];
  /** Of a product that several stores sell. */
  priceRange?: string;
  rezeCount?: number;
  productReviewsAnalytics?: {
    averageRating: number;
    totalProductRatings?: number | null;
    totalProductReviews?: number | null;
  };
  incentiveBadgeProps?: IncentiveBadgeProps;
}

// What lies on a product's picture

export const OverlayItemIconKind = {
  FAVORITE: "FAVORITE",
  REMOVE: "REMOVE",
  ADD_TO_CART: "ADD_TO_CART",
  QUANTITY: "QUANTITY",
  SIMILAR_TO: "SIMILAR_TO",
  ADD_TO_PRODUCT_LIST: "ADD_TO_PRODUCT_LIST",
} as const;
export type OverlayItemIconKind = (typeof OverlayItemIconKind)[keyof typeof OverlayItemIconKind];

export interface BadgeOverlayItem {
  type: "badge";
  variant: BadgeVariant;
  label: string;
  strikethroughText?: string;
  accessibilityLabel?: string;
}

export interface IconOverlayItem {
  type: "icon";
  kind: OverlayItemIconKind;
  /** The quantity. */
  label?: string;
  /** The product is already in a list. */
  isAdded?: boolean;
  onPress?: () => void;
  showTeachingPrompt?: boolean;
  showUndo?: boolean;
}

export type OverlayItem = BadgeOverlayItem | IconOverlayItem;

/** The corners of the picture, and the sash across its top right one. */
export type OverlayCorner = "topLeft" | "topRight" | "bottomLeft" | "bottomRight" | "cornerRight";
export type OverlayItems = { readonly [Corner in OverlayCorner]?: OverlayItem };

// Cash rewards

export interface IncentiveBadgeProps {
  badgeVariant: BadgeVariant;
  badgeText: string;
  badgeAccessibilityLabel?: string;
}

export const CashType = {
  /** Money off the order. */
  ImmediateDiscount: 0,
  /** A fixed sum earned as cash rewards. */
  EarnTovoCash: 1,
} as const;
export type CashType = (typeof CashType)[keyof typeof CashType];

/** An offer of a fixed sum, with its amounts as the user reads them. */
export interface BoostedOffer {
  __typename: "TovoCashOffer" | "FlatAmountCashbackOffer";
  adMetadata?: AdMetadata | null;
  /** Empty texts where the server hides the amount. */
  boostedCash: MoneyV2;
  formattedBoostedCash: string;
  minimumOrderValue?: MoneyV2;
  formattedMinimumOrderValue?: string;
  remainingAmountToMeetMinimumOrderValue?: MoneyV2;
  formattedRemainingAmountToMeetMinimumOrderValue?: string;
  cashType?: CashType;
}

/** The three kinds of incentive in one shape: a share of the order, or a fixed sum. */
export type NormalizedIncentive =
  | { cashback: TovoCashIncentive<"TovoCashCashbackIncentive">; boosted?: undefined }
  | { boosted: BoostedOffer; cashback?: undefined };

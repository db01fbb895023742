// What the feed reads of the server's answers. The compiler checks where an answer is turned into sections that the
// documents in `graphql/` ask for it: for each field without `?`. A new type is taken from its generated fragment.
import type {
  ActionCardFontVariant,
  ActionVariant,
  Alignment,
  BackgroundStyle,
  BorderRadius,
  CardDecoration,
  ContentItemSize,
  ContentNodeIcon,
  FeedSubjectKind,
  IconName,
  LogoSize,
  MediaTypeEnum,
  OverlayItemKind,
  OverlayItemPosition,
  PaginationButtonVariant,
  PaginationFooterDisplayOption,
  PaginationTextColor,
  RecommendationContext,
  SectionContentOption,
  SectionDisplayOption,
  ShadowVariant,
  TovoAdType,
  UnderlayEntityType,
} from "@app/schema";
import type { MoneyV2 } from "@/core/money";
import type { ShoppableVideoFragment } from "@/features/shoppable-video/shoppableVideo.generated";
import type { ShoppingEvent } from "@/features/shopping-event/shoppingEvent";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import type { CartNodeFragment } from "@/shop/cart/cart.generated";
import type { FeedTrackedItemFragment } from "./graphql/cards.generated";

type Maybe<Value> = Value | null;

/** Members of a server union by type name. `OneOf<Members, "A">` is the one member, `OneOf<Members>` any. */
type OneOf<Members, Name extends keyof Members = keyof Members> = {
  [Key in Name]: { __typename: Key } & Members[Key];
}[Name];

// Actions

interface ResourceActionFields {
  label?: Maybe<string>;
  url?: Maybe<string>;
  icon?: Maybe<IconName>;
  variant?: Maybe<ActionVariant>;
}
/** A link that the server names and the app opens. */
export interface ResourceAction extends ResourceActionFields {
  __typename?: "ResourceAction";
}

export type RezeVideo = ShoppableVideoFragment;

interface SectionActions {
  ResourceAction: ResourceActionFields;
  MiniVideoCollectionV2EntryPoint: {
    label?: Maybe<{ text?: Maybe<string> }>;
    mini?: Maybe<{ handle: string }>;
    /** For the mini. */
    items?: Maybe<readonly unknown[]>;
  };
  RezeVideoCollection: { videos?: Maybe<readonly RezeVideo[]> };
}
/** What a press on the whole section does. */
export type SectionAction<Name extends keyof SectionActions = keyof SectionActions> = OneOf<
  SectionActions,
  Name
>;

// Cash rewards

export interface AdMetadata {
  adType?: Maybe<TovoAdType>;
  adResponseId?: Maybe<string>;
  campaignHandle?: Maybe<string>;
  campaignCountryCode?: Maybe<string>;
}

interface OfferTerms {
  minimumOrderValue?: Maybe<MoneyV2>;
  remainingAmountToMeetMinimumOrderValue?: Maybe<MoneyV2>;
  adMetadata?: Maybe<AdMetadata>;
}
interface Incentives {
  /** Money off the order. The server can hide the amount. */
  TovoCashOffer: OfferTerms & { totalCashDestinationAmount?: Maybe<MoneyV2> };
  /** A fixed sum earned as cash rewards. */
  FlatAmountCashbackOffer: OfferTerms & { cashbackAmount?: Maybe<MoneyV2> };
  /** A share of the order earned as cash rewards. */
  TovoCashCashbackIncentive: {
    ratePercentage?: Maybe<number>;
    maxApplicableOrderAmount?: Maybe<MoneyV2>;
    adMetadata?: Maybe<AdMetadata>;
  };
}
export type TovoCashIncentive<Name extends keyof Incentives = keyof Incentives> = OneOf<Incentives, Name>;

// Stores and products

export interface ReviewAnalytics {
  averageRating?: Maybe<number>;
  totalProductRatings?: Maybe<number>;
  totalProductReviews?: Maybe<number>;
}

export interface VisualTheme {
  id?: string;
  logoImage?: Maybe<ImageRecord>;
  featuredImages?: Maybe<readonly Maybe<ImageRecord>[]>;
  brandSettings?: Maybe<{
    headerTheme?: Maybe<{
      coverImage?: Maybe<ImageRecord>;
      thumbnailImage?: Maybe<ImageRecord>;
      videoUrl?: Maybe<string>;
      wordmark?: Maybe<ImageRecord>;
    }>;
    colors?: Maybe<{
      coverDominant?: Maybe<string>;
      primary?: Maybe<string>;
      logoDominant?: Maybe<string>;
    }>;
  }>;
}

export interface Reze {
  id: string;
  name: Maybe<string>;
  corvaneId: Maybe<string>;
  websiteUrl: Maybe<string>;
  followedByMe: Maybe<boolean>;
  /** Not empty for a featured store. */
  featuredIn: Maybe<readonly unknown[]>;
  nativeProductPagesEnabled: Maybe<boolean>;
  tovoCashIncentive: Maybe<TovoCashIncentive>;
  /** Of a store that is presented with its reviews. */
  productReviewAnalytics?: Maybe<ReviewAnalytics>;
  visualTheme: Maybe<VisualTheme>;
}

export interface ProductList {
  id: string;
  name?: Maybe<string>;
  shareUrl?: Maybe<string>;
  publicId?: Maybe<string>;
  owner?: Maybe<{ displayName?: Maybe<string> }>;
}

export interface DiscoveryProduct {
  id: string;
  title: Maybe<string>;
  url: Maybe<string>;
  shareUrl: Maybe<string>;
  price: Maybe<MoneyV2>;
  originalPrice: Maybe<MoneyV2>;
  images: Maybe<readonly ImageRecord[]>;
  reze: Maybe<Reze>;
  tovoCashIncentive: Maybe<TovoCashIncentive>;
  /** Comes with what carts recommend. */
  tovoCashOffer?: Maybe<{ offerHandle: Maybe<string>; boostCampaignHandle: Maybe<string> }>;
  reviewAnalytics: Maybe<{ averageRating: Maybe<number>; count: Maybe<number> }>;
  isRestricted: Maybe<boolean>;
  referral: Maybe<boolean>;
  inDefaultProductList: Maybe<boolean>;
  isProductDiscoveryEligible: Maybe<boolean>;
  defaultVariantId: Maybe<string>;
  universalProductId: Maybe<string>;
  productLists: Maybe<readonly { id: string }[]>;
}

export interface ProductVariant {
  id: string;
  title: Maybe<string>;
  price: Maybe<MoneyV2>;
  compareAtPrice: Maybe<MoneyV2>;
  inDefaultProductList: Maybe<boolean>;
  productLists: Maybe<readonly { id: string }[]>;
  variantImage: Maybe<{ image: Maybe<ImageRecord> }>;
  product: Maybe<DiscoveryProduct>;
}

// Headers

interface HeaderSubtitles {
  Label: { text?: Maybe<string> };
  RezeProductReviewAnalytics: ReviewAnalytics;
  TovoCashCashbackIncentive: Incentives["TovoCashCashbackIncentive"];
  TovoCashOffer: Incentives["TovoCashOffer"];
  FlatAmountCashbackOffer: Incentives["FlatAmountCashbackOffer"];
  CountdownSubtitle: { endDate?: Maybe<string>; countdownText?: Maybe<string> };
}
export type HeaderSubtitle<Name extends keyof HeaderSubtitles = keyof HeaderSubtitles> = OneOf<
  HeaderSubtitles,
  Name
>;

interface HeaderPrimaryActions {
  ResourceAction: ResourceActionFields;
  NotificationBadge: { label?: Maybe<string>; action?: Maybe<ResourceAction> };
}
export type HeaderPrimaryAction<Name extends keyof HeaderPrimaryActions = keyof HeaderPrimaryActions> = OneOf<
  HeaderPrimaryActions,
  Name
>;

interface HeaderActions {
  RezeFollowAction: { renderable?: Maybe<boolean>; reze?: Maybe<Reze> };
  OverflowAction: { label?: Maybe<string> };
  ResourceAction: ResourceActionFields;
  MuteAction: { label?: Maybe<string> };
}
export type HeaderAction<Name extends keyof HeaderActions = keyof HeaderActions> = OneOf<HeaderActions, Name>;

export interface HeaderLogo {
  image?: Maybe<{ fallbackText?: Maybe<string>; image?: Maybe<ImageRecord> }>;
  logoDisplayHints?: Maybe<{ size?: Maybe<LogoSize>; borderRadius?: Maybe<BorderRadius> }>;
}

interface SectionHeaders {
  SectionGeneralHeader: {
    title?: Maybe<string>;
    primaryAction?: Maybe<HeaderPrimaryAction>;
    actions?: Maybe<readonly HeaderAction[]>;
    logos?: Maybe<readonly HeaderLogo[]>;
    subtitle?: Maybe<HeaderSubtitle>;
  };
}
export type SectionHeader = OneOf<SectionHeaders>;

// Footers

interface FooterActions {
  AddToCartAction: { label?: Maybe<string> };
  AddToCartWithUpsellAction: { label?: Maybe<string> };
  ResourceAction: ResourceActionFields;
}
export type FooterAction<Name extends keyof FooterActions = keyof FooterActions> = OneOf<FooterActions, Name>;

interface SectionFooters {
  FeedSingleActionFooter: { action?: Maybe<ResourceAction> };
  PaginationSectionFooter: {
    nextLabel?: Maybe<string>;
    prevLabel?: Maybe<string>;
    displayHints?: Maybe<{
      options?: Maybe<readonly PaginationFooterDisplayOption[]>;
      buttonVariant?: Maybe<PaginationButtonVariant>;
      textColor?: Maybe<PaginationTextColor>;
    }>;
  };
  TovoCashIncentiveFooter: { incentive?: Maybe<TovoCashIncentive>; action?: Maybe<ResourceAction> };
  SectionGeneralFooter: { actions?: Maybe<readonly FooterAction[]> };
  SectionCartFooter: { subtitle?: Maybe<string>; action?: Maybe<ResourceAction> };
}
export type SectionFooter<Name extends keyof SectionFooters = keyof SectionFooters> = OneOf<
  SectionFooters,
  Name
>;

// Underlays and subjects

interface SectionUnderlays {
  TovoCashIncentiveUnderlay: { incentive?: Maybe<TovoCashIncentive>; action?: Maybe<ResourceAction> };
  CountdownUnderlay: { label?: Maybe<string>; countdownAction?: Maybe<ResourceAction> };
  TextUnderlay: {
    text?: Maybe<string>;
    entityType?: Maybe<UnderlayEntityType>;
    entityId?: Maybe<string>;
  };
  CarouselUnderlay: { textList?: Maybe<readonly string[]> };
}
export type SectionUnderlay<Name extends keyof SectionUnderlays = keyof SectionUnderlays> = OneOf<
  SectionUnderlays,
  Name
>;

interface SubjectFields {
  subjectId?: Maybe<string>;
  subjectKind?: Maybe<FeedSubjectKind>;
}
interface SectionSubjects {
  RezeSubject: SubjectFields & { reze?: Maybe<Reze> };
  CartSubject: SubjectFields & { cart?: Maybe<CartNodeFragment> };
  ProductVariantSubject: SubjectFields & { productVariant?: Maybe<ProductVariant> };
  ProductListSubject: SubjectFields & { productList?: Maybe<ProductList> };
}
/** What a section is about. */
export type SectionSubject<Name extends keyof SectionSubjects = keyof SectionSubjects> = OneOf<
  SectionSubjects,
  Name
>;

// Sections

export interface Algorithm {
  name?: Maybe<string>;
  score?: Maybe<number>;
  version?: Maybe<string>;
  inferenceId?: Maybe<string>;
}

export interface SectionMetadata {
  /** Of the section as the server made it. Neighbours that share it count their rows together. */
  sectionId?: Maybe<string>;
  subSectionId?: Maybe<string>;
  sectionGid?: Maybe<{ modelName?: Maybe<string> }>;
  itemSize?: Maybe<ContentItemSize>;
  itemTypes?: Maybe<readonly string[]>;
  recommendationContext?: Maybe<RecommendationContext>;
  algorithm?: Maybe<Algorithm>;
  feedAlgorithm?: Maybe<Algorithm>;
  candidateId?: Maybe<string>;
  candidateRank?: Maybe<number>;
}

interface MediaSources {
  Image: ImageRecord;
  Video: { url?: Maybe<string>; previewImage?: Maybe<ImageRecord> };
}
export type MediaSource<Name extends keyof MediaSources = keyof MediaSources> = OneOf<MediaSources, Name>;

export interface SectionDisplayHints {
  options?: Maybe<readonly SectionDisplayOption[]>;
  /** It belongs to the rows before it. */
  grouped?: Maybe<boolean>;
  contentHints?: Maybe<{
    options?: Maybe<readonly SectionContentOption[]>;
    alignment?: Maybe<Alignment>;
  }>;
  backgroundMedia?: Maybe<{ source?: Maybe<MediaSource> }>;
  backgroundColorHsl?: Maybe<string>;
  overlayColor?: Maybe<string>;
  dominantCoverColor?: Maybe<string>;
  shadowVariant?: Maybe<ShadowVariant>;
  cardDecoration?: Maybe<CardDecoration>;
  wordmark?: Maybe<ImageRecord>;
}

/** Names of `SwipeActionKind`; newer ones may come. */
export interface SwipeableActions {
  leftActions?: Maybe<readonly string[]>;
  rightActions?: Maybe<readonly string[]>;
}

export interface PageInfo {
  hasNextPage?: Maybe<boolean>;
  endCursor?: Maybe<string>;
}

/** The fields of every section. */
export interface ServerSectionFields {
  /** Also the section's id in the cache. */
  id: string;
  metadata?: Maybe<SectionMetadata>;
  displayHints?: Maybe<SectionDisplayHints>;
  subject?: Maybe<SectionSubject>;
  underlay?: Maybe<SectionUnderlay>;
  swipeableActions?: Maybe<SwipeableActions>;
}

interface ServerItems {
  items?: Maybe<{ nodes?: Maybe<readonly ServerContentNode[]>; pageInfo?: Maybe<PageInfo> }>;
}
interface ServerSections {
  ListSection: ServerItems & { itemsPerRow?: Maybe<number> };
  /** A fraction shows that the shelf goes on. */
  ShelfSection: ServerItems & { itemsInView?: Maybe<number> };
  RezeVideoSection: ServerItems;
  SingleSection: { item?: Maybe<ServerContentNode> };
}
/** A section before `toFeedSections`: what surrounds its items can be of a kind that the app doesn't know. */
export type ServerSection<Name extends keyof ServerSections = keyof ServerSections> = OneOf<
  ServerSections,
  Name
> &
  ServerSectionFields & {
    header?: Maybe<SectionHeader>;
    footer?: Maybe<SectionFooter>;
    action?: Maybe<SectionAction>;
  };

// Cards

export interface ServerOverlayItem {
  kind?: Maybe<OverlayItemKind>;
  position?: Maybe<OverlayItemPosition>;
}

/** Cards share the field but not the enumeration, so options are texts: compare them with the card's own. */
interface CardDisplayHints {
  options?: Maybe<readonly string[]>;
}

export interface FeedCardStyledText {
  text?: Maybe<string>;
  fontColor?: Maybe<string>;
  style?: Maybe<string>;
}

export interface AnnouncementCardButton {
  text?: Maybe<string>;
  icon?: Maybe<ContentNodeIcon>;
  action?: Maybe<ResourceAction>;
}

interface ProductCardFields {
  displayHints?: Maybe<CardDisplayHints & { lastPurchased?: Maybe<string> }>;
  overlayItems?: Maybe<readonly ServerOverlayItem[]>;
  algorithm?: Maybe<Algorithm>;
}

export type TrackedDelivery = Extract<FeedTrackedItemFragment, { __typename: "Delivery" }>;
export type TrackedOrder = Extract<FeedTrackedItemFragment, { __typename: "Order" }>;

interface ServerCards {
  ProductCard: ProductCardFields & { product?: Maybe<DiscoveryProduct> };
  ProductVariantCard: ProductCardFields & { productVariant?: Maybe<ProductVariant> };
  ProductLineItem: { product?: Maybe<DiscoveryProduct> };
  ProductDetailsCard: Omit<ProductCardFields, "algorithm"> & { product?: Maybe<DiscoveryProduct> };
  ProductListItemCard: { productVariant?: Maybe<ProductVariant> };
  ProductFocusedMerchantCard: {
    reze?: Maybe<Reze>;
    productCards?: Maybe<readonly { product?: Maybe<DiscoveryProduct> }[]>;
    overlayItems?: Maybe<readonly ServerOverlayItem[]>;
    displayHints?: Maybe<CardDisplayHints>;
  };
  MerchantCard: {
    reze?: Maybe<Reze>;
    displayHints?: Maybe<CardDisplayHints>;
    overlayItems?: Maybe<readonly ServerOverlayItem[]>;
  };
  AnnouncementCard: {
    id: string;
    title?: Maybe<FeedCardStyledText>;
    body?: Maybe<FeedCardStyledText>;
    backgroundImage?: Maybe<ImageRecord>;
    backgroundColor?: Maybe<string>;
    image?: Maybe<ImageRecord>;
    buttons?: Maybe<readonly AnnouncementCardButton[]>;
    action?: Maybe<ResourceAction>;
    dismissible?: Maybe<boolean>;
    viewed?: Maybe<boolean>;
  };
  ViewAllCard: { action?: Maybe<ResourceAction> };
  ActionCard: {
    action?: Maybe<ResourceAction>;
    displayHints?: Maybe<CardDisplayHints & { fontVariant?: Maybe<ActionCardFontVariant> }>;
    backgroundImage?: Maybe<ImageRecord>;
  };
  RichText: {
    segments?: Maybe<readonly { text?: Maybe<string> }[]>;
    blockHints?: Maybe<{ backgroundStyle?: Maybe<BackgroundStyle> }>;
  };
  TovoCashBalanceContentNode: { balance?: Maybe<MoneyV2> };
  ShoppingEventCard: { shoppingEvent?: Maybe<ShoppingEvent> };
  OrderDeliveryCard: { trackedItem?: Maybe<FeedTrackedItemFragment> };
  OrderTrackerCard: { id?: string };
  ThreadCard: {
    conversation?: Maybe<{
      id: string;
      title?: Maybe<string>;
      lastMessageSentAt?: Maybe<string>;
      lastUpdatedAt?: Maybe<string>;
      recentProductImages?: Maybe<readonly ImageRecord[]>;
    }>;
  };
  MiniCard: {
    mini?: Maybe<{ id: string; handle?: Maybe<string>; name?: Maybe<string>; miniIcon?: Maybe<ImageRecord> }>;
    displayHints?: Maybe<CardDisplayHints>;
    overlayItems?: Maybe<readonly ServerOverlayItem[]>;
  };
  MerchantAnnouncementCard: {
    merchantAnnouncement?: Maybe<{
      id: string;
      body?: Maybe<string>;
      image?: Maybe<ImageRecord>;
      reze?: Maybe<Reze>;
    }>;
    timeLabel?: Maybe<string>;
    action?: Maybe<ResourceAction>;
  };
  EmptyView: {
    title?: Maybe<FeedCardStyledText>;
    subtitle?: Maybe<FeedCardStyledText>;
    media?: Maybe<{ type?: Maybe<MediaTypeEnum>; source?: Maybe<ImageRecord> }>;
    actions?: Maybe<readonly ResourceAction[]>;
  };
}
/** The kinds of cards that a section can hold. */
export type ContentNodeKind = keyof ServerCards;
/** An item of a section as the server sends it. */
export type ServerContentNode<Kind extends ContentNodeKind = ContentNodeKind> = OneOf<ServerCards, Kind>;

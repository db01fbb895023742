// What minis can ask the app to do. The host makes these functions, and the two SDKs call them: all three compile
// against this file. Ids are global ones, such as gid://corvane/Product/100101.
import type { FetchPolicy } from "@apollo/client";
import type { MiniOrder, MiniPageInfo, MiniProduct, MiniProductList, MiniReze } from "./records.ts";

export type ActionResult<Data = unknown> =
  { ok: true; data: Data; error?: undefined } | { ok: false; error: ActionError; data?: undefined };

export type ActionError = {
  name?: string;
  message: string;
  /** Of a call that was stopped before it ran, such as PERMISSION_DENIED. */
  code?: string;
  /** What stopped it. */
  middleware?: string;
};

/** Failures are answers too: the promise never rejects. */
type Answer<Data = unknown> = Promise<ActionResult<Data>>;

type Variant = { productId: string; productVariantId: string };
type ListedVariant = { rezeId: string; productVariantId: string };

/** Tells from what in a mini an order came. */
export type MiniAttribution = { sourceName: string; sourceIdentifier: string };

/** Those that both SDKs have. */
type CommonActions = {
  favorite: (variant: Variant & { rezeId: string }) => Answer;
  unfavorite: (variant: Variant & { rezeId: string }) => Answer;
  /** Answers whether the user follows the store now. */
  followReze: (store: { rezeId: string }) => Answer<boolean>;
  unfollowReze: (store: { rezeId: string }) => Answer<boolean>;

  addToCart: (
    line: Variant & {
      /** 1 if left out. */
      quantity?: number;
      discountCodes?: string[];
      attribution?: MiniAttribution;
      /** Flies into the cart. If left out, the host looks it up. */
      variantImageUrl?: string;
    },
  ) => Answer;
  buyProduct: (purchase: Variant & { discountCode?: string }) => Answer;
  buyProducts: (purchase: { items: Variant[]; discountCode?: string }) => Answer;
  /** The mini has brought the variant to the order. */
  createOrderAttribution: (order: { orderId: string; productVariantId?: string }) => Answer;

  navigateToProduct: (product: {
    productId: string;
    productVariantId?: string;
    /** The only ones to choose from. */
    includedProductVariantGIDs?: string[];
    discountCode?: string;
    attribution?: MiniAttribution;
  }) => Answer;
  navigateToReze: (store: { rezeId: string; rezeName?: string }) => Answer;
  navigateToOrder: (order: { orderId: string }) => Answer;
  /** Answers once the checkout is open. */
  navigateToCheckout: (checkout: { url: string; orderId?: string }) => Answer;
  navigateToDeeplink: (link: { deeplink: string }) => Answer;
  /** The paths that `navigateToDeeplink` can open, as the texts of regular expressions. */
  getDeeplinkPaths: () => Answer<{ matchers: string[] }>;
  closeMini: () => Answer;
  /** What the mini was opened from is shown no more. */
  hideEntryPoint: () => Answer;
  showErrorToast: (error: { message: string }) => Answer;
  /** In place of the mini. */
  showErrorScreen: (error: { title?: string; message: string }) => Answer;

  getAccountInformation: (wish: {
    rezeId: string;
    type: "email" | "name" | "phone";
  }) => Answer<AccountInformation>;
  getTovoAppInformation: () => Answer<{ appVersion: string }>;

  /** Where to post pictures, in the order of `input`. */
  createImageUploadLink: (pictures: {
    input: { mimeType: string; fileSize: number }[];
  }) => Answer<{ targets: UploadTarget[] }>;
  /** Asked again, it tells how far the pictures are. */
  completeImageUpload: (pictures: { resourceUrls: string[] }) => Answer<{ files: UploadedFile[] }>;

  /** A mini has one secret, in the phone's secure store. */
  getSecret: () => Answer<string | null>;
  setSecret: (secret: { value: string }) => Answer;
  removeSecret: () => Answer;

  productRecommendationImpression: (product: { productId: string; sectionId?: string }) => Answer;
  productRecommendationClick: (product: { productId: string; sectionId?: string }) => Answer;
  reportInteraction: (interaction: {
    interactionType: string;
    interactionValue?: string;
    pageValue?: string;
  }) => Answer;
  reportImpression: (impression: { subjectType: string; subjectId: string; pageValue?: string }) => Answer;
};

export type AccountInformation =
  { status: "available"; value: string | MiniPhoneNumber } | { status: "not-available"; value?: undefined };

export type MiniPhoneNumber = {
  phoneNumber: string;
  countryCode: string;
  /** The country's, without a plus. */
  prefix: string;
};

export type UploadTarget = {
  url: string;
  /** They come before the file, in this order. */
  parameters: { name: string; value: string }[];
  resourceUrl: string;
};

export type UploadedFile = {
  id: string;
  /** READY once the picture can be seen. */
  fileStatus: string;
  image?: { url: string } | null;
};

type Fetching = { fetchPolicy?: FetchPolicy };
type Paging = Fetching & {
  /** 20 if left out. */
  first?: number;
  after?: string | null;
};
type Page<Data> = { data: Data; pageInfo: MiniPageInfo };

/** The actions of minis that are written with the current SDK. */
export type TovoActions = CommonActions & {
  getCurrentUser: (options?: Fetching) => Answer<{ data: MiniUser }>;
  getBuyerAttributes: (options?: Fetching) => Answer<{ data: MiniBuyerAttributes }>;
  getOrders: (options?: Paging) => Answer<Page<MiniOrder[]>>;
  getRecommendedProducts: (options?: Paging) => Answer<Page<MiniProduct[]>>;
  getPopularProducts: (options?: Paging) => Answer<Page<MiniProduct[]>>;
  getRecommendedShops: (options?: Paging) => Answer<Page<MiniReze[]>>;
  searchProductsByReze: (search: Paging & { rezeId: string; query?: string }) => Answer<Page<MiniProduct[]>>;

  /** Each with its first items. */
  getProductLists: (options?: Paging) => Answer<Page<MiniProductList[]>>;
  /** With a page of its items. Null when there is no such list. */
  getProductList: (list: Paging & { id: string }) => Answer<Page<MiniProductList | null>>;
  addProductList: (list: {
    name: string;
    item?: ListedVariant;
    privacyStatus?: MiniProductList["privacyStatus"];
  }) => Answer<Omit<MiniProductList, "items">>;
  removeProductList: (list: { id: string }) => Answer;
  renameProductList: (list: { id: string; name: string }) => Answer<Omit<MiniProductList, "items">>;
  /** `id` is the list's. */
  addProductListItem: (item: ListedVariant & { id: string }) => Answer;
  removeProductListItem: (item: ListedVariant & { id: string }) => Answer;

  /** Null for a key that was never set. */
  getPersistedItem: (item: { key: string }) => Answer<string | null>;
  setPersistedItem: (item: { key: string; value: string }) => Answer;
  removePersistedItem: (item: { key: string }) => Answer;
  getAllPersistedKeys: () => Answer<string[]>;
  clearPersistedItems: () => Answer;
  /** The same for what the SDK itself keeps for a mini. */
  getInternalPersistedItem: (item: { key: string }) => Answer<string | null>;
  setInternalPersistedItem: (item: { key: string; value: string }) => Answer;
  removeInternalPersistedItem: (item: { key: string }) => Answer;
  getAllInternalPersistedKeys: () => Answer<string[]>;
  clearInternalPersistedItems: () => Answer;

  reportContentImpression: (content: { publicId: string; pageValue?: string }) => Answer;
  /** Answers once the sheet is open. */
  showFeedbackSheet: (content: { publicId: string }) => Answer;
};

export type MiniUser = { displayName?: string | null; avatarImage?: { url: string } };

export type MiniBuyerAttributes = {
  genderAffinity?: "FEMALE" | "MALE" | "NEUTRAL";
  categoryAffinities: (MiniCategory & { ancestors?: MiniCategory[] })[];
};

export type MiniCategory = { id: string; name: string };

/** The actions of minis that are written with the legacy SDK, and of the blocks that they draw into the app's pages. */
export type LegacyTovoActions = CommonActions & {
  /** The block's own mini, which finds the record in its extension context, as `extraData`. */
  openMiniViewer: (extraData?: object) => Answer;
  /** The block is drawn again with new data. */
  refetchExtensionData: () => Answer;
  reportEvent: (event: { type: string }) => Answer;
  /** All that the mini wants on the line that the page's buttons put into the cart. */
  updateLineItemAttributes: (line: { lineItemAttributes: { key: string; value: string }[] }) => Answer;
  setBuyButtonsEnabled: (isEnabled: boolean) => Answer;
};

/** For the SDKs' own clients and for bundles in a runtime of their own. No other mini gets hold of them. */
export type TokenActions = {
  /** Once the server takes the refresh token no more, the error's name is InvalidRefreshTokenError. */
  refreshAccessToken: (tokens: {
    refreshToken: string;
  }) => Answer<{ accessToken: string; refreshToken: string }>;
  signOut: () => Answer;
};

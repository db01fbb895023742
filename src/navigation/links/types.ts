import type { ApolloClient } from "@apollo/client";
import type { CurrentPage } from "@/core/currentPage/context";
import type { PageType } from "@/core/currentPage/pageType";
import type { useFeatureFlagChecker } from "@/core/flags/useFeatureFlag";
import type { UrlQuery } from "@/core/url";
import type { MiniTarget } from "@/shop/minis/miniAppParams";
import type { TovoNavigation } from "../useTovoNavigation";

/** What a link's handler gets to work with. */
export interface LinkContext {
  url: string;
  navigation: TovoNavigation;
  matches: RegExpMatchArray;
  /** The named groups of the link's pattern. */
  uriParams: { [name: string]: string | undefined };
  queryParams: UrlQuery;
  hooks: LinkHooks;
  /** The link came from outside the app. */
  fromDeeplink: boolean;
}

export type LinkHandler = (context: LinkContext) => unknown;

/** The app's operations that handlers need, as of the router's last render. */
export interface LinkHooks {
  featureFlagChecker: ReturnType<typeof useFeatureFlagChecker>;
  isNativeAgentEnabled: boolean;
  currentPage: CurrentPage;
  collectTovoCashNavigation: (request: { [parameter: string]: string | undefined }) => Promise<void>;
  collectTovoCashRewardVoucherCampaignNavigation: (request: {
    campaignHandle: string;
    voucherCode?: string;
    skipInitialScreen?: boolean;
    preClaimDestination?: string;
  }) => Promise<void>;
  claimPromotion: (request: { promotionId: string; destination?: string }) => Promise<void>;
  showPromotionDetails: (request: { promotionId: string }) => void;
  handleEmailVerificationLink: (request: { token: string }) => Promise<void>;
  /** Despite its name a plain function: the order id of a buyer token that onboarding or the clipboard holds. */
  useBuyerTokenOrderId: () => Promise<string | undefined>;
  handleBuyerTokenFromClipboard: () => Promise<void>;
  webSignIn: (request: { emailHint?: string; pageType: PageType }) => Promise<unknown>;
  resolveEmailLink: (url: string) => Promise<void>;
  orderIdByCorvaneOrderId: (corvaneOrderId: string) => Promise<string | null>;
  rezeHandleByCorvaneRezeId: (corvaneRezeId: string) => Promise<string | null>;
  // biome-ignore lint/suspicious/noExplicitAny: each sheet has its own content and options.
  showSheet: (...sheet: any[]) => unknown;
  miniHandleByPublicId: (publicId: string) => Promise<string | undefined>;
  navigateToMini: (mini: MiniTarget) => Promise<void>;
  productListsContext: {
    productLists: { value: readonly { publicId?: string | null; editableByMe?: boolean | null }[] };
  };
  navigateFromPackageEmail: {
    navigateFromPackageEmail: (params?: { id?: unknown; order?: unknown }) => void;
  };
  openInAppLink: (url: string, onDone?: () => void) => Promise<void>;
  apolloClient: ApolloClient;
  openUnderCart: (params?: object) => void;
}

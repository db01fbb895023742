import type { ApolloClient } from "@apollo/client";
import type { PageType } from "@/core/currentPage/pageType";
import type { OnboardingState } from "@/core/onboardingState";
import { useHandleEmailVerificationLink } from "@/network/signIn/useHandleEmailVerificationLink";
import type { LinkHooks } from "./types";
import { useResolveEmailLink } from "./useResolveEmailLink";

type Operation<Name extends keyof LinkHooks> = () => LinkHooks[Name];

/** What features do for links, each as the hook that gives the operation. */
export interface LinkFeatures {
  useNavigateToMini: Operation<"navigateToMini">;
  useProductLists: Operation<"productListsContext">;
  useCollectTovoCashNavigation: Operation<"collectTovoCashNavigation">;
  useCollectTovoCashRewardVoucherCampaignNavigation: Operation<"collectTovoCashRewardVoucherCampaignNavigation">;
  useClaimPromotion: Operation<"claimPromotion">;
  usePromotionDetailsSheet: Operation<"showPromotionDetails">;
  useHandleEmailVerificationLink: Operation<"handleEmailVerificationLink">;
  useResolveEmailLink: Operation<"resolveEmailLink">;
  /** The handle of the shopping event that runs now. */
  getActiveShoppingEvent: (source: { apolloClient: ApolloClient }) => Promise<string | null | undefined>;

  usePersistentOnboarding: () => (state: OnboardingState) => Promise<void>;
  isValidCorvaneBuyerToken: (text: string) => boolean;
  /** Its function answers a text that is a token, and then empties the clipboard. */
  useBuyerToken: () => { validateBuyerToken: (text: string) => string | undefined };
  useCreateBuyerToken: () => {
    createBuyerToken: (
      token: string,
      options?: { showProcessInfoToast?: boolean },
    ) => Promise<BuyerTokenResult>;
  };
  useReportClipboardState: () => (state: {
    buyerToken?: string;
    hasClipboardPermission?: boolean;
    pageType: PageType;
  }) => Promise<void>;

  useNavigateToStore: () => {
    navigateToStore: (target: { source: PageType; params: { rezeId: string } }) => void;
  };
  useRefetchCarts: () => () => Promise<unknown>;
  useSafeAddGmailAccount: () => () => Promise<unknown>;
  useAddOutlookAccount: () => () => Promise<unknown>;
  useNavigateAutoImportOrders: () => { navigateAutoImportOrders: (from: { page: PageType }) => void };
  /** Sends the code and opens the screen that takes it. */
  useSendPhoneVerificationCode: () => () => Promise<void>;
}

type BuyerTokenResult =
  { data?: { corvaneBuyerTokenProcessor?: { order?: { id: string } | null } | null } | null } | undefined;

const nothing = async () => undefined;
const noLists = { productLists: { value: [] } };

/** Without its feature, as in tests of the links alone, an operation does nothing. */
export const linkFeatures: LinkFeatures = {
  useNavigateToMini: () => nothing,
  useProductLists: () => noLists,
  useCollectTovoCashNavigation: () => nothing,
  useCollectTovoCashRewardVoucherCampaignNavigation: () => nothing,
  useClaimPromotion: () => nothing,
  usePromotionDetailsSheet: () => nothing,
  useHandleEmailVerificationLink,
  useResolveEmailLink,
  getActiveShoppingEvent: nothing,

  usePersistentOnboarding: () => nothing,
  isValidCorvaneBuyerToken: () => false,
  useBuyerToken: () => ({ validateBuyerToken: () => undefined }),
  useCreateBuyerToken: () => ({ createBuyerToken: nothing }),
  useReportClipboardState: () => nothing,

  useNavigateToStore: () => ({ navigateToStore: nothing }),
  useRefetchCarts: () => nothing,
  useSafeAddGmailAccount: () => nothing,
  useAddOutlookAccount: () => nothing,
  useNavigateAutoImportOrders: () => ({ navigateAutoImportOrders: nothing }),
  useSendPhoneVerificationCode: () => nothing,
};

/** Called by `src/app/linkFeatures.ts`, before the app is drawn: there a feature adds its own operations. */
export function registerLinkFeatures(features: Partial<LinkFeatures>) {
  Object.assign(linkFeatures, features);
}

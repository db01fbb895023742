import { useApolloClient } from "@apollo/client/react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useFeatureFlagChecker } from "@/core/flags/useFeatureFlag";
import { useNativeAgent } from "@/navigation/tabs/switches";
import { useAppState } from "@/navigation/underCart/appState";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { linkFeatures } from "../linkFeatures";
import type { LinkHooks } from "../types";
import { useBuyerTokenOrderId, useHandleBuyerTokenFromClipboard } from "./useBuyerTokens";
import { useIdLookups } from "./useIdLookups";
import { usePackageLinkHandler } from "./usePackageLinkHandler";
import { useWebSignIn } from "./useWebSignIn";

/** The app's operations for the handlers of links, which run outside any screen. */
export const useLinkHooks = (): LinkHooks => ({
  featureFlagChecker: useFeatureFlagChecker(),
  isNativeAgentEnabled: useNativeAgent(),
  currentPage: useCurrentPageData(),
  collectTovoCashNavigation: linkFeatures.useCollectTovoCashNavigation(),
  collectTovoCashRewardVoucherCampaignNavigation:
    linkFeatures.useCollectTovoCashRewardVoucherCampaignNavigation(),
  claimPromotion: linkFeatures.useClaimPromotion(),
  showPromotionDetails: linkFeatures.usePromotionDetailsSheet(),
  handleEmailVerificationLink: linkFeatures.useHandleEmailVerificationLink(),
  useBuyerTokenOrderId: useBuyerTokenOrderId(),
  handleBuyerTokenFromClipboard: useHandleBuyerTokenFromClipboard(),
  webSignIn: useWebSignIn(),
  resolveEmailLink: linkFeatures.useResolveEmailLink(),
  ...useIdLookups(),
  showSheet: useSheet(),
  navigateToMini: linkFeatures.useNavigateToMini(),
  productListsContext: linkFeatures.useProductLists(),
  navigateFromPackageEmail: usePackageLinkHandler(),
  openInAppLink: useOpenInAppLink(),
  apolloClient: useApolloClient(),
  openUnderCart: useAppState().openUnderCart,
});

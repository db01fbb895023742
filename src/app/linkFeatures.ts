// Joins what features do for links. What links ask for is listed in `navigation/links/linkFeatures.ts`.

import { useProductLists } from "@/features/lists/productLists";
import { isValidCorvaneBuyerToken } from "@/features/onboarding/buyer-token/buyerToken";
import { useBuyerToken } from "@/features/onboarding/buyer-token/useBuyerToken";
import { useCreateBuyerToken } from "@/features/onboarding/buyer-token/useCreateBuyerToken";
import { useReportClipboardState } from "@/features/onboarding/buyer-token/useReportClipboardState";
import { usePersistentOnboarding } from "@/features/onboarding/flow/usePersistentOnboarding";
import { useNavigateAutoImportOrders } from "@/features/order-import/connect/useNavigateAutoImportOrders";
import { useSafeAddGmailAccount } from "@/features/order-import/gmail/useSafeAddGmailAccount";
import { useAddOutlookAccount } from "@/features/order-import/outlook/useAddOutlookAccount";
import { useSendPhoneVerificationCode } from "@/features/pay/verification/useSendPhoneVerificationCode";
import { useClaimPromotion } from "@/features/promotions/useClaimPromotion";
import { usePromotionDetailsSheet } from "@/features/promotions/usePromotionSheets";
import { useCollectTovoCashNavigation } from "@/features/rewards/claim-screens/useCollectTovoCashNavigation";
import { useCollectTovoCashRewardVoucherCampaignNavigation } from "@/features/rewards/claim-sheets/useCollectTovoCashRewardVoucherCampaignNavigation";
import { getActiveShoppingEvent } from "@/features/shopping-event/getActiveShoppingEvent";
import { registerLinkFeatures } from "@/navigation/links/linkFeatures";
import { useCarts } from "@/shop/cart/carts";
import { useNavigateToMini } from "@/shop/minis/useNavigateToMini";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";

registerLinkFeatures({
  getActiveShoppingEvent,
  isValidCorvaneBuyerToken,
  useAddOutlookAccount,
  useBuyerToken,
  useClaimPromotion,
  useCollectTovoCashNavigation,
  useCollectTovoCashRewardVoucherCampaignNavigation,
  useCreateBuyerToken,
  useNavigateAutoImportOrders,
  useNavigateToMini,
  useNavigateToStore,
  usePersistentOnboarding,
  useProductLists,
  usePromotionDetailsSheet,
  useRefetchCarts: () => useCarts().refetch,
  useReportClipboardState,
  useSafeAddGmailAccount,
  useSendPhoneVerificationCode,
});

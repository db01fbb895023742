// Joins what features do for links. A feature adds its line, and its TODO in `pending.ts` goes.

import { useProductLists } from "@/features/lists/productLists";
import { usePersistentOnboarding } from "@/features/onboarding/flow/usePersistentOnboarding";
import { useNavigateAutoImportOrders } from "@/features/order-import/connect/useNavigateAutoImportOrders";
import { useSafeAddGmailAccount } from "@/features/order-import/gmail/useSafeAddGmailAccount";
import { useAddOutlookAccount } from "@/features/order-import/outlook/useAddOutlookAccount";
import { useSendPhoneVerificationCode } from "@/features/pay/verification/useSendPhoneVerificationCode";
import { getActiveShoppingEvent } from "@/features/shopping-event/getActiveShoppingEvent";
import { registerLinkFeatures } from "@/navigation/links/pending";
import { useCarts } from "@/shop/cart/carts";
import { useNavigateToMini } from "@/shop/minis/useNavigateToMini";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";

registerLinkFeatures({
  getActiveShoppingEvent,
  useAddOutlookAccount,
  useNavigateAutoImportOrders,
  useNavigateToMini,
  useNavigateToStore,
  usePersistentOnboarding,
  useProductLists,
  useRefetchCarts: () => useCarts().refetch,
  useSafeAddGmailAccount,
  useSendPhoneVerificationCode,
});

// Joins what features do for links. A feature adds its line, and its TODO in `pending.ts` goes.
import { useCarts } from "@/features/cart/data/carts";
import { useProductLists } from "@/features/lists/productLists";
import { useNavigateToMini } from "@/features/minis/useNavigateToMini";
import { useNavigateAutoImportOrders } from "@/features/order-import/connect/useNavigateAutoImportOrders";
import { useSafeAddGmailAccount } from "@/features/order-import/gmail/useSafeAddGmailAccount";
import { useAddOutlookAccount } from "@/features/order-import/outlook/useAddOutlookAccount";
import { useSendPhoneVerificationCode } from "@/features/pay/verification/useSendPhoneVerificationCode";
import { getActiveShoppingEvent } from "@/features/shopping-event/getActiveShoppingEvent";
import { useNavigateToStore } from "@/features/store/useNavigateToStore";
import { registerLinkFeatures } from "@/navigation/links/pending";

registerLinkFeatures({
  getActiveShoppingEvent,
  useAddOutlookAccount,
  useNavigateAutoImportOrders,
  useNavigateToMini,
  useNavigateToStore,
  useProductLists,
  useRefetchCarts: () => useCarts().refetch,
  useSafeAddGmailAccount,
  useSendPhoneVerificationCode,
});

// Joins what features do for links. A feature adds its line, and its TODO in `pending.ts` goes.
import { useProductLists } from "@/features/lists/productLists";
import { useNavigateToMini } from "@/features/minis/useNavigateToMini";
import { useSendPhoneVerificationCode } from "@/features/pay/verification/useSendPhoneVerificationCode";
import { getActiveShoppingEvent } from "@/features/shopping-event/getActiveShoppingEvent";
import { useNavigateToStore } from "@/features/store/useNavigateToStore";
import { registerLinkFeatures } from "@/navigation/links/pending";

registerLinkFeatures({
  getActiveShoppingEvent,
  useNavigateToMini,
  useNavigateToStore,
  useProductLists,
  useSendPhoneVerificationCode,
});

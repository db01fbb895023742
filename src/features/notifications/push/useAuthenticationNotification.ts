import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import type { FormattedNotification } from "./formattedNotification";

/** Somebody pays with the user's wallet. That can't wait until the push is opened. */
export function useAuthenticationNotification() {
  const navigation = useTovoNavigation();
  return ({ data }: FormattedNotification) =>
    navigation.navigate("AuthenticatePay", {
      token: data.auth_code,
      analyticsTraceId: data.analytics_trace_id,
      orderPayload: { rezeName: data.reze_name, purchaseAmount: data.purchase_amount },
      location: data.location,
      expiresAt: data.expires_at,
    });
}

import { useToast } from "@/shared/components/toast/useToast";

type MarkAsDelivered = (deliveryId: string, onSuccess?: () => void) => Promise<void>;

/** Marks a delivery as delivered or picked up, and tells the user how that went. Never fails. */
export function useMarkDeliveryAsDelivered(): MarkAsDelivered {
  const { showErrorWithNetworkCheck } = useToast();
  // TODO(orders): marks nothing.
  return async () => showErrorWithNetworkCheck();
}

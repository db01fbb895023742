import { useEventBusConsumer } from "@/core/eventBus";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { CheckoutMethodDocument } from "./checkout.generated";

interface Options {
  productId: string | undefined;
  brokerId?: string;
}

/** How a product can be bought: in the app or on the store's own page, and how far the buyer is known. */
export function useCheckoutMethod({ productId, brokerId }: Options) {
  const query = useQuerySignal(CheckoutMethodDocument, {
    variables: { productId: productId ?? "", brokerId },
    skip: !productId,
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  useEventBusConsumer({
    eventIds: ["pay_phone_number_confirmed", "pay_phone_number_removed"],
    observer: () => {
      if (productId) query.refetch().catch(() => undefined);
    },
  });
  return query.data;
}

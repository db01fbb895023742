import { useEventBusConsumer } from "@/core/eventBus";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { CheckoutMethodDocument, CheckoutMethodQueryDocument } from "./checkout.generated";

interface Options {
  productId: string | undefined;
  brokerId?: string;
}

const options = { fetchPolicy: "cache-and-network", useDefaultErrorHandling: false } as const;

/** How a product can be bought: in the app or on the store's own page, and how far the buyer is known. */
export function useCheckoutMethod({ productId, brokerId }: Options) {
  const variables = { productId: productId ?? "", brokerId };
  const query = useQuerySignal(CheckoutMethodDocument, { ...options, variables, skip: !productId });
  useRefetchForBuyer(query, !!productId);
  return query.data;
}

/** The same for all that a store sells. Without an id nothing is asked. */
export function useStoreCheckoutMethod(brokerId: string | undefined) {
  const query = useQuerySignal(CheckoutMethodQueryDocument, {
    ...options,
    variables: { brokerId },
    skip: !brokerId,
  });
  useRefetchForBuyer(query, !!brokerId);
  return query;
}

const useRefetchForBuyer = ({ refetch }: { refetch: () => Promise<unknown> }, isAsked: boolean) =>
  useEventBusConsumer({
    eventIds: ["pay_phone_number_confirmed", "pay_phone_number_removed"],
    observer: () => {
      if (isAsked) refetch().catch(() => undefined);
    },
  });

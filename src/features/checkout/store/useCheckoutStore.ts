import { useRezeMeta } from "@/features/pay/add-card/useRezeMeta";
import { useQuery } from "@/network/hooks/useQuery";
import { StoreDomainDocument } from "./storeDomain.generated";

/** What the steps before a purchase need to know of the store. */
export function useCheckoutStore(brokerId: string) {
  const { data } = useQuery(StoreDomainDocument, {
    variables: { id: brokerId },
    // The steps can be taken without; the payment judges again.
    useDefaultErrorHandling: false,
  });
  return { name: data?.reze?.name ?? undefined, ...useRezeMeta(data?.reze?.mycorvaneDomain) };
}

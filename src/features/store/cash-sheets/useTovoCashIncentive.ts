import { useState } from "react";
import { tovoCashIncentiveDataTransformer } from "@/features/store/cash-offer/cashAnnouncements";
import { StoreCashOfferDocument } from "@/features/store/page/store.generated";
import { useQuery } from "@/network/hooks/useQuery";
import { useAuthentication } from "@/network/session/authentication";

/** What cash a store gives and the user has, as the server says it when the page opens; only for who may have any. */
export function useTovoCashIncentive({ rezeId }: { rezeId: string }) {
  const { isVerifiedOnboardedUser } = useAuthentication();
  const { data, loading } = useQuery(StoreCashOfferDocument, {
    variables: { rezeId },
    fetchPolicy: "cache-and-network",
    skip: !isVerifiedOnboardedUser.value || !rezeId,
    // The store can be used without it.
    useDefaultErrorHandling: false,
  });
  // What changes later is no reason for a sheet, and neither is a store that is gone.
  const [answer, setAnswer] = useState<typeof data>();
  if (!answer && data?.reze && !loading) setAnswer(data);
  return { ...tovoCashIncentiveDataTransformer(answer), rezeName: answer?.reze?.name };
}

import { useEffect, useState } from "react";
import { useQuery } from "@/network/hooks/useQuery";
import { ConfirmedOrderDetailsDocument, type ConfirmedOrderFragment } from "./confirmation.generated";

export type ConfirmedOrder = ConfirmedOrderFragment;

const POLL_INTERVAL = 1000;
const MAX_POLLS = 10;

/** An order, asked for again while the server is still filling it in. */
export function useOrderDetailsQuery(id: string | undefined) {
  const answer = useQuery(ConfirmedOrderDetailsDocument, {
    variables: { id: id ?? "" },
    skip: !id,
    fetchPolicy: "cache-and-network",
    // The screen tells. A toast that says "try again" would make some pay again.
    useDefaultErrorHandling: false,
  });
  const { data, error, refetch } = answer;
  const isIncomplete = !error && !!data && (!data.order || data.order.loading === true);
  const [hasGivenUp, setGivenUp] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each order is waited for anew.
  useEffect(() => {
    if (!isIncomplete) return;
    setGivenUp(false);
    let polls = 0;
    const timer = setInterval(async () => {
      polls += 1;
      const isLast = polls === MAX_POLLS;
      if (isLast) clearInterval(timer);
      // The answer has the failure too.
      await refetch().catch(() => undefined);
      if (isLast) setGivenUp(true);
    }, POLL_INTERVAL);
    return () => clearInterval(timer);
  }, [id, isIncomplete, refetch]);
  /** More of it may still come. */
  const isLoading = isIncomplete && !hasGivenUp;
  return { ...answer, isLoading };
}

import { useEffect } from "react";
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
  });
  const { data, error, refetch } = answer;
  const isIncomplete = !error && data?.order?.loading === true;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each order is waited for anew.
  useEffect(() => {
    if (!isIncomplete) return;
    let polls = 0;
    const timer = setInterval(() => {
      polls += 1;
      if (polls === MAX_POLLS) clearInterval(timer);
      // The query shows its failure.
      refetch().catch(() => undefined);
    }, POLL_INTERVAL);
    return () => clearInterval(timer);
  }, [id, isIncomplete, refetch]);
  return answer;
}

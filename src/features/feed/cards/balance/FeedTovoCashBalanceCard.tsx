import type { FeedCardProps } from "@/features/feed/registry";
import { usePayTovoCashBalance } from "@/shop/rewards/useTovoCashBalance";
import { TovoCashBalanceCard } from "./TovoCashBalanceCard";

type Props = Pick<FeedCardProps<"TovoCashBalanceContentNode">, "item">;

/** The balance in the feed, which may have changed since that was loaded. What follows moves up to it. */
export function FeedTovoCashBalanceCard({ item }: Props) {
  const { availableTovoCash = item.balance } = usePayTovoCashBalance();
  return <TovoCashBalanceCard balance={availableTovoCash} marginBottom="-space-20" />;
}

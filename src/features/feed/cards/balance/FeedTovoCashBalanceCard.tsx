import type { FeedCardProps } from "@/features/feed/registry";
import { TovoCashBalanceCard } from "./TovoCashBalanceCard";

type Props = Pick<FeedCardProps<"TovoCashBalanceContentNode">, "item">;

/** The balance in the feed. What follows moves up to it. */
export const FeedTovoCashBalanceCard = ({ item }: Props) => (
  <TovoCashBalanceCard balance={item.balance} marginBottom="-space-20" />
);

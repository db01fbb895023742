import { formatMoneyV2 } from "@/core/money";
import type { CashBalanceFragment, TovoCashExtraInfoQuery, TovoCashInfoQuery } from "./cash.generated";

/** Who earns nothing takes no part in cash rewards, whatever else the server says of them. */
export const cashBackRate = (data: TovoCashInfoQuery | null | undefined) => {
  const rate = Number(data?.tovoCashInfo?.eligibleTovoCashBackRate);
  return rate > 0 ? rate : undefined;
};

/** No balance where the server can't tell it. */
export function extractPayTovoCashBalance(balance: CashBalanceFragment | null | undefined) {
  const available = balance?.__typename === "PayTovoCashBalance" ? balance.available : undefined;
  return {
    availableTovoCash: available ?? undefined,
    formattedAvailableTovoCash: formatMoneyV2(available) || "-",
  };
}

export const getTovoCashExtraInfo = (data: TovoCashExtraInfoQuery | null | undefined) => ({
  ...extractPayTovoCashBalance(data?.payTovoCashBalance),
  tovoCashExpirations: data?.tovoCashExpirations?.nodes,
});

import { useEffect } from "react";
import type { AppEvent } from "@/analytics/events";
import { useQuillet } from "@/analytics/useQuillet";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2 } from "@/core/money";
import { useActions } from "@/core/state/hooks";
import { useTovoCashExtraInfo } from "./useTovoCashBalance";

/** What a header's way to the cash shows. Each of them reports the balance that the user sees there. */
export function useTovoCashHeaderButton() {
  const { isEligibleForTovoCash, availableTovoCash, tovoCashExpirations = [] } = useTovoCashExtraInfo();
  const { reportEvent, page } = useQuillet();
  const { send } = useActions(() => ({
    report() {
      const event = tovoCashBalanceDetailsEvent({
        balance: availableTovoCash,
        pageType: page.getPageType(),
      });
      if (event) reportEvent(event);
    },
  }));
  const balance = formatMoneyV2(availableTovoCash);
  useEffect(() => {
    if (!balance) return;
    // A screen is drawn before its page view begins.
    const timer = setTimeout(send.report);
    return () => clearTimeout(timer);
  }, [balance, send]);

  return {
    isEligibleForTovoCash,
    availableTovoCash,
    a11yLabel: balance
      ? t("MainNavigationTabs.TovoCash.A11yLabel.WithBalance", { balance })
      : t("MainNavigationTabs.TovoCash.A11yLabel.WithoutBalance"),
    expirations: tovoCashExpirations,
  };
}

interface Seen {
  balance: MoneyV2 | undefined;
  pageType: PageType;
}

/** Nothing before the first page, and without a balance. */
export function tovoCashBalanceDetailsEvent({ balance, pageType }: Seen): AppEvent | undefined {
  if (!balance || pageType === PageType.Unknown) return undefined;
  return {
    type: "tovo_cash_balance_details",
    tovoCashBalanceAmount: Number(balance.amount),
    tovoCashBalanceCurrencyCode: balance.currencyCode,
    entryPointPageType: pageType,
  };
}

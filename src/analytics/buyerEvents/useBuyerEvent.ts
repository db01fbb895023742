import { useMemo } from "react";
import { type CurrentPage, useCurrentPageData } from "@/core/currentPage/context";
import { payloadBuilders } from "./payloadBuilders";
import { type PageContext, reportBuyerEvent } from "./reporter";

type Builders = typeof payloadBuilders;

/** One for each kind of event. The page that the caller names wins over the current one. */
export type BuyerEventSenders = {
  [Kind in keyof Builders]: (input: Parameters<Builders[Kind]>[0], page?: Partial<PageContext>) => void;
};

/** Reports what the buyer does, usually right beside the same report to `useQuillet`. */
export function useBuyerEvent(): BuyerEventSenders {
  const page = useCurrentPageData();
  return useMemo(() => sendersOn(page), [page]);
}

function sendersOn(current: CurrentPage) {
  const senders = Object.entries(payloadBuilders).map(([kind, build]) => [
    kind,
    (input: never, page?: Partial<PageContext>) =>
      reportBuyerEvent(() => build(input), {
        pageType: page?.pageType ?? current.getPageType(),
        pageValue: page?.pageValue ?? current.getPageValue(),
        pageViewUuid: page?.pageViewUuid ?? current.getPageViewUuid(),
      }),
  ]);
  return Object.fromEntries(senders) as BuyerEventSenders;
}

import { useQuillet } from "@/analytics/useQuillet";
import { useActions } from "@/core/state/hooks";
import { GlobalID } from "@/navigation/links/globalIds";
import type { MiniEntryPointParams } from "@/shop/minis/miniAppParams";
import { type EntryPoint, type EntryPointContextValue, useEntryPointContext } from "./context";
import { useEntryPointParams } from "./useEntryPointNavigation";

type Placed = Pick<EntryPointContextValue, "entryPoint" | "location"> & {
  entryPointParams: MiniEntryPointParams;
};

/** What all reports on a way into a mini say of it. */
export const getEntryPointTrackingData = ({ entryPoint, entryPointParams, location }: Placed) => ({
  miniHandle: entryPoint.mini?.handle,
  rezeId: numberOf(entryPointParams.rezeGID),
  productId: numberOf(entryPointParams.productGID),
  orderId: numberOf(entryPointParams.orderGID),
  entryPointLocation: location,
  entryPointType: entryPoint.__typename,
});

function numberOf(globalId: string | undefined) {
  const id = globalId && GlobalID.parse(globalId);
  return id ? Number(id.modelId) : undefined;
}

export function useEntryPointTrackingData() {
  const { entryPoint, location } = useEntryPointContext();
  return getEntryPointTrackingData({ entryPoint, location, entryPointParams: useEntryPointParams() });
}

/** Names what was pressed, where that isn't one item of several. */
function contentIdOf(entryPoint: EntryPoint): string | undefined {
  switch (entryPoint.__typename) {
    case "MiniDefaultCardEntryPoint":
      return entryPoint.image?.url;
    case "MiniEventCardV2EntryPoint":
      return entryPoint.title ?? undefined;
    case "MiniLinkEntryPoint":
      return entryPoint.actionText ?? undefined;
    case "MiniProductOfferCardEntryPoint":
      return entryPoint.image?.url ?? entryPoint.product?.images?.[0]?.url;
    default:
      return undefined;
  }
}

/** Gives what reports a press on the entry point, or on what the content id names of it. */
export function useReportInteractionEvent() {
  const context = useEntryPointContext();
  const tracked = useEntryPointTrackingData();
  const { reportEvent } = useQuillet();
  return useActions(() => ({
    reportInteraction(contentId: string | undefined = contentIdOf(context.entryPoint)) {
      context.tracking?.onInteraction?.(context);
      reportEvent({ type: "minis_click", ...tracked, contentId });
    },
  })).send.reportInteraction;
}

import { NetworkStatus } from "@apollo/client";
import { computed, effect, signal } from "@preact/signals-react";
import { useEffect } from "react";
import { currentLanguageTag } from "@/core/i18n/translator";
import { useActions, useConst } from "@/core/state/hooks";
import { usePollingEnhancerSignal } from "@/network/hooks/usePollingEnhancerSignal";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import {
  OrderManagementDeferredDocument,
  type OrderManagementDeferredQuery,
  OrderManagementDocument,
  type OrderManagementQuery,
  type OrderPageSectionFragment,
} from "./orderPage.generated";

/** More than any order has. Who asks for less shortens the page for all, since they share the answer. */
export const SECTIONS_OF_AN_ORDER = 100;

const placeholderOf = (section: OrderPageSectionFragment) =>
  section.__typename === "PlaceholderSection" ? section.deferredSectionId : undefined;

/** An order with the sections of its page. Those that the server puts off follow into their places. */
export function useOrderManagement(orderId: string) {
  const query = useQuerySignal(OrderManagementDocument, {
    variables: { orderId, first: SECTIONS_OF_AN_ORDER, locale: currentLanguageTag },
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    // The page shows the failure while it has nothing else.
    useDefaultErrorHandling: false,
  });
  const state = useConst(() => {
    const sections = () => query.data.value?.order?.orderManagementFeed?.nodes ?? [];
    return {
      // As one text, so that an equal answer asks for nothing.
      deferredIds: computed(() =>
        sections()
          .flatMap((section) => placeholderOf(section) ?? [])
          .join("\n"),
      ),
      orderNotFound: signal(false),
    };
  });
  const deferredIds = state.deferredIds.value;
  const deferred = useQuerySignal(OrderManagementDeferredDocument, {
    variables: { orderId, deferredSectionIds: deferredIds.split("\n") },
    skip: !deferredIds,
    fetchPolicy: "cache-and-network",
  });
  const data = useConst(() => {
    // Sections that are asked for anew stay where they are until the answer comes: what stands below would jump, and
    // what the user has closed would open again.
    let late: OrderManagementDeferredQuery | undefined;
    return computed(() => {
      late = deferred.data.value ?? late;
      return withDeferred(query.data.value, late);
    });
  });
  const isWhole = useConst(() =>
    computed(() => !state.deferredIds.value || !!(deferred.data.value ?? deferred.error.value)),
  );

  useEffect(() => {
    let hasBeenSeen = false;
    return effect(() => {
      hasBeenSeen ||= !!query.data.value?.order;
      if (query.networkStatus.value === NetworkStatus.ready && !hasBeenSeen) state.orderNotFound.value = true;
    });
  }, [query, state]);

  const { startPolling } = usePollingEnhancerSignal(query);
  const { send } = useActions(() => ({
    async refetch() {
      await query.refetch();
      // With the same sections put off, the second query wouldn't ask by itself.
      if (state.deferredIds.peek()) await deferred.refetch();
    },
    /** For what the server is about to change. */
    startPolling: () => startPolling({ pollInterval: 1000, pollCount: 3, exponential: true }),
  }));

  const { networkStatus, error, interactive } = query;
  return { data, isWhole, networkStatus, error, interactive, orderNotFound: state.orderNotFound, ...send };
}

/** The page with what has come later in place of its placeholders. One that nothing came for goes. */
export function withDeferred(
  main: OrderManagementQuery | undefined,
  deferred: OrderManagementDeferredQuery | undefined,
): OrderManagementQuery | undefined {
  const feed = main?.order?.orderManagementFeed;
  const late = deferred?.order?.orderManagementFeed?.nodes ?? [];
  if (!main?.order || !feed?.nodes.length || !late.length) return main;
  const nodes = feed.nodes.flatMap((section) => {
    if (section.__typename !== "PlaceholderSection") return section;
    return late.find(({ id }) => id === section.deferredSectionId) ?? [];
  });
  return { order: { ...main.order, orderManagementFeed: { ...feed, nodes } } };
}

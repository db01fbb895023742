import { useApolloClient } from "@apollo/client/react";
import { useComputed } from "@preact/signals-react";
import { useMemo, useState } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { useReadyWithin } from "@/core/state/useReadyWithin";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
import { refetchPages } from "@/network/hooks/refetchPages";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useOnAppActivate, useReturnsToApp } from "@/platform/appState";
import { TovoCashExtraInfoDocument } from "@/shop/rewards/cash.generated";
import { refreshCash, TOVO_CASH_OFFER_ELIGIBILITY_CHANGES } from "@/shop/rewards/refreshCash";
import { groupActivityByDate, interweavePendingActivities } from "./activityHistory";
import { CashActivityPageDocument } from "./cashActivity.generated";

const firstPage = { first: 15 };
const ACTIVITY = "tovoCashActivity";

/** Milliseconds that the list waits for the balance above it, which would push it down later. */
const PATIENCE = 3000;

/** All movements of the user's cash, page by page. */
export function useCashActivity() {
  const client = useApolloClient();
  const [isRefreshing, setRefreshing] = useState(false);
  const query = useQuerySignal(CashActivityPageDocument, {
    variables: firstPage,
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    // The screen shows the failure while it has nothing else.
    useDefaultErrorHandling: false,
  });
  const { nodes, pageInfo } = query.data.value?.tovoCashActivity ?? {};
  const hasNextPage = !!pageInfo?.hasNextPage && !!pageInfo.endCursor;
  const cash = useQuerySignal(TovoCashExtraInfoDocument, { variables: {}, fetchPolicy: "cache-only" });
  const isBalanceReady = useReadyWithin(
    PATIENCE,
    useComputed(() => !!cash.data.value),
  );
  const returns = useReturnsToApp();
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was of today is of yesterday then.
  const rows = useMemo(
    () => nodes && groupActivityByDate(interweavePendingActivities(nodes, hasNextPage)),
    [nodes, hasNextPage, returns],
  );

  const { send } = useActions(() => ({
    renew: () => refetchPages(client, CashActivityPageDocument, firstPage, ACTIVITY),
    async refresh() {
      setRefreshing(true);
      await Promise.all([send.renew(), refreshCash(client)]);
      setRefreshing(false);
    },
    fetchMore: () => fetchNextPage(query, ACTIVITY, (after) => ({ after })),
    retry: () => query.refetch().catch(showQueryError),
  }));
  useEventBusConsumer({
    eventIds: TOVO_CASH_OFFER_ELIGIBILITY_CHANGES,
    observer: () => void send.renew(),
  });
  // As the balance above it does.
  useOnAppActivate(send.renew);

  return {
    rows,
    hasNextPage: hasNextPage && !query.error.value,
    hasFailed: !rows && !!query.error.value,
    isLoading: rows?.length ? !isBalanceReady.value : query.loading.value && !rows,
    isRefreshing,
    query,
    ...send,
  };
}

import { useApolloClient } from "@apollo/client/react";
import { useMemo, useState } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
import { refetchPages } from "@/network/hooks/refetchPages";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useOnAppActivate, useReturnsToApp } from "@/platform/appState";
import { refreshCash, TOVO_CASH_OFFER_ELIGIBILITY_CHANGES } from "@/shop/rewards/refreshCash";
import { groupActivityByDate, interweavePendingActivities } from "./activityHistory";
import { CashActivityPageDocument } from "./cashActivity.generated";

const firstPage = { first: 15 };
const ACTIVITY = "tovoCashActivity";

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
    isLoading: query.loading.value && !rows,
    isRefreshing,
    query,
    ...send,
  };
}

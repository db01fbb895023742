import type { ReadonlySignal } from "@preact/signals-react";
import { useContext, useMemo } from "react";
import {
  type TovoCashOffersFilter,
  TovoCashOffersSelectedFilterContext,
} from "@/features/feed/ads/selectedOffersFilter";
import { Box } from "@/shared/components/box/Box";
import { TabBar } from "@/shared/components/header/TabBar";

const filterTabInfo = (filter: TovoCashOffersFilter) => ({
  id: filter.displayName,
  title: filter.displayName,
  fetchInfo: filter,
});

/** Chooses among the offers, where there is a choice. */
export function TovoAdsFilterBar({ filters }: { filters: ReadonlySignal<readonly TovoCashOffersFilter[]> }) {
  const selected = useContext(TovoCashOffersSelectedFilterContext);
  const all = filters.value;
  const tabs = useMemo(() => all.map(filterTabInfo), [all]);
  if (tabs.length < 2) return null;
  return (
    <Box backgroundColor="bg-fill" paddingVertical="space-8">
      <TabBar
        display="chip"
        bounces
        tabs={tabs}
        selectedTabId={(selected.value ?? all[0])?.displayName}
        onTabSelected={({ fetchInfo }) => {
          selected.value = fetchInfo;
        }}
      />
    </Box>
  );
}

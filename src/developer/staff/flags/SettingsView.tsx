import { FeatureFlagType } from "@app/schema";
import { useState } from "react";
import type { MasterFlagState } from "@/core/flags/useMasterFeatureList";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { Box } from "@/shared/components/box/Box";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import { SearchInput } from "@/shared/components/search-input/SearchInput";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { ExpExperiment } from "./ExpExperiment";
import { Filters } from "./Filters";
import { FlagRow } from "./FlagRow";
import { type FilterWord, listedFlags } from "./listedFlags";

/** Null takes the override away. */
export type OverrideValue = boolean | string | null;
/** `done` is called once the change holds. */
export type ChangeFlag = (flag: MasterFlagState, value: OverrideValue, done: () => void) => void;

interface Props {
  flags: readonly MasterFlagState[];
  onChangeFlag: ChangeFlag;
  searchQuery: string;
  onSearch: (text: string) => void;
}

export function SettingsView({ flags, onChangeFlag, searchQuery, onSearch }: Props) {
  const { tabBarHeight } = useBottomTabBarContext();
  const [filters, setFilters] = useState<readonly FilterWord[]>([]);
  const listed = listedFlags(flags, filters, searchQuery);
  return (
    <>
      <ContentMarginContainer paddingVertical="space-8">
        <SearchInput placeholder="Search for flag name.." value={searchQuery} onChangeText={onSearch} />
      </ContentMarginContainer>
      <Filters flags={listed} filters={filters} setFilters={setFilters} />
      <RecyclingList
        data={listed}
        keyExtractor={({ name }) => `Flag_${name}`}
        getItemType={({ type }) => type}
        estimatedItemSize={190}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: tabBarHeight }}
        renderItem={({ item }) => (
          <ContentMarginContainer paddingBottom="space-12">
            <Row key={item.identifier} flag={item} onChangeFlag={onChangeFlag} />
          </ContentMarginContainer>
        )}
        ListFooterComponent={<Box height={16} />}
      />
    </>
  );
}

function Row({ flag, onChangeFlag }: { flag: MasterFlagState; onChangeFlag: ChangeFlag }) {
  const change = (value: OverrideValue, done: () => void) => onChangeFlag(flag, value, done);
  switch (flag.type) {
    case FeatureFlagType.flag:
    case FeatureFlagType.user_experiment:
    case FeatureFlagType.device_experiment:
      return <FlagRow flag={flag} onChangeOverrideValue={change} />;
    case FeatureFlagType.exp_experiment:
      return <ExpExperiment flag={flag} onChangeOverrideValue={change} />;
    default:
      return null;
  }
}

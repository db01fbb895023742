import { useEffect, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { inTurn } from "@/core/lib/inTurn";
import { useActions, useConst } from "@/core/state/hooks";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HIT_SLOP_16 } from "@/shared/components/layout/metrics";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import { SearchInput } from "@/shared/components/search-input/SearchInput";
import { useListSheet } from "@/shared/components/sheets/useListSheet";
import { Card } from "@/shared/components/small-views/Card";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { StaffScreen } from "./StaffScreen";
import { clearStoredEntries, readStoredEntries, removeStoredEntry, type StoredEntry } from "./storedEntries";

/** What the app keeps on this phone in the clear, to look at and to delete. */
export function PersistentStorageScreen() {
  const [entries, setEntries] = useState<readonly StoredEntry[]>([]);
  const [searchQuery, setSearchQuery] = useState("");
  const showListSheet = useListSheet();
  // What was read before another removal must not come after it.
  const runInTurn = useConst(inTurn);

  const { send } = useActions(() => ({
    /** After the change, if there is one. A failure leaves the list as it is. */
    load: (change?: () => Promise<void>) =>
      runInTurn(async () => {
        await change?.();
        setEntries(await readStoredEntries());
      }).catch(bugsnag.warn),
    showActions: () =>
      showListSheet([{ text: "Clear storage", onPress: () => void send.load(clearStoredEntries) }], {
        header: { title: "Persistent storage" },
      }),
  }));
  useEffect(() => void send.load(), [send]);

  const rightActions = useConst(() => [
    { icon: "overflow" as const, accessibilityLabel: "storage settings", onPress: send.showActions },
  ]);
  const searched = searchQuery.toLowerCase();
  return (
    <StaffScreen
      title="Persistent storage"
      screenName={PageType.PersistentStorage}
      rightActions={rightActions}
    >
      <SettingsView
        items={entries.filter(({ key }) => key.toLowerCase().includes(searched))}
        searchQuery={searchQuery}
        onSearch={setSearchQuery}
        onRemove={(key) => void send.load(() => removeStoredEntry(key))}
      />
    </StaffScreen>
  );
}

interface SettingsViewProps {
  items: readonly StoredEntry[];
  searchQuery: string;
  onSearch: (text: string) => void;
  onRemove: (key: string) => void;
}

function SettingsView({ items, searchQuery, onSearch, onRemove }: SettingsViewProps) {
  const { tabBarHeight } = useBottomTabBarContext();
  return (
    <>
      <ContentMarginContainer paddingVertical="space-8">
        <SearchInput
          placeholder="Search for storage key name.."
          value={searchQuery}
          onChangeText={onSearch}
        />
      </ContentMarginContainer>
      <RecyclingList
        data={items}
        keyExtractor={({ key }) => key}
        estimatedItemSize={90}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: tabBarHeight }}
        renderItem={({ item }) => <Key storageItem={item} onRemove={onRemove} />}
      />
    </>
  );
}

interface KeyProps {
  storageItem: StoredEntry;
  onRemove: (key: string) => void;
}

const Key = ({ storageItem: { key, text }, onRemove }: KeyProps) => (
  <ContentMarginContainer paddingBottom="space-12">
    <Card flexDirection="row" alignItems="center" justifyContent="space-between" gap="space-12">
      <Box flexShrink={1}>
        <Text variant="bodySmall">{`${key}: ${text}`}</Text>
      </Box>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel="Delete storage key"
        hitSlop={HIT_SLOP_16}
        onPress={() => onRemove(key)}
      >
        <Icon name="delete" />
      </Touchable>
    </Card>
  </ContentMarginContainer>
);

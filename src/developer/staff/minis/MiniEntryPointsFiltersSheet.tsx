import { MiniEntryPointLocationEnum, MiniEntryPointTypeEnum } from "@app/schema";
import { useState } from "react";
import { ScrollView } from "react-native";
import { miniLoaders } from "@/features/minis/catalogue";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { StaffEntryPointsQueryVariables } from "./entryPoints.generated";

/** Each is absent, empty, or has one value. */
export type EntryPointFilters = Pick<StaffEntryPointsQueryVariables, "locations" | "types" | "miniHandles">;

const { ACTION_BUTTON, CONTENT_CARD, EVENT_CARD, ...types } = MiniEntryPointTypeEnum;
const tabs: readonly { name: string; filter?: keyof EntryPointFilters; options: readonly string[] }[] = [
  { name: "Location", filter: "locations", options: Object.values(MiniEntryPointLocationEnum) },
  { name: "Type", filter: "types", options: Object.values(types) },
  { name: "Mini", filter: "miniHandles", options: Object.keys(miniLoaders) },
  { name: "RezeId", options: [] },
];

interface Props {
  /** As they are when the sheet opens. */
  filters: EntryPointFilters;
  onFiltersChange: (filters: EntryPointFilters) => void;
}

export function MiniEntryPointsFiltersSheet({ filters: initialFilters, onFiltersChange }: Props) {
  const [filters, setFilters] = useState(initialFilters);
  const [selectedTab, setSelectedTab] = useState("Location");
  const { filter, options = [] } = tabs.find(({ name }) => name === selectedTab) ?? {};
  const chosen: readonly string[] = [(filter && filters[filter]) ?? []].flat();

  const press = (option: string) => {
    if (!filter) return;
    const changed = { ...filters, [filter]: chosen.includes(option) ? [] : [option] };
    setFilters(changed);
    onFiltersChange(changed);
  };
  return (
    <ScrollView>
      <VStack gap="space-16" paddingHorizontal="screen-margin" paddingBottom="space-24">
        <Box flexDirection="row" flexWrap="wrap" gap="space-4">
          {tabs.map(({ name }) => (
            <Button
              key={name}
              size="m"
              text={name}
              accessibilityState={{ selected: name === selectedTab }}
              variant={name === selectedTab ? "secondary" : "outlined"}
              onPress={() => setSelectedTab(name)}
            />
          ))}
        </Box>
        <VStack gap="space-8">
          {options.map((option) => (
            <Button
              key={option}
              text={option}
              accessibilityState={{ selected: chosen.includes(option) }}
              variant={chosen.includes(option) ? "primary" : "secondary"}
              onPress={() => press(option)}
            />
          ))}
          {!filter && <Text>TODO 😅</Text>}
        </VStack>
      </VStack>
    </ScrollView>
  );
}

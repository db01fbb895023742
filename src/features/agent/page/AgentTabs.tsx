import { t } from "@/core/i18n/translator";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

export type AgentTab = "conversation" | "search";

interface Props {
  selected: AgentTab;
  onSelect: (tab: AgentTab) => void;
}

const tabs = [
  { tab: "conversation", label: "Threads.Tabs.Conversation" },
  { tab: "search", label: "Threads.Tabs.Search" },
] as const;

/** Between the header's buttons, once the conversation has led to a search. */
export const AgentTabs = ({ selected, onSelect }: Props) => (
  <HStack
    alignSelf="center"
    padding="space-4"
    backgroundColor="bg-fill-secondary"
    borderRadius="radius-max"
    accessibilityRole="tablist"
  >
    {tabs.map(({ tab, label }) => (
      <Touchable
        key={tab}
        feedback="opacity"
        accessibilityRole="tab"
        accessibilityState={{ selected: tab === selected }}
        hitSlop={6}
        onPress={() => onSelect(tab)}
      >
        <HStack
          paddingHorizontal="space-12"
          paddingVertical="space-4"
          borderRadius="radius-max"
          backgroundColor={tab === selected ? "bg-fill" : undefined}
        >
          <Text variant="bodyTitleSmall" maxFontSizeMultiplier={1.2} numberOfLines={1}>
            {t(label)}
          </Text>
        </HStack>
      </Touchable>
    ))}
  </HStack>
);

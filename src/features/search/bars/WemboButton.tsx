import { t } from "@/core/i18n/translator";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { useDynamicBottomTabBar, useNativeAgent } from "@/navigation/tabs/switches";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { HeaderAction } from "@/shared/components/header/HeaderAction";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";
import { TypeaheadRow } from "../typeahead/TypeaheadRow";

interface Props {
  /** "search-row" is a row of the typeahead. Without one it is a button beside the search input. */
  variant?: "search-row";
  /** A question to hand to the assistant. */
  searchPrompt?: string;
  /** Called before the assistant opens. */
  onPress?: () => void;
}

/** Leads from the search to the shopping assistant. */
export function WemboButton({ variant, searchPrompt, onPress }: Props) {
  const navigation = useTovoNavigation();
  const isNativeAgentEnabled = useNativeAgent();
  const open = () => {
    onPress?.();
    if (isNativeAgentEnabled) navigation.push("Agent.Index");
    else navigation.navigate("ShoppingAssistant.Chat", { initialChatPrompt: searchPrompt });
  };
  return variant === "search-row" ? (
    <AssistantRow searchPrompt={searchPrompt} onPress={open} />
  ) : (
    <AssistantHeaderAction onPress={open} />
  );
}

function AssistantHeaderAction({ onPress }: { onPress: () => void }) {
  const [isPopoverDismissed] = usePersistedState("shoppingAssistantPopoverDismissed", {
    defaultValue: false,
  });
  return (
    <HeaderAction
      accessibilityLabel={t("TovoAssistant.OpenShoppingAssistant")}
      // Not while the phone is still being asked.
      badge={isPopoverDismissed === false}
      onPress={onPress}
    >
      <Icon name="sparkle" size="l" testID="wembo-icon" />
    </HeaderAction>
  );
}

function AssistantRow({ searchPrompt, onPress }: { searchPrompt?: string; onPress: () => void }) {
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  const label = t("TovoAssistant.WemboButtonLabel");
  return (
    <TypeaheadRow
      testID="wembo-row"
      accessibilityLabel={searchPrompt || label}
      accessibilityHint={searchPrompt ? label : undefined}
      onPress={onPress}
      icon={{ name: "sparkle-filled", color: "text-brand", size: hasDynamicTabBar ? "m" : "l" }}
      iconBox={{
        backgroundColor: "bg-fill-brand-secondary",
        borderWidth: 1,
        borderColor: "border",
        borderRadius: hasDynamicTabBar ? "radius-8" : "radius-max",
      }}
    >
      <Text
        variant={hasDynamicTabBar ? "bodySmall" : "bodyLarge"}
        color={hasDynamicTabBar ? "text" : "text-secondary"}
      >
        {searchPrompt || label}
      </Text>
      {!!searchPrompt && (
        <Text variant="caption" color="text-tertiary">
          {label}
        </Text>
      )}
    </TypeaheadRow>
  );
}

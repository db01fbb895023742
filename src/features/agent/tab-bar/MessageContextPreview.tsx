import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { CONTEXT_ITEM_TYPES_TO_RENDER } from "@/navigation/tabs/constants";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { type Agent, type MessageContextItem, useAgent } from "@/shop/agent/agentContext";

/** What goes with the next message to the agent. */
export function MessageContextPreview({ items }: { items: readonly MessageContextItem[] }) {
  const { spacing } = useTheme();
  const { actions } = useAgent();
  const shown = items.filter(({ type }) => CONTEXT_ITEM_TYPES_TO_RENDER.includes(type));
  if (!shown.length) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      contentContainerStyle={{ gap: spacing["space-4"], paddingBottom: spacing["space-4"] }}
    >
      {shown.map((item, index) => (
        <ContextItem
          key={item.id}
          item={item}
          index={index}
          removeMessageContextItem={actions.removeMessageContextItem}
        />
      ))}
    </ScrollView>
  );
}

interface ContextItemProps {
  item: MessageContextItem;
  index: number;
  removeMessageContextItem: Agent["actions"]["removeMessageContextItem"];
}

function nameOf(item: MessageContextItem) {
  if (item.type === "product") return item.title ?? t("ContextualSearchTabBar.Context.Product");
  return t(`ContextualSearchTabBar.Context.${item.type === "order" ? "Order" : "Image"}`);
}

function ContextItem({ item, index, removeMessageContextItem }: ContextItemProps) {
  const picture = item.type === "product" && item.imageUrl;
  return (
    <HStack
      alignItems="center"
      gap="space-4"
      maxWidth={200}
      paddingLeft="space-8"
      backgroundColor="bg-overlay-fixed-dark-04"
      borderRadius="radius-max"
    >
      {picture && <Avatar image={createReducedImageFromUrl(picture)} size="xs" shape="circle" />}
      <Text variant="caption" numberOfLines={1} flexShrink={1}>
        {nameOf(item)}
      </Text>
      <IconButton
        name="cross"
        size="s"
        variant="text"
        color="text"
        accessibilityLabel={t("ContextualSearchTabBar.Context.RemoveContextItemA11yLabel", {
          position: index + 1,
        })}
        onPress={() => removeMessageContextItem(item)}
      />
    </HStack>
  );
}

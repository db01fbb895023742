import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useActions } from "@/core/state/hooks";
import { TabBarContextSetter } from "@/navigation/tabs/TabBarContextSetter";
import { type MessageContextItem, useAgent } from "./agentContext";

/** On a product's or an order's page: a question that is asked while the page is in front is about it. */
export function AskableItem({ item }: { item: Extract<MessageContextItem, { type: "product" | "order" }> }) {
  const isFocused = useIsFocused();
  const { addMessageContextItem, removeMessageContextItem } = useAgent().actions;
  const { send } = useActions(() => ({
    add() {
      addMessageContextItem(item);
      return () => removeMessageContextItem(item);
    },
  }));
  // Once the user has taken it out, it stays out until they come back.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another item is another page.
  useEffect(() => (isFocused ? send.add() : undefined), [isFocused, item.id, send]);
  return (
    <TabBarContextSetter searchTargetType={item.type === "product" ? "product_details" : "order_details"} />
  );
}

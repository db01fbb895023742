import type { ReturnReason } from "@app/schema";
import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { NonReturnableLineItem } from "./NonReturnableLineItem";
import { ReturnFinancialSummary } from "./ReturnFinancialSummary";
import { ReturnLineItem } from "./ReturnLineItem";
import type { NonReturnableItemFragment, ReturnableItemFragment } from "./requestReturn.generated";
import { useRequestReturn } from "./useRequestReturn";

/** Of something that the user wants to return. */
export interface ReturnWish {
  quantity: number;
  reason?: ReturnReason;
  notes?: string;
}

interface Props {
  orderId: string;
  rezeName: string | null | undefined;
  returnableLineItems: readonly ReturnableItemFragment[];
  nonReturnableLineItems: readonly NonReturnableItemFragment[];
  showFinancialSummary: boolean;
}

/** What goes back, how many and why; and what comes back for it. */
export function RequestReturn({
  orderId,
  returnableLineItems,
  nonReturnableLineItems,
  showFinancialSummary,
}: Props) {
  // By the line that the store knows it by.
  const [wishes, setWishes] = useState<ReadonlyMap<string, ReturnWish>>(new Map());
  const [showsErrors, setShowsErrors] = useState(false);
  const { request, isRequesting } = useRequestReturn(orderId);

  const change = (id: string, wish: Partial<ReturnWish> | undefined) =>
    setWishes((all) => {
      const next = new Map(all);
      if (wish) next.set(id, { quantity: 1, ...all.get(id), ...wish });
      else next.delete(id);
      return next;
    });
  const submit = () => {
    if ([...wishes.values()].every(({ reason }) => reason)) void request(wishes);
    else setShowsErrors(true);
  };
  return (
    <VStack gap="space-24" paddingTop="space-16">
      <Text variant="sectionTitle" accessibilityRole="header">
        {t("RequestReturn.Choose")}
      </Text>
      <VStack gap="space-24" testID="return-line-items-container">
        {returnableLineItems.map((item) => {
          // The store can't tell it without.
          const id = item.lineItem?.sourceLineItemId;
          return (
            id && (
              <ReturnLineItem
                key={id}
                item={item}
                wish={wishes.get(id)}
                showsErrors={showsErrors}
                onChange={(wish) => change(id, wish)}
              />
            )
          );
        })}
        {nonReturnableLineItems.map((item, index) => (
          <NonReturnableLineItem key={item.lineItem?.id ?? index} item={item} />
        ))}
      </VStack>
      {showFinancialSummary && wishes.size > 0 && (
        <ReturnFinancialSummary orderId={orderId} wishes={wishes} />
      )}
      <Button
        text={t("RequestReturn.Submit")}
        size="l"
        disabled={wishes.size === 0}
        loading={isRequesting}
        onPress={submit}
      />
    </VStack>
  );
}

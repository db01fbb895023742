import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { useToldFormErrors } from "@/shared/components/forms/FormErrors";
import { VStack } from "@/shared/components/layout/Stack";
import { NonReturnableLineItem } from "./NonReturnableLineItem";
import { ReturnFinancialSummary } from "./ReturnFinancialSummary";
import { ReturnLineItem } from "./ReturnLineItem";
import { ReturnSelectTitle } from "./ReturnSelectTitle";
import type { NonReturnableItemFragment, ReturnableItemFragment } from "./requestReturn.generated";
import { useRequestReturn } from "./useRequestReturn";
import { useReturnWishes } from "./useReturnWishes";

interface Props {
  orderId: string;
  rezeName: string | null | undefined;
  returnableLineItems: readonly ReturnableItemFragment[];
  nonReturnableLineItems: readonly NonReturnableItemFragment[];
  returnPolicyUrl: string | null | undefined;
  showFinancialSummary: boolean;
  /** The store may know of the return all the same. */
  onFailed: () => void;
}

/** What goes back, how many and why; and what comes back for it. */
export function RequestReturn({
  orderId,
  rezeName,
  returnableLineItems,
  nonReturnableLineItems,
  returnPolicyUrl,
  showFinancialSummary,
  onFailed,
}: Props) {
  const { wishes, changeWish } = useReturnWishes(returnableLineItems);
  const [refusals, setRefusals] = useState(0);
  useToldFormErrors(refusals);
  const { request, isRequesting } = useRequestReturn(orderId, returnableLineItems, onFailed);

  const submit = () => {
    if ([...wishes.values()].every(({ reason }) => reason)) void request(wishes);
    else setRefusals(refusals + 1);
  };
  return (
    <VStack gap="space-24" paddingTop="space-16">
      <ReturnSelectTitle
        count={[...wishes.values()].reduce((sum, { quantity }) => sum + quantity, 0)}
        rezeName={rezeName}
        returnPolicyUrl={returnPolicyUrl}
        isBusy={isRequesting}
      />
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
                showsErrors={refusals > 0}
                onChange={(wish) => changeWish(id, wish)}
              />
            )
          );
        })}
        {nonReturnableLineItems.map((item, index) => (
          <NonReturnableLineItem
            key={item.lineItem?.id ?? index}
            item={item}
            isBelowChoices={returnableLineItems.length > 0}
          />
        ))}
      </VStack>
      <Box>
        {showFinancialSummary && <ReturnFinancialSummary orderId={orderId} wishes={wishes} />}
        <Button
          text={t("RequestReturn.Submit")}
          size="l"
          disabled={wishes.size === 0}
          loading={isRequesting}
          onPress={submit}
        />
      </Box>
    </VStack>
  );
}

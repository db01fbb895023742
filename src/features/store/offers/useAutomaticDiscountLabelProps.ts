import { useEffect } from "react";
import { useLatestPageViewUuid } from "@/analytics/useLatestPageViewUuid";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { usePageTypeOfScreen } from "@/navigation/pageViews/usePageTypeOfScreen";
import {
  type AutomaticDiscount,
  determineDiscountMinRequirements,
  discountValueOf,
} from "./automaticDiscount";
import { useAutomaticDiscountSheet } from "./useAutomaticDiscountSheet";
import { useOpenDiscountedProducts } from "./useOpenDiscountedProducts";

interface Options {
  discount: AutomaticDiscount;
  rezeId: string;
}

const iconProps = { name: "about", size: "m" } as const;

/** What any announcement of an automatic discount does: it reports that it stands there, and a press explains it. */
export function useAutomaticDiscountLabelProps({ discount, rezeId }: Options) {
  const { reportEvent } = useQuillet();
  const pageType = usePageTypeOfScreen();
  const pageViewUuid = useLatestPageViewUuid();
  const { show } = useAutomaticDiscountSheet();
  const { openDiscountedProducts } = useOpenDiscountedProducts(rezeId);

  useEffect(() => {
    const { id: entityId, discountType, discountClass } = discount;
    reportEvent({
      type: "automatic_discount_impression",
      brokerId: Number.parseInt(rezeId, 10),
      pageViewUuid,
      pageType,
      entityId,
      discountValue: discountValueOf(discount),
      discountType,
      discountClass,
      discountMinRequirements: determineDiscountMinRequirements(discount),
    });
  }, [discount, rezeId, pageViewUuid, pageType, reportEvent]);

  const { send } = useActions(() => ({
    onPress() {
      reportEvent({
        type: "entity_interaction",
        brokerId: safeParseInt(rezeId),
        entityId: discount.id,
        entityType: EntityType.AutomaticDiscount,
        interactionType: InteractionType.AutomaticDiscountTapped,
        interactionValue: discount.id,
      });
      show(discount, openDiscountedProducts);
    },
  }));
  return { onPress: send.onPress, iconProps };
}

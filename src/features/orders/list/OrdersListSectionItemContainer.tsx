import type { Signal } from "@preact/signals-react";
import { memo } from "react";
import { BuyAgainSection } from "@/features/orders/buy-again/BuyAgainSection";
import {
  isNode,
  type OrdersSection,
  type OrdersSectionItem,
} from "@/features/orders/data/useOrdersListSections";
import { OrderSectionItem } from "@/features/orders/rows/OrderSectionItem";
import { LeavesWithRowContext } from "@/features/orders/rows/useRemoveRow";
import { UpcomingPaymentsSection } from "@/features/pay/upcoming/UpcomingPaymentsSection";
import { useSectionItemDisappear } from "./sectionDisappear";

interface Props {
  item: OrdersSectionItem;
  /** In its section, from 0. */
  index: number;
  section: OrdersSection;
  /** The same one for all rows: the payments tell it to what stands below them. */
  arePaymentsKnown: Signal<boolean>;
}

/** Drawn anew only for another item or place: the screen is, with each request. */
export const OrdersListSectionItemContainer = memo(function OrdersListSectionItemContainer({
  item,
  index,
  section,
  arePaymentsKnown,
}: Props) {
  const place = { sectionId: section.key, sectionYPos: section.index };
  const leaveToo = useSectionItemDisappear(section.key);
  switch (section.key) {
    case "upcoming_payments":
      return <UpcomingPaymentsSection areKnown={arePaymentsKnown} />;
    case "buy_again":
      return <BuyAgainSection {...place} isPlaced={arePaymentsKnown} />;
    default:
      return (
        isNode(item) && (
          <LeavesWithRowContext value={leaveToo}>
            <OrderSectionItem item={item} yPos={index} {...place} />
          </LeavesWithRowContext>
        )
      );
  }
}, isSameRow);

function isSameRow(a: Props, b: Props) {
  return (
    a.item === b.item &&
    a.index === b.index &&
    a.section.key === b.section.key &&
    a.section.index === b.section.index
  );
}

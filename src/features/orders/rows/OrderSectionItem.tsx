import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import type { InteractionType } from "@/analytics/vocabulary";
import { keyOfNode, type ListedNode } from "@/features/orders/data/useOrdersPages";
import { getOrderEntityInfo } from "@/features/orders/reports/getOrderEntityInfo";
import { useOrderEntityReporting } from "@/features/orders/reports/useOrderEntityReporting";
import { useReturnsToApp } from "@/platform/appState";
import { DisappearingViewProvider } from "@/shared/components/disappearing/DisappearingViewProvider";
import { DeliveryComponent } from "./DeliveryComponent";
import { OrderComponent } from "./OrderComponent";

interface Props {
  item: ListedNode;
  /** In its section, from 0. */
  yPos: number;
  sectionId: string;
  sectionYPos: number;
}

/** An order or a package in a list: a card while it is on its way, a small row afterwards. */
export function OrderSectionItem({ item, yPos, sectionId, sectionYPos }: Props) {
  const { reportImpression, reportInteraction } = useOrderEntityReporting();
  // It says on which day something is expected, also to screen readers.
  useReturnsToApp();
  const { __typename, id } = item;
  // The server can know more kinds than the app.
  if (__typename !== "Order" && __typename !== "Delivery") return null;

  const about = { ...getOrderEntityInfo(item), yPos, sectionId, sectionYPos };
  const row = {
    yPos,
    referralSectionName: sectionId,
    onInteraction: (interactionType: InteractionType, interactionValue = id) =>
      reportInteraction({ ...about, interactionType, interactionValue }),
  };
  const key = keyOfNode(item);
  return (
    <TrackingPixel id={key} onImpression={() => reportImpression(about)}>
      <DisappearingViewProvider itemId={key}>
        {item.__typename === "Order" ? (
          <OrderComponent item={item} {...row} />
        ) : (
          <DeliveryComponent item={item} {...row} />
        )}
      </DisappearingViewProvider>
    </TrackingPixel>
  );
}

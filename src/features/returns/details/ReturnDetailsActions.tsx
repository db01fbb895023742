import { PageType } from "@/core/currentPage/pageType";
import { FeedContextProvider } from "@/features/feed/legacy/FeedContext";
import { FeedSectionProvider } from "@/features/feed/legacy/FeedSectionProvider";
import { OrderContactRezeActionSection } from "@/features/orders/order-offers/OrderContactRezeActionSection";
import { ActionSection } from "@/features/orders/order-page/ActionSection";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import type { ReturnDetailsQuery } from "./returnDetails.generated";

/** What the order's own page offers too, and who returns something may need: its receipt and its store. */
export function ReturnDetailsActions({ order }: { order: NonNullable<ReturnDetailsQuery["order"]> }) {
  const sections = order.orderManagementFeed?.nodes ?? [];
  const receipt = sections.find(
    (section) => section.__typename === "ActionSection" && section.url?.includes("view_receipt"),
  );
  const contact = sections.find(({ __typename }) => __typename === "OrderContactRezeSection");
  return (
    <FeedContextProvider pageType={PageType.ReturnDetails} pageValue={order.id}>
      {/* Their rows keep the page's margins themselves. */}
      <ScreenWidthContainer>
        {receipt?.__typename === "ActionSection" && (
          <FeedSectionProvider section={receipt} sectionPosition={0}>
            <ActionSection section={receipt} sectionOccurrenceNumber={1} />
          </FeedSectionProvider>
        )}
        {contact?.__typename === "OrderContactRezeSection" && (
          <FeedSectionProvider section={contact} sectionPosition={1}>
            <OrderContactRezeActionSection section={contact} sectionYPosition={1} />
          </FeedSectionProvider>
        )}
      </ScreenWidthContainer>
    </FeedContextProvider>
  );
}

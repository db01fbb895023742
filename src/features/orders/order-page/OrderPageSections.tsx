import type { ExtensionTarget } from "@app/minis-legacy-sdk/targets";
import type { ReadonlySignal } from "@preact/signals-react";
import type { ReactNode } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useReadyWithin } from "@/core/state/useReadyWithin";
import { FeedSectionProvider } from "@/features/feed/legacy/FeedSectionProvider";
import { OrderDetailsSection } from "@/features/orders/order-details/OrderDetailsSection";
import { InstallmentsSection } from "@/features/orders/order-offers/InstallmentsSection";
import { MinisEntryPoint } from "@/features/orders/order-offers/MinisEntryPoint";
import { OffersSection } from "@/features/orders/order-offers/OffersSection";
import { OrderContactRezeActionSection } from "@/features/orders/order-offers/OrderContactRezeActionSection";
import { SubscriptionsSection } from "@/features/orders/order-offers/SubscriptionsSection";
import { TovoCashGiveawayCardSection } from "@/features/orders/order-offers/TovoCashGiveawayCardSection";
import { TovoCashOfferCardSection } from "@/features/orders/order-offers/TovoCashOfferCardSection";
import {
  VisitExternalOrderButtonSection,
  VisitRezeActionSection,
  VisitRezeButtonSection,
} from "@/features/orders/order-offers/VisitRezeSections";
import { FeedSectionContainer } from "@/features/orders/recommendations/FeedSectionContainer";
import { ReturnCard } from "@/features/orders/returns/ReturnCard";
import { StartReturnSection } from "@/features/orders/returns/StartReturnSection";
import { CorvaneGID } from "@/navigation/links/globalIds";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { ExtensionTargetBox } from "@/shop/minis/extensions/ExtensionTargetBox";
import { useMiniExtensionsSignal } from "@/shop/minis/extensions/useMinisExtensions";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { ActionSection } from "./ActionSection";
import { OrderManagementSectionRenderer, type SectionRenderers } from "./OrderManagementSectionRenderer";
import type { OrderPageSectionFragment } from "./orderPage.generated";

interface Props {
  sections: readonly OrderPageSectionFragment[];
  /** Nothing more comes in place of the placeholders. */
  isWhole: ReadonlySignal<boolean>;
  orderId: string;
  corvaneOrderId: string | null | undefined;
  rezeId: string | undefined;
  /** What stands below all sections. */
  children: ReactNode;
}

/** The sections that minis can add to, each with the place below it. */
const placesBelow: { readonly [section in OrderPageSectionFragment["__typename"]]?: ExtensionTarget } = {
  OrderDetailsSection: "tovo.order-management.order-details.render-after",
  VisitRezeSection: "tovo.order-management.visit-reze.render-after",
};
const extensionTargets = Object.values(placesBelow);

/** Milliseconds that the page waits with what late blocks and sections would push away. */
const PATIENCE = 1000;

/** What the server has composed for the order, from top to bottom, with what minis add to it. */
export function OrderPageSections({ sections, isWhole, orderId, corvaneOrderId, rezeId, children }: Props) {
  const { getPageViewUuid } = useCurrentPageData();
  const { isRenderedInMini } = useMiniAppContext();
  const { minisExtensions, isKnown } = useMiniExtensionsSignal({
    entityId: CorvaneGID.order(corvaneOrderId ?? "").URI,
    targets: extensionTargets,
    skip: !corvaneOrderId || isRenderedInMini,
  });
  const isReady = useReadyWithin(PATIENCE, isKnown);
  const isEndReady = useReadyWithin(PATIENCE, isWhole);
  const firstPlace = sections.findIndex(({ __typename }) => placesBelow[__typename]);
  const shown = isReady.value || firstPlace < 0 ? sections : sections.slice(0, firstPlace + 1);
  const pageViewUuid = getPageViewUuid();
  const rows = sections.filter(({ __typename }) => __typename === "ActionSection");
  const placeBelow = ({ __typename }: OrderPageSectionFragment) => {
    const extensionTarget = placesBelow[__typename];
    return (
      extensionTarget &&
      corvaneOrderId &&
      isReady.value && (
        <Box marginHorizontal="screen-margin">
          <ExtensionTargetBox
            extensionTarget={extensionTarget}
            extensionInstances={minisExtensions.value}
            orderId={corvaneOrderId}
            rezeId={rezeId}
          />
        </Box>
      )
    );
  };
  const views = shown.map((section, position) => (
    <FeedSectionProvider key={section.id} section={section} sectionPosition={position}>
      <OrderManagementSectionRenderer
        section={section}
        pageViewUuid={pageViewUuid}
        renderElements={rendererOf(
          section,
          position,
          rows.indexOf(section) + 1,
          orderId,
          corvaneOrderId,
          rezeId,
          pageViewUuid,
        )}
        renderFallback={() => (
          <Box marginHorizontal="screen-margin">
            <FeedSectionContainer section={section} sectionPosition={position} showReviews />
          </Box>
        )}
      />
      {placeBelow(section)}
    </FeedSectionProvider>
  ));
  return (
    <>
      {views}
      {shown === sections && isEndReady.value && children}
    </>
  );
}

/** The section's own fields decide what can draw it, and its variant which of these does. */
function rendererOf(
  section: OrderPageSectionFragment,
  position: number,
  occurrence: number,
  orderId: string,
  corvaneOrderId: string | null | undefined,
  rezeId: string | undefined,
  pageViewUuid: string,
): SectionRenderers | undefined {
  switch (section.__typename) {
    case "OrderDetailsSection":
      return { deliveries_view: () => <OrderDetailsSection section={section} /> };
    case "ActionSection": {
      const row = () => (
        <ActionSection
          section={section}
          sectionOccurrenceNumber={occurrence}
          testID={`ACTION_${occurrence}`}
        />
      );
      return { view_receipt: row, message_reze: row };
    }
    case "OrderContactRezeSection":
      return {
        contact_reze: () => <OrderContactRezeActionSection section={section} sectionYPosition={position} />,
      };
    case "VisitRezeSection":
      return {
        visit_reze: () => <VisitRezeActionSection section={section} />,
        visit_reze_button: () => <VisitRezeButtonSection section={section} />,
      };
    case "VisitExternalOrderSection":
      return { external_order: () => <VisitExternalOrderButtonSection section={section} /> };
    case "InstallmentsSection":
      return {
        installments: () => <InstallmentsSection section={section} orderId={orderId} rezeId={rezeId} />,
      };
    case "ReturnsSection":
      return {
        returns: () => (
          <VStack gap="space-12" marginHorizontal="screen-margin" marginVertical="space-12">
            {section.returns?.map((each) => (
              <ReturnCard key={each.id} returnRequest={each} orderId={orderId} sectionYPosition={position} />
            ))}
          </VStack>
        ),
      };
    case "StartReturnSection":
      return { start_return: () => <StartReturnSection section={section} orderId={orderId} /> };
    case "SubscriptionsSection":
      return { subscriptions: () => <SubscriptionsSection section={section} /> };
    case "OffersSection":
      return {
        offers: () => <OffersSection section={section} orderId={orderId} pageViewUuid={pageViewUuid} />,
      };
    case "TovoCashOfferSection":
      return { cash_offer: () => <TovoCashOfferCardSection section={section} /> };
    case "TovoCashGiveawaySection":
      return { cash_giveaway: () => <TovoCashGiveawayCardSection section={section} /> };
    case "MinisEntryPointSection":
      return { minis: () => <MinisEntryPoint section={section} {...{ orderId, corvaneOrderId }} /> };
    default:
      return undefined;
  }
}

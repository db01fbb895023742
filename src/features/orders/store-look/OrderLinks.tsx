import { useQuillet } from "@/analytics/useQuillet";
import type { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";

interface LinkReport {
  interactionType: InteractionType;
  entityType: OrderEntityType;
  sectionId: string;
}

interface Props {
  orderId: string;
  rezeId: string | undefined;
  /** The page that they stand on. */
  page: PageType;
  visitStore?: LinkReport;
  viewOrder: LinkReport;
  /** On a store's own colour. */
  backgroundColor?: string;
}

/** From a part of an order to its store, and to all of it. */
export function OrderLinks({ orderId, rezeId, page, visitStore, viewOrder, backgroundColor }: Props) {
  const { reportEvent } = useQuillet();
  const navigation = useTovoNavigation();
  const { navigateToStore } = useNavigateToStore();
  const report = (about: LinkReport) =>
    reportEvent({ type: "order_entity_interaction", entityId: orderId, yPos: -1, ...about });
  const look = {
    variant: "tertiary",
    size: "l",
    style: backgroundColor ? { backgroundColor } : undefined,
  } as const;
  return (
    <VStack gap="space-8">
      {rezeId && (
        <Button
          {...look}
          text={t("OrderManagement.VisitRezeButtonSection.Title")}
          onPress={() => {
            if (visitStore) report(visitStore);
            navigateToStore({ source: page, params: { rezeId } });
          }}
        />
      )}
      <Button
        {...look}
        text={t("DeliveryScreen.OrderCard.ViewOrderDetails")}
        onPress={() => {
          report(viewOrder);
          navigation.navigate("OrderManagement", { orderId });
        }}
      />
    </VStack>
  );
}

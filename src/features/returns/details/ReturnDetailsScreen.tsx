import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { MerchantLockup } from "@/features/cart/card/MerchantLockup";
import { FeedPlaceholder } from "@/features/feed/placeholders/FeedPlaceholder";
import { cardLook } from "@/features/orders/order-details/cardLook";
import { formatReturnDate } from "@/features/returns/order/ReturnCard";
import {
  getReturnDetailsInfoSubtitle,
  getReturnDetailsInfoTitle,
  getReturnReason,
  getReturnStatusBarTitle,
  getReturnTitle,
} from "@/features/returns/returnTexts";
import { useNavigateToStore } from "@/features/store/useNavigateToStore";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Icon } from "@/shared/components/icons/Icon";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { ProgressBar } from "@/shared/components/small-views/ProgressBar";
import { Text } from "@/shared/components/text/Text";
import { ReturnDetailsDocument, type ReturnDetailsQuery } from "./returnDetails.generated";

interface Props {
  route: { params: { orderId: string; returnId: string } };
}

type Order = NonNullable<ReturnDetailsQuery["order"]>;
type Return = NonNullable<Order["return"]>;

/** One return: how far it is, what happens next, and what is in it. */
export function ReturnDetailsScreen({ route: { params } }: Props) {
  const { orderId, returnId } = params;
  const { data, error, refetch } = useQuery(ReturnDetailsDocument, {
    variables: { orderId, returnId },
    fetchPolicy: "cache-and-network",
  });
  const order = data?.order;
  const contents = () => {
    if (order?.return) return <ReturnDetails order={order} returnRequest={order.return} />;
    if (error && !data) return <QueryErrorView refetch={() => void refetch().catch(() => undefined)} />;
    return (
      <ErrorView
        title={t("ReturnDetails.NotFound.Title")}
        description={t("ReturnDetails.NotFound.Description")}
      />
    );
  };
  return (
    <ScrollableLayout
      screenName={PageType.ReturnDetails}
      headerOptions={headerOptions}
      loading={!data && !error}
      LoadingComponent={<FeedPlaceholder />}
    >
      {contents()}
    </ScrollableLayout>
  );
}

const headerOptions = {};

const steps: Partial<Record<NonNullable<Return["status"]>, number>> = { REQUESTED: 0.33, OPEN: 0.66 };

function ReturnDetails({ order, returnRequest }: { order: Order; returnRequest: Return }) {
  const { id: orderId, reze, checkoutEmail } = order;
  const { status } = returnRequest;
  return (
    <VStack gap="space-16">
      <VStack gap="space-4">
        <Text variant="bodyTitleSmall" color="text-secondary">
          {reze?.name}
        </Text>
        <Text variant="sectionTitle" accessibilityRole="header">
          {getReturnTitle(status)}
        </Text>
        <ProgressBar progress={(status && steps[status]) ?? 1} />
        <Text variant="bodySmall" color="text-secondary">
          {getReturnStatusBarTitle(status)}
        </Text>
      </VStack>
      <ReturnDetailsInfo status={status} checkoutEmail={checkoutEmail} rezeName={reze?.name} />
      <ReturnDetailsLineItems order={order} returnRequest={returnRequest} />
      <ReceiptButton orderId={orderId} />
    </VStack>
  );
}

interface InfoProps extends Pick<Return, "status">, Pick<Order, "checkoutEmail"> {
  rezeName: string | null | undefined;
}

function ReturnDetailsInfo({ status, checkoutEmail, rezeName }: InfoProps) {
  const title = getReturnDetailsInfoTitle(status, rezeName);
  const subtitle = getReturnDetailsInfoSubtitle({ status, checkoutEmail });
  if (!subtitle) return null;
  return (
    <ElevatedBox {...cardLook} padding="space-12">
      <HStack alignItems="center" gap="space-12">
        <Box padding="space-8" borderRadius="radius-max" backgroundColor="bg-fill-secondary">
          <Icon name="about" size="l" color="text" />
        </Box>
        <VStack flex={1}>
          {title && <Text variant="bodyTitleSmall">{title}</Text>}
          <Text variant="bodySmall" color="text-secondary">
            {subtitle}
          </Text>
        </VStack>
      </HStack>
    </ElevatedBox>
  );
}

// TODO(orders): the store's own colours, as on its cards.
function ReturnDetailsLineItems({ order, returnRequest }: { order: Order; returnRequest: Return }) {
  const { id: orderId, orderNumber, reze } = order;
  const { reportEvent } = useQuillet();
  const navigation = useTovoNavigation();
  const { navigateToStore } = useNavigateToStore();
  const date = formatReturnDate(returnRequest.createdAt);
  const stats = [orderNumber, date && t("ReturnDetails.LineItemsRequestedAt", { date })].filter(Boolean);
  return (
    <ElevatedBox {...cardLook} padding="space-16" gap="space-16">
      {reze && (
        <MerchantLockup
          rezeName={reze.name ?? ""}
          image={reze.visualTheme?.logoImage}
          secondaryLabel={
            <Text variant="caption" color="text-secondary">
              {stats.join(" · ")}
            </Text>
          }
          onPress={() => {
            reportEvent({
              type: "order_entity_interaction",
              interactionType: InteractionType.ReturnDetailsLineItemsSectionVisitStoreButtonPressed,
              entityId: orderId,
              entityType: OrderEntityType.ReturnDetails,
              sectionId: "return_details_line_items_section_visit_store_button",
              yPos: -1,
            });
            navigateToStore({ source: PageType.ReturnDetails, params: { rezeId: reze.id } });
          }}
        />
      )}
      {returnRequest.returnLineItems?.nodes.map(({ id, quantity, lineItem, returnReason }) => (
        <HStack key={id} gap="space-12" alignItems="center" testID="return-details-line-item">
          <LineItemImage image={lineItem?.image} imageSize={64} />
          <VStack flex={1}>
            <Text variant="bodyTitleSmall" numberOfLines={2}>
              {lineItem?.title}
            </Text>
            <Text variant="caption" color="text-secondary">
              {[
                quantity > 1 && t("ReturnDetails.LineItemQuantity", { quantity }),
                getReturnReason(returnReason),
              ]
                .filter(Boolean)
                .join(" · ")}
            </Text>
          </VStack>
        </HStack>
      ))}
      <Button
        variant="tertiary"
        text={t("DeliveryScreen.OrderCard.ViewOrderDetails")}
        onPress={() => {
          reportEvent({
            type: "order_entity_interaction",
            interactionType: InteractionType.ReturnDetailsLineItemsSectionViewOrderDetailsButtonPressed,
            entityId: orderId,
            entityType: OrderEntityType.ReturnDetails,
            sectionId: "return_details_line_items_section_view_order_details_button",
            yPos: -1,
          });
          navigation.navigate("OrderManagement", { orderId });
        }}
      />
    </ElevatedBox>
  );
}

function ReceiptButton({ orderId }: { orderId: string }) {
  const navigation = useTovoNavigation();
  return (
    <Button
      variant="borderless"
      text={t("OrderFirstOrderDetails.Title")}
      onPress={() => navigation.navigate("OrderReceipt", { orderId })}
    />
  );
}

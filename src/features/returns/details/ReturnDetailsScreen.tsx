import { PageType } from "@/core/currentPage/pageType";
import { currentLanguageTag, t } from "@/core/i18n/translator";
import { ORDER_PAGE_CARD_LOOK } from "@/features/orders/order-details/cardLook";
import { SECTIONS_OF_AN_ORDER } from "@/features/orders/order-page/useOrderManagement";
import {
  getReturnDetailsInfoSubtitle,
  getReturnDetailsInfoTitle,
  getReturnStatusBarTitle,
  getReturnTitle,
} from "@/features/orders/returns/returnTexts";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useQuery } from "@/network/hooks/useQuery";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { ProgressBar } from "@/shared/components/small-views/ProgressBar";
import { Text } from "@/shared/components/text/Text";
import { ReturnDetailsActions } from "./ReturnDetailsActions";
import { ReturnDetailsLineItems } from "./ReturnDetailsLineItems";
import { ReturnDetailsScreenPlaceholder } from "./ReturnDetailsScreenPlaceholder";
import { ReturnDetailsDocument, type ReturnDetailsQuery } from "./returnDetails.generated";

interface Props {
  route: { params: { orderId: string; returnId: string } };
}

type Order = NonNullable<ReturnDetailsQuery["order"]>;
type Return = NonNullable<Order["return"]>;

/** One return: how far it is, what happens next, and what is in it. */
export function ReturnDetailsScreen({ route: { params } }: Props) {
  const { orderId, returnId } = params;
  const { data, error, networkStatus, refetch } = useQuery(ReturnDetailsDocument, {
    variables: { orderId, returnId, first: SECTIONS_OF_AN_ORDER, locale: currentLanguageTag },
    fetchPolicy: "cache-and-network",
  });
  const measured = usePerformanceMeasureProps({ interactiveData: data, networkStatus, error });
  const order = data?.order;
  const contents = () => {
    if (order?.return) return <ReturnDetails order={order} returnRequest={order.return} />;
    if (error && !data) return <QueryErrorView refetch={refetch} />;
    return (
      <ErrorView
        flexGrow={1}
        title={t("ReturnDetails.NotFound.Title")}
        description={t("ReturnDetails.NotFound.Description")}
      />
    );
  };
  return (
    <ScrollableLayout
      screenName={PageType.ReturnDetails}
      performanceMeasureProps={measured}
      headerOptions={headerOptions}
      loading={!data && !error}
      LoadingComponent={<ReturnDetailsScreenPlaceholder />}
    >
      {contents()}
    </ScrollableLayout>
  );
}

const headerOptions = {};

const steps: Partial<Record<NonNullable<Return["status"]>, number>> = {
  OPEN: 0.66,
  CANCELED: 1,
  CLOSED: 1,
  DECLINED: 1,
};

function ReturnDetails({ order, returnRequest }: { order: Order; returnRequest: Return }) {
  const { reze, checkoutEmail } = order;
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
        <Box marginVertical="space-4">
          <ProgressBar progress={(status && steps[status]) ?? 0.33} />
        </Box>
        <Text variant="bodySmall" color="text-secondary">
          {getReturnStatusBarTitle(status)}
        </Text>
      </VStack>
      <ReturnDetailsInfo status={status} checkoutEmail={checkoutEmail} rezeName={reze?.name} />
      <ReturnDetailsLineItems order={order} returnRequest={returnRequest} />
      <ReturnDetailsActions order={order} />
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
    <ElevatedBox {...ORDER_PAGE_CARD_LOOK} padding="space-12">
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

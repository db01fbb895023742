import { type ReactNode, useEffect, useState } from "react";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { t } from "@/core/i18n/translator";
import { DeliveryAttributesBanner } from "@/features/deliveries/banners/DeliveryAttributesBanner";
import { DeliveryExceptions } from "@/features/deliveries/banners/DeliveryExceptions";
import {
  DeliveryCarrierCard,
  DeliveryCarrierCardSkeleton,
} from "@/features/deliveries/carrier/DeliveryCarrierCard";
import { PickupInStoreCard } from "@/features/deliveries/carrier/PickupInStoreCard";
import {
  DeliveryScreenHeader,
  DeliveryScreenHeaderSkeleton,
} from "@/features/deliveries/menu/DeliveryScreenHeader";
import { DeliveryScreenMoreOptions } from "@/features/deliveries/menu/DeliveryScreenMoreOptions";
import {
  DeliveryScreenOrderCard,
  DeliveryScreenOrderCardSkeleton,
} from "@/features/deliveries/order/DeliveryScreenOrderCard";
import { getDeliveryItems } from "@/features/deliveries/order/deliveryItems";
import {
  DeliveryProgressCard,
  DeliveryProgressCardSkeleton,
} from "@/features/deliveries/timeline/DeliveryProgressCard";
import { TrackerScreenConfetti } from "@/features/orders/order-page/TrackerScreenConfetti";
import { useRememberDelivery } from "@/features/orders/rating/useRememberDelivery";
import { useUserSatisfactionElementReportingContext } from "@/features/orders/survey/satisfactionContext";
import { UserSatisfactionElementReportingProvider } from "@/features/orders/survey/UserSatisfactionElementReportingProvider";
import { useOrderTrackingCSAT } from "@/features/orders/survey/useOrderTrackingCSAT";
import { useOrderTrackingCSATSampling } from "@/features/orders/survey/useOrderTrackingCSATSampling";
import { DeliveryBrandProvider } from "@/features/orders/tracker-map/DeliveryBrandProvider";
import { TrackerMap } from "@/features/orders/tracker-map/TrackerMap";
import { placeOf } from "@/features/orders/tracker-map/trackerSelectors";
import { SnowflakeDecorator } from "@/features/shopping-event/SnowflakeDecorator";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { ScreenHeader } from "@/navigation/chrome/ScreenHeader";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { useQuery } from "@/network/hooks/useQuery";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { useOnAppActivate } from "@/platform/appState";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { FadeHeader } from "@/shared/components/gradient/FadeHeader";
import { hasArrived } from "@/shop/orders/status/deliveryStatus";
import { DeliveryScreenEligiblePromise } from "./DeliveryScreenEligiblePromise";
import { DeliveryScreenRating } from "./DeliveryScreenRating";
import { DeliveryScreenDocument, type ShownDeliveryFragment } from "./delivery.generated";
import { getDeliverySupportsBetterPickups } from "./getDeliverySupportsBetterPickups";
import { onProductsReport } from "./onProductsReport";
import { SheetOverMap } from "./SheetOverMap";
import { useOnMapMarkerPress } from "./useOnMapMarkerPress";
import { useShouldShowConfetti } from "./useShouldShowConfetti";

interface Props {
  route: {
    params: {
      deliveryId: string;
      /** The user came from the order's own page. */
      hideOrderCard?: boolean;
      /** Of the page that led here. */
      referralSectionName?: string;
    };
  };
}

/** One package: where it is, when it comes, and what can be done about it. */
export function DeliveryScreen({ route: { params } }: Props) {
  const { deliveryId, ...opened } = params;
  const {
    data: answer,
    error,
    refetch,
  } = useQuery(DeliveryScreenDocument, {
    variables: { deliveryId },
    fetchPolicy: "cache-and-network",
  });
  const data = useDataOnError(answer, error);
  const { pageViewUuid } = usePageViewUuid();
  const delivery = data?.delivery;
  const again = () => void refetch().catch(() => undefined);
  const measured = usePerformanceMeasureProps({ interactiveData: data, error });
  useOnAppActivate(again);
  useEventBusConsumer({
    eventIds: ["order_notification_received", "tracker_notification_received"],
    observer: again,
  });

  const contents = () => {
    if (delivery) return <PackageOnMap delivery={delivery} {...opened} />;
    if (error && !data) return <QueryErrorView refetch={again} />;
    if (data) {
      return (
        <ErrorView
          flex={1}
          title={t("DeliveryScreen.NotFound.Title")}
          description={t("DeliveryScreen.NotFound.Description")}
        />
      );
    }
    return (
      <OverMap map={<TrackerMap center={undefined} />}>
        <DeliveryScreenHeaderSkeleton />
        <DeliveryCarrierCardSkeleton />
        {!opened.hideOrderCard && <DeliveryScreenOrderCardSkeleton />}
        <DeliveryProgressCardSkeleton />
      </OverMap>
    );
  };
  return (
    <UserSatisfactionElementReportingProvider
      pageViewUuid={pageViewUuid}
      pageType={PageType.Delivery}
      trackerId={deliveryId}
    >
      <VirtualizedTrackingProvider>
        <ScreenHeader options={headerOptions} />
        <BaseLayout screenName={PageType.Delivery} performanceMeasureProps={measured}>
          <DeliveryBrandProvider brokerId={delivery?.order?.reze?.id}>{contents()}</DeliveryBrandProvider>
          <FadeHeader />
        </BaseLayout>
      </VirtualizedTrackingProvider>
    </UserSatisfactionElementReportingProvider>
  );
}

const headerOptions = {};

function OverMap({ map, children }: { map: ReactNode; children: ReactNode }) {
  const { tabBarHeight } = useBottomTabBarContext();
  return (
    <SheetOverMap map={<SnowflakeDecorator>{map}</SnowflakeDecorator>} paddingBottom={tabBarHeight + 24}>
      {children}
    </SheetOverMap>
  );
}

interface PackageProps extends Omit<Props["route"]["params"], "deliveryId"> {
  delivery: ShownDeliveryFragment;
}

function PackageOnMap({ delivery, hideOrderCard = false, referralSectionName }: PackageProps) {
  const { id, status, deliveredAt, order, tracker, events } = delivery;
  const delivered = hasArrived(status);
  const { showsConfetti } = useShouldShowConfetti({ deliveryId: id, delivered, deliveredAt });
  useRememberDelivery(delivered ? deliveredAt : null);
  const [isOver, setOver] = useState(false);
  const isCelebrating = showsConfetti && !isOver;
  const { orderTrackingCSATUserSamplingStatus } = useOrderTrackingCSATSampling();
  useOrderTrackingCSAT("order_tracking", orderTrackingCSATUserSamplingStatus === "sampled");
  const products = getDeliveryItems(delivery);
  const openProducts = useOnMapMarkerPress({
    deliveryId: id,
    orderId: order?.id,
    reze: order?.reze,
    products,
    referralSectionName,
  });
  const leadsToStore = getDeliverySupportsBetterPickups(
    useFeatureFlag(FeatureFlag.BetterPickups, { valueIfUninitialized: false }),
    delivery,
  );
  const { reportElement } = useUserSatisfactionElementReportingContext();
  // Only the first report of a page counts.
  useEffect(() => onProductsReport(reportElement, { orderId: order?.id, products }));
  return (
    <OverMap
      map={
        <TrackerMap
          isInteractive
          center={placeOf(tracker?.currentLocationDetails?.position)}
          positions={events?.nodes.map((event) => event?.location?.position ?? null).reverse()}
          productImages={products.flatMap(({ image }) => image?.url ?? [])}
          onProductPress={products.length ? openProducts : undefined}
        />
      }
    >
      <DeliveryScreenHeader delivery={delivery} />
      <DeliveryScreenEligiblePromise delivery={delivery} />
      <DeliveryExceptions delivery={delivery} />
      <DeliveryAttributesBanner delivery={delivery} />
      {leadsToStore ? <PickupInStoreCard delivery={delivery} /> : <DeliveryCarrierCard delivery={delivery} />}
      {!hideOrderCard && <DeliveryScreenOrderCard delivery={delivery} />}
      <DeliveryProgressCard delivery={delivery} />
      <DeliveryScreenMoreOptions delivery={delivery} />
      {isCelebrating && <TrackerScreenConfetti onConfettiFinished={() => setOver(true)} />}
      <DeliveryScreenRating delivery={delivery} isConfettiAbsentOrFinished={!isCelebrating} />
    </OverMap>
  );
}

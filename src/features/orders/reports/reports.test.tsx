import { BrandedPromiseEnum } from "@app/schema";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import type { OrderInListFragment } from "@/features/orders/data/ordersList.generated";
import { OrderSectionItemOrder } from "@/features/orders/rows/OrderSectionItemOrder";
import * as metrics from "@/observability/metrics";
import { renderApp } from "@/testing/renderApp";
import { hasDeliveryPrediction } from "./brandedPromises";
import { TrackDeliveryPrediction } from "./TrackDeliveryPrediction";
import { useOrderEntityReporting } from "./useOrderEntityReporting";

const ours = { handle: BrandedPromiseEnum.TOVO_PROMISE, maximumEstimatedDeliveryTime: null };
const estimate = { handle: null, maximumEstimatedDeliveryTime: "2026-12-24" };

test("counts an estimate once, as soon as it is shown and the app's own", async () => {
  const increment = jest.spyOn(metrics, "increment").mockClear();
  const counted = () =>
    increment.mock.calls.filter(([name]) => name === "OrdersListPredictionRendered").length;
  const shown = (promises: (typeof ours | typeof estimate)[], isShown?: boolean) => (
    <TrackDeliveryPrediction
      metric="OrdersListPredictionRendered"
      brandedPromises={promises}
      additionalValidation={isShown}
    />
  );
  const { rerender } = await renderApp(shown([estimate]));
  await rerender(shown([estimate, ours], false));
  expect(counted()).toBe(0);
  await rerender(shown([estimate, ours]));
  await rerender(shown([ours]));
  expect(counted()).toBe(1);
  expect([[estimate], [ours], undefined].map(hasDeliveryPrediction)).toEqual([true, false, false]);
});

test("a row that a list reuses for another order counts that one's estimate too", async () => {
  const increment = jest.spyOn(metrics, "increment").mockClear();
  const row = (id: string) => {
    const etaInfo = { estimatedTimeOfDelivery: "2999-12-24" };
    const item = { id, displayStatus: "in_transit", etaInfo, brandedPromises: [ours] };
    return <OrderSectionItemOrder item={item as unknown as OrderInListFragment} />;
  };
  const { rerender } = await renderApp(row("1"));
  await rerender(row("1"));
  await rerender(row("2"));
  expect(increment.mock.calls.filter(([name]) => name === "OrdersListPredictionRendered")).toHaveLength(2);
});

let report: ReturnType<typeof useOrderEntityReporting>;
function Reporter() {
  report = useOrderEntityReporting();
  return null;
}

test.each([
  [{ carrierId: "a", deliveryId: null }, '{"carrierId":"a"}'],
  [{ carrierId: null }, undefined],
  [undefined, undefined],
])("of the features %j it reports what is known", async (features, entityFeatures) => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  await renderApp(<Reporter />);
  report.reportInteraction({ entityId: "1", yPos: 2 }, features);
  expect(reported.mock.calls.at(-1)?.[0]).toMatchObject({ entityId: "1", yPos: 2, entityFeatures });
});

import { BrandedPromiseEnum } from "@app/schema";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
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

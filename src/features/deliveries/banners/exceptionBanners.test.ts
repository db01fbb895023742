import type { DeliveryExceptionSubType, DeliveryExceptionType } from "@app/schema";
import { exceptionBanner } from "./exceptionBanners";

test.each([
  ["DELAYED", "WEATHER_DELAY", "WeatherExceptionBanner"],
  ["DELAYED", "A_NEWER_REASON", "DelayNoReasonProvided"],
  ["CUSTOMS_PAYABLE", "ADDRESS_AND_CUSTOMS_DELAY", "CustomsPaymentRequired"],
  ["PAYMENT_CHARGES_REQUIRED", "PAYMENT_REQUIRED", "PaymentRequired"],
  ["PAYMENT_CHARGES_REQUIRED", "PAYMENT_RECEIVED", undefined],
  ["A_NEWER_KIND", null, undefined],
])("of %s, %s a package tells %s", (type, subType, name) => {
  const exception = { type: type as DeliveryExceptionType, subType: subType as DeliveryExceptionSubType };
  expect(exceptionBanner(exception, false)?.name).toBe(name);
});

test("a package that has come isn't late any more, and still tells where it is", () => {
  const delay = { type: "DELAYED", subType: "WEATHER_DELAY" } as Parameters<typeof exceptionBanner>[0];
  const left = { type: "DELIVERED", subType: "DELIVERED_TO_NEIGHBOR" } as typeof delay;
  expect([delay, left].map((each) => exceptionBanner(each, true)?.name)).toEqual([
    undefined,
    "DeliveredToNeighbor",
  ]);
});

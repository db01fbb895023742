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
  expect(exceptionBanner(exception)?.name).toBe(name);
});

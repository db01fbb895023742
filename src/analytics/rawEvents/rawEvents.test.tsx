import { CountryCode } from "@app/schema";
import { renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { sharedSlot } from "@/core/state/sharedState";
import { adAnalytics } from "@/platform/adAnalytics";
import { locale } from "@/platform/device";
import { DataPrivacyContext, JurisdictionContext } from "../consent";
import { analyticsReporter } from "../quillet/pipeline/reporter";
import { getCountryCode, getEmojiFlag } from "./countries";
import { type RawCustomerEvent, useRawCustomerEventTracking } from "./useRawCustomerEventTracking";

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => {});
beforeEach(() => reported.mockClear());

async function report(event: Partial<RawCustomerEvent>, countryCode: CountryCode = CountryCode.US) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <JurisdictionContext value={{ countryCode, isMemberOfEuropeanUnion: false }}>
      <DataPrivacyContext
        value={{
          dataSharingOptOutStatus: undefined,
          shoppingActivitySyncStatus: undefined,
          setShoppingActivitySyncStatus: async () => true,
        }}
      >
        {children}
      </DataPrivacyContext>
    </JurisdictionContext>
  );
  const { result } = await renderHook(useRawCustomerEventTracking, { wrapper });
  const name = "checkout_completed";
  await result.current.rawCustomerEventTrack({
    eventId: "e1",
    eventName: name,
    eventType: name,
    corvaneRezeId: "77",
    ...event,
  });
  return reported.mock.lastCall?.[0] as Record<string, unknown> | undefined;
}

test("a merchant's event tells what brought the buyer, and what it was worth", async () => {
  jest.spyOn(adAnalytics, "getAppInstanceId").mockRejectedValue(new Error("No such service"));
  expect(await report({ rezeId: "5" })).toMatchObject({
    type: "tovo_raw_customer_event",
    rezeId: 77,
    clickId: undefined,
    utmSource: undefined,
    extraFields: '{"reze_broker_id":"5"}',
  });

  sharedSlot("deepLink", undefined).value = "https://t.example/cart?utm_source=Meta&campaign_ids=m1&fbclid=f";
  jest.spyOn(adAnalytics, "getAppInstanceId").mockResolvedValue("instance");
  const products = [{ product_id: 1, quantity: 2 }];
  expect(await report({ products, orderId: "9", tovoCashCampaignValue: { amount: "2.50" } })).toMatchObject({
    orderId: 9,
    products: ['{"product_id":1,"quantity":2}'],
    utmSource: "Meta",
    clickIdType: "aem_campaign_ids",
    clickId: "m1",
    subChannel: "TOVO-IOS-APP",
    extraFields:
      '{"tovo_cash_campaign_value_amount":2.5,"tovo_cash_campaign_value_currency":"USD","app_instance_id":"instance"}',
  });
});

test("nothing is sent without consent, or for a store that has no analytics", async () => {
  await report({}, CountryCode.DE);
  await report({ corvaneRezeId: null });
  expect(reported).not.toHaveBeenCalled();
});

test("a country that the server does not know counts as the United States", () => {
  locale.regionCode = "CA";
  expect(getCountryCode()).toBe("CA");
  locale.regionCode = "419";
  expect(getCountryCode()).toBe("US");
  expect(getEmojiFlag("CA")).toBe("🇨🇦");
});

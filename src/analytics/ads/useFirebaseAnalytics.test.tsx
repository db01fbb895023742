import { CountryCode } from "@app/schema";
import {
  logAddToCart,
  logPurchase,
  logViewItem,
  setAnalyticsCollectionEnabled,
  setUserProperty,
} from "@react-native-firebase/analytics";
import { render, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import {
  DataPrivacyContext,
  dataSharingQueryCompleted,
  JurisdictionContext,
  jurisdictionQueryCompleted,
} from "../consent";
import { AdCollectionConsent } from "./AdCollectionConsent";
import { type AdEvent, useFirebaseAnalytics } from "./useFirebaseAnalytics";

beforeEach(() => {
  jurisdictionQueryCompleted.value = true;
  dataSharingQueryCompleted.value = true;
});

interface User {
  countryCode?: CountryCode;
  dataSharingOptOutStatus?: boolean;
  children?: ReactNode;
}

const UserInApp = ({ countryCode, dataSharingOptOutStatus, children }: User) => (
  <JurisdictionContext value={{ countryCode, isMemberOfEuropeanUnion: false }}>
    <DataPrivacyContext
      value={{
        dataSharingOptOutStatus,
        shoppingActivitySyncStatus: undefined,
        setShoppingActivitySyncStatus: async () => true,
      }}
    >
      <AdCollectionConsent />
      {children}
    </DataPrivacyContext>
  </JurisdictionContext>
);

async function track(event: AdEvent, countryCode?: CountryCode, dataSharingOptOutStatus?: boolean) {
  jest.clearAllMocks();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <UserInApp countryCode={countryCode} dataSharingOptOutStatus={dataSharingOptOutStatus}>
      {children}
    </UserInApp>
  );
  const { result } = await renderHook(useFirebaseAnalytics, { wrapper });
  await result.current.trackEvent(event);
}

const price = { amount: "12.50", currencyCode: "CAD" };
const items = [{ item_id: "1", item_variant: undefined, quantity: 2 }];

test.each([
  [
    "a purchase at its price",
    { eventName: "Purchase", price },
    logPurchase,
    { currency: "CAD", value: 12.5 },
  ],
  [
    "a purchase with a value of its own",
    { eventName: "Purchase", price, conversionValue: { amount: "3", currencyCode: "EUR" } },
    logPurchase,
    { currency: "EUR", value: 3 },
  ],
  ["an item without a price", { eventName: "AddToCart" }, logAddToCart, { currency: "USD", value: 0 }],
] as const)("%s", async (_name, event, log, money) => {
  await track({ ...event, items }, CountryCode.CA);
  expect(log).toHaveBeenCalledWith(
    undefined,
    expect.objectContaining({ ...money, items: [{ item_id: "1", quantity: 2 }] }),
  );
});

test.each([
  ["loading settings in Canada", CountryCode.CA, undefined, true],
  ["an opt-out in the United States", CountryCode.US, true, false],
  ["a user in Great Britain", CountryCode.GB, false, false],
  ["an unknown country", undefined, false, false],
])("%s", async (_name, country, optOut, isEnabled) => {
  await track({ eventName: "ViewItem", price, items }, country, optOut);
  expect(setAnalyticsCollectionEnabled).toHaveBeenCalledWith(undefined, isEnabled);
  expect(setUserProperty).toHaveBeenCalledWith(undefined, "allow_personalized_ads", String(isEnabled));
  expect(logViewItem).toHaveBeenCalledTimes(isEnabled ? 1 : 0);
});

test("nothing is switched on before the user's choice is known", async () => {
  dataSharingQueryCompleted.value = false;
  await track({ eventName: "ViewItem", price, items }, CountryCode.US);
  expect(setAnalyticsCollectionEnabled).not.toHaveBeenCalled();
});

test("an opt-out holds after a sign-out, until the next user's choice is known", async () => {
  jest.clearAllMocks();
  const { rerender } = await render(<UserInApp countryCode={CountryCode.US} dataSharingOptOutStatus />);
  await rerender(<UserInApp countryCode={CountryCode.US} />);
  expect(jest.mocked(setAnalyticsCollectionEnabled).mock.calls).toEqual([[undefined, false]]);
  await rerender(<UserInApp countryCode={CountryCode.US} dataSharingOptOutStatus={false} />);
  expect(setAnalyticsCollectionEnabled).toHaveBeenLastCalledWith(undefined, true);
});
